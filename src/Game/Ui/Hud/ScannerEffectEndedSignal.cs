namespace Skyline.Ui.Hud;

/// <summary>Fired when the hero's scan effect has ended.</summary>
public readonly record struct ScannerEffectEndedSignal;
