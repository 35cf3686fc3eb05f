/*
 * Holds the state of one reward cell, shared by the kinds of cell that derive from it. Bound
 * properties and commands reach DistrictProgressionBaseRewardView by name, while the unbound
 * members are read by the view or by other code when needed. The order of writing matters:
 * RewardAmount goes before RewardLabel, and HasAds before RewardState.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Track;

/// <summary>One cell of the reward track, identified by its level.</summary>
public abstract class DistrictProgressionBaseRewardViewModel : ComponentViewModelBase
{
    [DataBinding("RewardBg")]
    public IReactiveProperty<Sprite?> RewardBg { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("RewardBorder")]
    public IReactiveProperty<Sprite?> RewardBorder { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("RewardGlow")]
    public IReactiveProperty<Sprite?> RewardGlow { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>
    /// Used for two backgrounds in the view, the disabled and the collected one.
    /// </summary>
    [DataBinding("DisableBg")]
    public IReactiveProperty<Sprite?> DisableBg { get; } = new ReactiveProperty<Sprite?>();

    [DataBinding("LockImage")]
    public IReactiveProperty<Sprite?> LockImage { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>Takes the icon, and whether it stands on the cell's bottom edge.</summary>
    [CommandBinding("SetRewardSprite")]
    public INotifyCommand<Sprite?, bool> SetRewardImage { get; } = new NotifyCommand<Sprite?, bool>();

    /// <summary>
    /// Chooses between the ads part and the free label, but takes effect only when a state is
    /// shown.
    /// </summary>
    [DataBinding("HasAds")]
    public IReactiveProperty<bool> HasAds { get; } = new ReactiveProperty<bool>();

    /// <summary>
    /// Has no binding; the view reads it when RewardLabel arrives, so a later change doesn't
    /// rewrite the label. With 0 the label gets no number.
    /// </summary>
    public IReactiveProperty<int> RewardAmount { get; } = new ReactiveProperty<int>();

    [DataBinding("RewardLevel")]
    public IReactiveProperty<int> RewardLevel { get; } = new ReactiveProperty<int>();

    [DataBinding("RewardLabel")]
    public IReactiveProperty<string?> RewardLabel { get; } = new ReactiveProperty<string?>();

    [DataBinding("RewardItemIconScale")]
    public IReactiveProperty<float> RewardItemIconScale { get; } = new ReactiveProperty<float>();

    /// <summary>
    /// Besides choosing the look, it is read by the view on a click, so it also decides whether the
    /// reward can be requested.
    /// </summary>
    [DataBinding("RewardState")]
    public IReactiveProperty<DistrictProgressionRewardState> RewardState { get; } = new ReactiveProperty<DistrictProgressionRewardState>();

    /// <summary>
    /// Has no binding name, so the cell's look doesn't follow it by itself.
    /// </summary>
    public IReactiveProperty<bool> IsHighlighted { get; } = new ReactiveProperty<bool>();

    /// <summary>Where the cell is, for whatever points at it.</summary>
    public IReactiveProperty<Element?> ViewTransform { get; } = new ReactiveProperty<Element?>();

    /// <summary>
    /// Executed by the view with this very view model as the argument, so one listener can serve
    /// many cells and still know which was clicked.
    /// </summary>
    public INotifyCommand<DistrictProgressionBaseRewardViewModel> TryGetReward { get; } =
        new NotifyCommand<DistrictProgressionBaseRewardViewModel>();

    /// <summary>
    /// The view binds it to its processing button in OnBind, not through a binding name.
    /// </summary>
    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    /// <summary>
    /// Plays the shine once; it doesn't restart a move that is still running.
    /// </summary>
    [CommandBinding("PlayBlinkAnimation")]
    public IActionCommand PlayBlinkAnimation { get; } = new ActionCommand();
}
