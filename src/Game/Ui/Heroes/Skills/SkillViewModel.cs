/*
 * Holds the state of one node, which SkillTreeViewMediatorBase writes and SkillView displays. The
 * mediator creates it with its children's ids and refreshes its state whenever cash or a skill
 * level changes. Select brings a click back to the mediator.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>One node of a skill tree.</summary>
public sealed class SkillViewModel : ComponentViewModelBase
{
    [DataBinding("SkillId")]
    public IReactiveProperty<string> SkillId { get; } = new ReactiveProperty<string>("");

    public IReactiveProperty<int> Level { get; } = new ReactiveProperty<int>();

    [DataBinding("IsSelected")]
    public IReactiveProperty<bool> IsSelected { get; } = new ReactiveProperty<bool>();

    public IReactiveProperty<bool> IsObtained { get; } = new ReactiveProperty<bool>();

    /// <summary>Whether all its parents are obtained.</summary>
    public IReactiveProperty<bool> IsUnlocked { get; } = new ReactiveProperty<bool>();

    [DataBinding("IsMaxLevel")]
    public IReactiveProperty<bool> IsMaxLevel { get; } = new ReactiveProperty<bool>();

    /// <summary>Whether it can be bought now, price included.</summary>
    [DataBinding("CanUpgradeSkill")]
    public IReactiveProperty<bool> CanUpgradeSkill { get; } = new ReactiveProperty<bool>();

    /// <summary>
    /// Ids of the direct children, from which SkillTreeLayout derives both the positions and the
    /// links.
    /// </summary>
    public IReadOnlyList<string> ChildrenSkills { get; init; } = [];

    public SkillIconViewModel SkillIconViewModel { get; } = new();

    /// <summary>
    /// Carries the view rather than an id, because the details need the node itself for the unlock
    /// animation.
    /// </summary>
    public INotifyCommand<SkillView> Select { get; } = new NotifyCommand<SkillView>();

    /// <summary>The node's own object, for tutorials to point at.</summary>
    public IReactiveProperty<SceneObject?> SceneObject { get; } = new ReactiveProperty<SceneObject?>();

    /// <summary>
    /// Null until a SkillView is bound to this node.
    /// </summary>
    public IReactiveProperty<SkillView?> View { get; } = new ReactiveProperty<SkillView?>();
}
