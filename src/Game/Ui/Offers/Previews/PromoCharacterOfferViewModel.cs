using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Metagame.Features.Offers;
using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Ui.Offers.Previews;

/// <summary>A preview of the hero that the campaign features at a level.</summary>
public sealed class PromoCharacterOfferViewModel : OfferViewModel
{
    [DataBinding("HeroSprite")]
    public IReactiveProperty<Sprite?> HeroSprite { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("HeroName")]
    public IReactiveProperty<string> HeroName { get; } = new ReactiveProperty<string>("");

    /// <summary>Whether a district's progress wins the hero over, not the story.</summary>
    [DataBinding("IsTrackReward")]
    public IReactiveProperty<bool> IsTrackReward { get; } = new ReactiveProperty<bool>();

    /// <summary>Set by the opener.</summary>
    public int CampaignLevel { get; set; }

    /// <summary>Set by the opener.</summary>
    public OfferShowReason OfferShowReason { get; set; }
}
