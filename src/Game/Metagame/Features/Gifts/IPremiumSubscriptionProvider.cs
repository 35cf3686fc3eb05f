namespace Skyline.Metagame.Features.Gifts;

/// <summary>Gives access to the daily gift of the saved game.</summary>
public interface IPremiumSubscriptionProvider
{
    IPremiumSubscription Get();
}
