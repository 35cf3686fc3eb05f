using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Features.Offers;

/// <summary>Sells what is offered.</summary>
public interface IOfferService
{
    bool CanBuy(OfferId offerId);

    void Buy(OfferId offerId);

    /// <summary>What an offer may hold; one that draws holds something else each time.</summary>
    IReadOnlyList<ContentItem> GetContent(OfferId offerId);
}
