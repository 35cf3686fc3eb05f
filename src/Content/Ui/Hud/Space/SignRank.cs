namespace Skyline.Content.Ui.Hud.Space;

/// <summary>What the HUD shows over the world, in the order in which it takes its place: the later makes way for the earlier.</summary>
public enum SignRank
{
    Title,
    Danger,
    BossBar,
    Bar,
    Marker,

    /// <summary>Lives for a moment only, so nothing else has to make way for it.</summary>
    Number,

    Reticle,
}
