namespace Skyline.Ui.Hud;

/// <summary>Hides the ways to all missions.</summary>
public readonly record struct ClearMissionIndicatorsSignal;
