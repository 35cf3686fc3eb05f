/*
 * Answers which hero is offered after a campaign level and, in reverse, which level an offer
 * belongs to.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <inheritdoc cref="IPromoCharactersConfiguration"/>
public sealed class PromoCharactersConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IPromoCharactersConfiguration
{
    /// <summary>
    /// Ask this before the two getters below, which expect an entry for the level. Two entries for
    /// one level make it throw.
    /// </summary>
    public bool HasOffer(int campaignLevel) =>
        Config.PromoCharacterSet.SingleOrDefault(promo => promo.CampaignLevel == campaignLevel) is not null;

    public CharacterId GetOfferCharacterId(int campaignLevel) => Config.GetPromoCharacterConfig(campaignLevel).CharacterId;

    public OfferId GetOfferId(int campaignLevel) => Config.GetPromoCharacterConfig(campaignLevel).OfferId;

    public int GetCampaignLevel(OfferId offerId)
    {
        AssertUtils.NotEmpty(offerId, nameof(offerId));
        // Throws when no entry, or more than one, carries the offer id.
        return Config.PromoCharacterSet.Single(promo => promo.OfferId == offerId).CampaignLevel;
    }
}
