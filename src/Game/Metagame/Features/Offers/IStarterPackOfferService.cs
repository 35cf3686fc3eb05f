namespace Skyline.Metagame.Features.Offers;

/// <summary>Offers a pack to new players, once and for a time.</summary>
public interface IStarterPackOfferService
{
    bool IsAvailable();

    Offer Get();

    /// <summary>Begins the offer if the player is far enough and never had it.</summary>
    void TryActivate();

    void SetOfferShown();
}
