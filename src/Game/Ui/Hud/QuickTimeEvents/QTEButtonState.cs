namespace Skyline.Ui.Hud.QuickTimeEvents;

/// <summary>What the player does with the button of a quick-time event.</summary>
public enum QTEButtonState
{
    Press,
    Hold,
    Release,
}
