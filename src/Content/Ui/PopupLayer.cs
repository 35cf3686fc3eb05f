namespace Skyline.Content.Ui;

/// <summary>The order in which popups lie over each other, the lowest first. Within a layer, a later one lies on top.</summary>
public enum PopupLayer
{
    /// <summary>Bars, markers and messages that follow things in the world.</summary>
    World,
    Hud,
    Vignette,
    Dialog,

    /// <summary>The shop opens over any dialog in which cash runs short.</summary>
    Shop,
    Cash,
    FlyingIcons,
    Tutorial,
    Bulletin,
    Fade,
}
