/*
 * Drives the progression screen and leaves its parts to the header, summary and track presenters.
 * OnInitialize attaches the listeners. OnShown then either plays the covered opening or, for a
 * district not shown before and with the feature on, scrolls along its rewards. Both ways, like a
 * switch of district, go through Rebuild, which sets _isBuilt and starts a waiting unlock
 * animation. OnHidden releases the input and clears the track, the stand and any waiting request.
 */
using System.Numerics;
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Districts;
using Skyline.Presentation.Input;
using Skyline.Presentation.Stands;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Header;
using Skyline.Ui.Progression.Summary;
using Skyline.Ui.Progression.Track;
using Skyline.Units.Services;

namespace Skyline.Ui.Progression.Screen;

/// <summary>Runs the district progression screen: opening it, switching districts and the cash that flies off it.</summary>
public sealed class DistrictProgressionViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IWindowProvider windowProvider,
    IUINavigator navigator,
    IAssetDatabase assets,
    IUnitStand unitStand,
    IDistrictProgressionProvider progressionProvider,
    IDistrictProgressionService progressionService,
    IGameFeaturesConfiguration features,
    ITutorialService tutorialService,
    InputLocker inputLocker,
    DistrictHeaderPresenter header,
    DistrictSummaryPresenter summary,
    RewardTrackPresenter track,
    CashFlight cashFlight,
    ITimeScaleService timeScaleService,
    IViewNavigationTrackingService tracking)
    : PausingWindowMediator<DistrictProgressionViewModel>(windowModelsFactory, timeScaleService, tracking), IDisposable
{
    private const string FromselfPlacement = "Fromself";

    private IDisposable? _openedFromSubscription;
    /// <summary>
    /// An unlock animation that was requested but has not started, or null; a newer request
    /// replaces it.
    /// </summary>
    private DistrictId? _districtToUnlock;
    /// <summary>
    /// True from a rebuild until the screen is hidden. Refreshes and unlock animations depend on
    /// it, as both need the header buttons filled.
    /// </summary>
    private bool _isBuilt;
    private bool _isScrolling;
    private bool _isUnlocking;

    /// <summary>
    /// Looked up on each use, so it follows the selected district.
    /// </summary>
    private DistrictProgression Current => progressionProvider.GetProgression(ViewModel.SelectedDistrictId.Value);

    public void Dispose() => _openedFromSubscription?.Dispose();

    /// <summary>Builds the screen and its track unseen, so that the first opening is as quick as later ones.</summary>
    public void Preload()
    {
        windowProvider.GetScreen<DistrictProgressionViewModel>();
        Rebuild();
        // Rebuild has just set this, but the screen is not on show; left true, it would let an
        // unlock request play on a hidden button instead of waiting for the opening.
        _isBuilt = false;
        track.Close();
    }

    protected override void OnInitialize()
    {
        _openedFromSubscription = ViewModel.OpenedFrom.Subscribe(ReportOpened);
        ViewModel.Close.AddListener(() => navigator.Back());
        ViewModel.ForceRefreshRewards.AddListener(RefreshRewards);
        ViewModel.CollectCash.AddListener(amount => cashFlight.Fly(ViewModel.StartMoneyTransform.Value!, amount));
        ViewModel.PlayUnlockDistrictAnimation.AddListener(RequestUnlockAnimation);
        header.Clicked += SwitchDistrict;
        // Ends only the unlock's claim on the input; a first scroll still running keeps it locked.
        header.InputReleased += () => SetLocks(_isScrolling, isUnlocking: false);
    }

    protected override void OnShown()
    {
        // The usual opening passes ShowDistrict as the middle step, so the rebuild waits until the
        // overlay covers the screen.
        if (Current.ProgressionScreenShown || !features.IsNeedScrollOnProgressionFirstOpen)
        {
            ViewModel.PlayOpenAnimation.Execute(ShowDistrict);
            return;
        }

        // Nothing covers the screen on this path, so it is rebuilt at once, and the input stays
        // locked until EndFirstStart.
        Rebuild();
        SetLocks(isScrolling: true, _isUnlocking);
        ViewModel.PlayBackgroundAnimation.Execute();
        ViewModel.RewardsViewModel.FirstStart.Execute(Current.AllRewards.Count, EndFirstStart);
        progressionService.ShowScreen(Current.DistrictId);
    }

    protected override void OnHidden()
    {
        _isBuilt = false;
        _districtToUnlock = null;
        // Hiding can cut off either animation before it reports its end, which would leave the
        // input locked.
        SetLocks(isScrolling: false, isUnlocking: false);
        unitStand.SetActive(false);
        unitStand.SetCharacterVisibility(false);
        unitStand.SetCharacterPosition(Vector3.Zero);
        unitStand.SetCharacterScale(Vector3.One);
        track.Close();
    }

    private void SwitchDistrict(DistrictId districtId)
    {
        // A click on the district already shown is ignored; Select would notify again and report
        // another opening.
        if (districtId != ViewModel.SelectedDistrictId.Value)
        {
            ViewModel.Select(districtId, FromselfPlacement);
            ViewModel.PlayFadeInOutAnimation.Execute(ShowDistrict);
        }
    }

    private void ShowDistrict()
    {
        Rebuild();
        // Needs the track that Rebuild has just filled. The target stops at the last reward but
        // one: with 10 rewards, level 3 snaps to 3 and level 9 to 8.
        ViewModel.RewardsViewModel.SnapToCurrentElement.Execute(Math.Min(Current.CurrentRewardLevel, Current.AllRewards.Count - 2));
        track.Blink(ViewModel.RewardsViewModel);
    }

    private void Rebuild()
    {
        var progression = Current;
        header.Refresh(ViewModel.HeaderButtonsViewModel, progression.DistrictId);
        summary.ShowCounters(ViewModel.CountersViewModel, progression);
        summary.ShowProgress(ViewModel.ProgressViewModel, progression);
        track.Rebuild(ViewModel.RewardsViewModel, progression);
        ViewModel.Background.Value = assets.GetSprite(progression.ViewInfo.BgSpriteId);
        // Set before the call below, which does nothing while it is false.
        _isBuilt = true;
        TryPlayUnlockAnimation();
    }

    private void RefreshRewards()
    {
        // The reward popup asks for this whenever it is disabled. Without a built screen there is
        // nothing to refresh, and the next opening rebuilds it all.
        if (_isBuilt)
        {
            header.Refresh(ViewModel.HeaderButtonsViewModel, Current.DistrictId);
            track.Refresh(ViewModel.RewardsViewModel, Current);
        }
    }

    private void EndFirstStart()
    {
        SetLocks(isScrolling: false, _isUnlocking);
        tutorialService.AddEvent(TutorialEventId.ShowBusinessProgressionRewardsTutorial);
    }

    private void RequestUnlockAnimation(DistrictId districtId)
    {
        _districtToUnlock = districtId;
        // Locks at the request, not at the start of the animation, so the player cannot switch
        // districts while it waits for a rebuild.
        SetLocks(_isScrolling, isUnlocking: true);
        TryPlayUnlockAnimation();
    }

    /// <summary>A hidden button would not play its animation, and so never release the input.</summary>
    private void TryPlayUnlockAnimation()
    {
        if (_isBuilt && _districtToUnlock is { } districtId)
        {
            // Cleared first, so that a later rebuild does not play it again. The header must have
            // a button for this district, or First throws.
            _districtToUnlock = null;
            ViewModel.HeaderButtonsViewModel.Items.First(button => button.DistrictId.Value == districtId)
                .PlayUnlockDistrictAnimation.Execute();
        }
    }

    /// <summary>The locker is a flag, and both animations may run at once.</summary>
    private void SetLocks(bool isScrolling, bool isUnlocking)
    {
        _isScrolling = isScrolling;
        _isUnlocking = isUnlocking;
        // If the scroll ends during an unlock, this gets false and true and the input stays
        // locked; it is released once both are false.
        if (isScrolling || isUnlocking)
        {
            inputLocker.Lock();
        }
        else
        {
            inputLocker.Unlock();
        }
    }

    private void ReportOpened(string? openedFrom)
    {
        // Null is the property's initial value, not an opening. Select sets the district before
        // the placement, so the report names the new one.
        if (openedFrom is not null)
        {
            Analytics.ProgressionScreenOpened(ViewModel.SelectedDistrictId.Value, openedFrom);
        }
    }
}
