using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Header;
using Skyline.Ui.Progression.Summary;
using Skyline.Ui.Progression.Track;

namespace Skyline.Ui.Progression.Screen;

/// <summary>The screen with one district's level, counters and reward track.</summary>
public sealed class DistrictProgressionViewModel : ScreenViewModelBase
{
    public DistrictProgressionHeaderButtonsViewModel HeaderButtonsViewModel { get; } = new();

    public DistrictProgressionCountersViewModel CountersViewModel { get; } = new();

    public DistrictProgressionRewardsViewModel RewardsViewModel { get; } = new();

    public DistrictProgressionProgressViewModel ProgressViewModel { get; } = new();

    public IReactiveProperty<DistrictId> SelectedDistrictId { get; } = new ReactiveProperty<DistrictId>(DistrictId.Business);

    public IReactiveProperty<string?> OpenedFrom { get; } = new ReactiveProperty<string?>();

    /// <summary>Cash that was collected but has not flown to the counter yet.</summary>
    public int CashCount { get; set; }

    public IReactiveProperty<Element?> StartMoneyTransform { get; } = new ReactiveProperty<Element?>();

    [DataBinding("Background")]
    public IReactiveProperty<Sprite?> Background { get; } = new ReactiveProperty<Sprite?>();

    /// <summary>Takes the step that rebuilds the screen while it is covered.</summary>
    [CommandBinding("PlayOpenAnimation")]
    public INotifyCommand<Action> PlayOpenAnimation { get; } = new NotifyCommand<Action>();

    /// <inheritdoc cref="PlayOpenAnimation"/>
    [CommandBinding("PlayFadeInOutAnimation")]
    public INotifyCommand<Action> PlayFadeInOutAnimation { get; } = new NotifyCommand<Action>();

    [CommandBinding("PlayBackgroundAnimation")]
    public IActionCommand PlayBackgroundAnimation { get; } = new ActionCommand();

    public INotifyCommand<DistrictId> PlayUnlockDistrictAnimation { get; } = new NotifyCommand<DistrictId>();

    public IActionCommand ForceRefreshRewards { get; } = new ActionCommand();

    public INotifyCommand<int> CollectCash { get; } = new NotifyCommand<int>();

    public IActionCommand Close { get; } = new ActionCommand();

    /// <summary>Chooses the district to show and reports where the player came from.</summary>
    public void Select(DistrictId districtId, string openedFrom)
    {
        SelectedDistrictId.Value = districtId;
        OpenedFrom.SetAndNotify(openedFrom);
    }
}
