namespace Skyline.Ui.Hud;

/// <summary>Flashes the vignette.</summary>
public readonly record struct ShowVignetteSignal(VignetteBlinkConfig Config);
