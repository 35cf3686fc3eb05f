namespace Skyline.Ui.Hud;

/// <summary>Highlights the button that opens a district's progression.</summary>
public readonly record struct HighlightProgressionButtonSignal;
