namespace Skyline.Ui.Hud;

/// <summary>Ends a warning.</summary>
public readonly record struct HideAlertSignal(string Name);
