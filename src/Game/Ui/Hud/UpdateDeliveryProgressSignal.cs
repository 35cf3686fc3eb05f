namespace Skyline.Ui.Hud;

/// <summary>Shows how many things are delivered.</summary>
public readonly record struct UpdateDeliveryProgressSignal(int CurrentItemIndex, int MaxItemsCount);
