using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Timers;
using Skyline.Utilities;
using ITimer = Skyline.Metagame.Core.Timers.ITimer;
using Timer = Skyline.Metagame.Core.Timers.Timer;

namespace Skyline.Metagame.Features.Offers;

/// <summary>Something that is sold for a time.</summary>
public sealed class Offer : IHasState<OfferState>
{
    private static readonly TimeSpan Always = TimeSpan.FromDays(36_500);

    private readonly IOfferConfiguration _offerConfiguration;
    private readonly ITimer _timer;

    public Offer(OfferState state, IOfferConfiguration offerConfiguration, IDateTimeProvider dateTimeProvider)
    {
        State = AssertUtils.Required(state);
        _offerConfiguration = AssertUtils.Required(offerConfiguration);
        _timer = new Timer(state.Timer, dateTimeProvider);
    }

    /// <summary>An offer that always stands.</summary>
    public Offer(OfferId id, IOfferConfiguration offerConfiguration, IDateTimeProvider dateTimeProvider)
        : this(new OfferState { Id = id }, offerConfiguration, dateTimeProvider) => _timer.Start(Always);

    public OfferState State { get; }

    public OfferId Id => State.Id;

    public IPrice Price => _offerConfiguration.GetPrice(Id);

    public ContentPackId ContentPackId => _offerConfiguration.GetContentPack(Id);

    public bool IsActive => _timer is { IsStarted: true, IsExpired: false };

    public bool IsExpired => _timer.IsExpired;

    public TimeSpan RemainingTime => _timer.RemainingTime;

    public bool IsForciblyShown => State.IsForciblyShown;

    public void MarkForciblyShown() => State.IsForciblyShown = true;
}
