using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>Reads which hero is offered after a campaign level.</summary>
public interface IPromoCharactersConfiguration
{
    bool HasOffer(int campaignLevel);

    CharacterId GetOfferCharacterId(int campaignLevel);

    OfferId GetOfferId(int campaignLevel);

    int GetCampaignLevel(OfferId offerId);
}
