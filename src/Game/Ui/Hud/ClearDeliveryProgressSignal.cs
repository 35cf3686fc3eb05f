namespace Skyline.Ui.Hud;

/// <summary>Hides the delivery counter.</summary>
public readonly record struct ClearDeliveryProgressSignal;
