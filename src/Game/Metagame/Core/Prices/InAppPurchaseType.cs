namespace Skyline.Metagame.Core.Prices;

/// <summary>The kind of a store product.</summary>
public enum InAppPurchaseType
{
    Consumable = 0,
    NonConsumable = 1,
    Subscription = 2,
}
