namespace Skyline.Ui.Hud;

/// <summary>Hides all mission indicators.</summary>
public readonly record struct ClearMissionIndicatorsSignal;
