using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Rewards;

namespace Skyline.Ui.Progression.LevelUp;

/// <summary>The screen that announces a district's new level.</summary>
public sealed class DistrictProgressionLevelUpViewModel : ScreenViewModelBase
{
    public DistrictId DistrictId { get; set; } = DistrictId.Business;

    [DataBinding("DistrictIcon")]
    public IReactiveProperty<Sprite?> DistrictIcon { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("LevelBg")]
    public IReactiveProperty<Sprite?> LevelBg { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("LevelText")]
    public IReactiveProperty<string?> LevelText { get; } = new ReactiveProperty<string?>();

    [DataBinding("TitleText")]
    public IReactiveProperty<string?> TitleText { get; } = new ReactiveProperty<string?>();

    [DataBinding("CashTitleText")]
    public IReactiveProperty<string?> CashAmount { get; } = new ReactiveProperty<string?>();

    [DataBinding("IconImage")]
    public IReactiveProperty<Sprite?> IconImage { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("VideoClip")]
    public IReactiveProperty<ITemplate?> VideoClip { get; } = new ReactiveProperty<ITemplate?>();

    [DataBinding("Type")]
    public IReactiveProperty<DistrictProgressionRewardViewType> Type { get; } = new ReactiveProperty<DistrictProgressionRewardViewType>();

    public IReadOnlyList<ITemplate> HeroVideoClips { get; set; } = [];

    /// <summary>Supplied by the view.</summary>
    public IReadOnlyList<DistrictProgressionSkillRewardView> SkillSlots { get; set; } = [];

    [DataBinding("SkinImage")]
    public IReactiveProperty<Sprite?> SkinImage { get; } = new ReactiveProperty<Sprite?>();

    public IActionCommand Close { get; } = new ActionCommand();
}
