namespace Skyline.Ui.Hud;

/// <summary>The hero's sense has shown what is around.</summary>
public readonly record struct ScannerEffectEndedSignal;
