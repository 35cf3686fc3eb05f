namespace Skyline.Ui.Hud;

/// <summary>Draws the eye to the way into a district's progression.</summary>
public readonly record struct HighlightProgressionButtonSignal;
