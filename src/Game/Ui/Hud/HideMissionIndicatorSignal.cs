namespace Skyline.Ui.Hud;

/// <summary>Hides a mission indicator, identified by its text.</summary>
public readonly record struct HideMissionIndicatorSignal(string IndicatorId);
