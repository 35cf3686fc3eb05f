namespace Skyline.Ui.Hud;

/// <summary>Hides the way to a place, which is known by its text.</summary>
public readonly record struct HideMissionIndicatorSignal(string IndicatorId);
