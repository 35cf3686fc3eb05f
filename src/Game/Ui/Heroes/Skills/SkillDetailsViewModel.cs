/*
 * Carries the selected skill from SkillTreeViewMediatorBase to SkillDetailsView, and the steps of
 * a purchase between them. The mediator fills the properties before the details are shown. A
 * purchase passes through three commands in order: TryUnlock asks for it, PlayUnlockAnimation
 * starts the animation if it is allowed, and UnlockAnimationFinished makes the mediator grant the
 * skill.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>What the selected node of a skill tree does and costs.</summary>
public sealed class SkillDetailsViewModel : ComponentViewModelBase
{
    public IReactiveProperty<string> SkillId { get; } = new ReactiveProperty<string>("");

    /// <summary>A phrase key.</summary>
    [DataBinding("SkillName")]
    public IReactiveProperty<string?> SkillName { get; } = new ReactiveProperty<string?>();

    [DataBinding("SkillIcon")]
    public IReactiveProperty<Sprite?> SkillIcon { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>A phrase key.</summary>
    [DataBinding("SkillDescription")]
    public IReactiveProperty<string?> SkillDescription { get; } = new ReactiveProperty<string?>();

    /// <summary>
    /// Zero is shown as the phrase for a free skill. Each notification also restarts the time in
    /// which the view ignores a double click.
    /// </summary>
    [DataBinding("Price")]
    public IReactiveProperty<int> Price { get; } = new ReactiveProperty<int>();

    [DataBinding("SkillPreviewImage")]
    public IReactiveProperty<Sprite?> SkillPreviewImage { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("SkillPreviewVideoClip")]
    public IReactiveProperty<ITemplate?> SkillPreviewVideoClip { get; } = new ReactiveProperty<ITemplate?>();

    [DataBinding("SkillUpgradeState")]
    public IReactiveProperty<SkillIconViewModel.SkillUpgradeState> SkillState { get; } =
        new ReactiveProperty<SkillIconViewModel.SkillUpgradeState>();

    /// <summary>
    /// The node that the details belong to. It must be set before TryUnlock or PlayUnlockAnimation
    /// runs, because the view's handlers dereference it.
    /// </summary>
    public IReactiveProperty<SkillView?> SkillView { get; } = new ReactiveProperty<SkillView?>();

    public IReactiveProperty<IReadOnlyList<SkillComboViewModel>?> ComboViewModels { get; } =
        new ReactiveProperty<IReadOnlyList<SkillComboViewModel>?>();

    public INotifyCommand<string> TryUnlock { get; } = new NotifyCommand<string>();

    public INotifyCommand<string> UnlockAnimationFinished { get; } = new NotifyCommand<string>();

    public IActionCommand PlayUnlockAnimation { get; } = new ActionCommand();
}
