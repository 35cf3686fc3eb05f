namespace Skyline.Ui.Hud;

/// <summary>Hides how many things are delivered.</summary>
public readonly record struct ClearDeliveryProgressSignal;
