namespace Skyline.Ui.Hud;

/// <summary>Updates the delivery counter.</summary>
public readonly record struct UpdateDeliveryProgressSignal(int CurrentItemIndex, int MaxItemsCount);
