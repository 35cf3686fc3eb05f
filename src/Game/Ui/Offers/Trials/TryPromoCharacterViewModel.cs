using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Ui.Offers.Trials;

/// <summary>An offer to play a mission as a hero that the player lacks.</summary>
public sealed class TryPromoCharacterViewModel : TrialViewModel
{
    [DataBinding("CurrentCharacterImage")]
    public IReactiveProperty<Sprite?> CurrentCharacterImage { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("PromoCharacterImage")]
    public IReactiveProperty<Sprite?> PromoCharacterImage { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("PromoCharacterName")]
    public IReactiveProperty<string> PromoCharacterName { get; } = new ReactiveProperty<string>("");
}
