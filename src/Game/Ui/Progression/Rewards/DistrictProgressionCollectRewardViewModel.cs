/*
 * Holds the state and commands of the reward popup and has no logic of its own. Reactive
 * properties carry the reward's kind, texts, pictures and clips to whoever shows them, and the
 * commands carry the player's choices to DistrictProgressionCollectRewardViewMediator, which
 * listens to them.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Progression.Rewards;

/// <summary>The popup that presents a collected reward.</summary>
public sealed class DistrictProgressionCollectRewardViewModel : PopupViewModelBase
{
    /// <summary>
    /// Starts as Cash, the enum's zero value. Equip reads it together with Id, so both have to
    /// describe the same reward.
    /// </summary>
    [DataBinding("Type")]
    public IReactiveProperty<DistrictProgressionRewardViewType> Type { get; } = new ReactiveProperty<DistrictProgressionRewardViewType>();

    /// <summary>The granted hero, skill, gadget or skin.</summary>
    public IReactiveProperty<string?> Id { get; } = new ReactiveProperty<string?>();

    [DataBinding("DistrictIcon")]
    public IReactiveProperty<Sprite?> DistrictIcon { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>The owner's portrait.</summary>
    [DataBinding("TitleImage")]
    public IReactiveProperty<Sprite?> TitleImage { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("TitleText")]
    public IReactiveProperty<string?> TitleText { get; } = new ReactiveProperty<string?>();

    [DataBinding("CashTitleText")]
    public IReactiveProperty<string?> CashAmount { get; } = new ReactiveProperty<string?>();

    [DataBinding("IconImage")]
    public IReactiveProperty<Sprite?> IconImage { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("VideoClip")]
    public IReactiveProperty<ITemplate?> VideoClip { get; } = new ReactiveProperty<ITemplate?>();

    /// <summary>
    /// Not reactive: setting it notifies nobody, so it has to be in place before a reader is
    /// prompted to look.
    /// </summary>
    public IReadOnlyList<ITemplate> HeroVideoClips { get; set; } = [];

    public IReactiveProperty<IReadOnlyList<SkillComboViewModel>?> ComboViewModels { get; } =
        new ReactiveProperty<IReadOnlyList<SkillComboViewModel>?>();

    [DataBinding("SkillSprite")]
    public IReactiveProperty<Sprite?> SkillSprite { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("SkillDescription")]
    public IReactiveProperty<string?> SkillDescription { get; } = new ReactiveProperty<string?>();

    [DataBinding("SkinImage")]
    public IReactiveProperty<Sprite?> SkinImage { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("IsNextRewardAds")]
    public IReactiveProperty<bool> IsNextRewardAds { get; } = new ReactiveProperty<bool>();

    /// <summary>
    /// TryGet passes this button to the collector, which hands it to the ad wrapper only if the
    /// reward needs an ad.
    /// </summary>
    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    /// <summary>
    /// Hides the popup, then acts on Type and Id; a hero is only shown, while a gadget is equipped
    /// and a skin selected as well.
    /// </summary>
    public IActionCommand Equip { get; } = new ActionCommand();

    /// <summary>Collects the next reward, or closes the popup if there is none.</summary>
    public IActionCommand TryGet { get; } = new ActionCommand();

    /// <summary>
    /// Sends pending cash flying before it raises Hide; Hide alone resets the displayed cash
    /// without a flight.
    /// </summary>
    public IActionCommand Close { get; } = new ActionCommand();
}
