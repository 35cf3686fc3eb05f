using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Timers;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Offers;

/// <summary>What is offered to the player: what always is, and what was given for a time.</summary>
public sealed class OfferSet(OfferSetState state, IOfferConfiguration offerConfiguration, IDateTimeProvider dateTimeProvider)
{
    private readonly OfferSetState _state = AssertUtils.Required(state);
    private readonly IOfferConfiguration _offerConfiguration = AssertUtils.Required(offerConfiguration);
    private readonly IDateTimeProvider _dateTimeProvider = AssertUtils.Required(dateTimeProvider);

    public Offer Get(OfferId offerId) => Find(offerId) ?? throw new InvalidOperationException($"Can't find offer with id {offerId}");

    public Offer? Find(OfferId offerId)
    {
        AssertUtils.NotEmpty(offerId, nameof(offerId));
        if (_offerConfiguration.IsConstant(offerId))
        {
            return new Offer(offerId, _offerConfiguration, _dateTimeProvider);
        }

        var owned = _state.Offers.Find(offer => offer.Id == offerId);
        return owned is null ? null : new Offer(owned, _offerConfiguration, _dateTimeProvider);
    }

    public bool HasOffer(OfferId offerId) => Find(offerId) is not null;

    public bool Add(Offer offer)
    {
        var isNew = !HasOffer(offer.Id);
        if (isNew)
        {
            _state.Offers.Add(offer.State);
        }

        return isNew;
    }

    /// <summary>Notes that the player took an offer.</summary>
    public void Accept(OfferId offerId)
    {
        if (!HasOffer(offerId))
        {
            return;
        }

        if (!_state.AcceptLog.TryGetValue(offerId, out var entry))
        {
            _state.AcceptLog.Add(offerId, entry = new LogEntry());
        }

        entry.Count++;
        entry.LastTimestamp = _dateTimeProvider.UtcNow;
    }

    public bool IsAccepted(OfferId offerId) => _state.AcceptLog.ContainsKey(offerId);
}
