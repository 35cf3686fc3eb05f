using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Results;

namespace Skyline.Ui.Rewards.HeroUnlock;

/// <summary>The progress toward the next hero.</summary>
public sealed class LevelRewardsHeroUnlockViewModel : ScreenViewModelBase
{
    [DataBinding("HeroSprite")]
    public IReactiveProperty<Sprite?> HeroSprite { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("HeroGlowSprite")]
    public IReactiveProperty<Sprite?> HeroGlowSprite { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("HeroName")]
    public IReactiveProperty<string?> HeroName { get; } = new ReactiveProperty<string?>();

    public IReactiveProperty<LevelRewardsHeroUnlockView.ViewMode> Mode { get; } =
        new ReactiveProperty<LevelRewardsHeroUnlockView.ViewMode>();

    [DataBinding("BoostText")]
    public IReactiveProperty<string?> BoostText { get; } = new ReactiveProperty<string?>();

    /// <summary>Where the fill starts, 0..1.</summary>
    public IReactiveProperty<float> CurrentProgress { get; } = new ReactiveProperty<float>();

    /// <summary>Where the fill ends, 0..1.</summary>
    public IReactiveProperty<float> NewProgress { get; } = new ReactiveProperty<float>();

    [DataBinding("Type")]
    public IReactiveProperty<MissionCompleteType> Type { get; } = new ReactiveProperty<MissionCompleteType>();

    /// <summary>The player has pressed the boost button in this showing.</summary>
    public IReactiveProperty<bool> IsBoostActivated { get; } = new ReactiveProperty<bool>();

    public ProcessingButtonViewModel BoostButton { get; } = new();

    [CommandBinding("PlayShowAnimation")]
    public IActionCommand PlayShowAnimation { get; } = new ActionCommand();

    /// <summary>Moves the end of the fill to the parts that are held now.</summary>
    public IActionCommand GetPremiumBonus { get; } = new ActionCommand();

    public IActionCommand Hire { get; } = new ActionCommand();

    public IActionCommand Boost { get; } = new ActionCommand();

    public IActionCommand Close { get; } = new ActionCommand();
}
