using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Metagame.Features.Offers;

/// <summary>Offers heroes at some levels of the campaign, and lends them for a try.</summary>
public interface IPromoCharactersService
{
    bool CanShowOffer(int campaignLevel, OfferShowReason offerShowReason);

    /// <summary>Notes that the hero of a level was offered.</summary>
    void ShowOffer(int campaignLevel, OfferShowReason offerShowReason);

    OfferId GetOfferId(int campaignLevel);

    Character GetOfferCharacter(int campaignLevel);

    /// <summary>Lends the player the hero and the skills of an offer until the mission is over.</summary>
    void TryOffer(int campaignLevel);
}
