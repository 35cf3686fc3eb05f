namespace Skyline.Ui.Hud;

/// <summary>Lets the screen's edges blink.</summary>
public readonly record struct ShowVignetteSignal(VignetteBlinkConfig Config);
