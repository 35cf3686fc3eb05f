namespace Skyline.Ui.Hud;

/// <summary>What a window of the HUD is for.</summary>
public enum HudGroup
{
    /// <summary>What the player presses.</summary>
    Controls,

    /// <summary>What leads to places.</summary>
    Markers,

    /// <summary>The health of units, over their heads.</summary>
    Bars,

    /// <summary>What a fight counts and calls out.</summary>
    Fight,

    /// <summary>What is told beside the game, such as by radio.</summary>
    Reports,
}
