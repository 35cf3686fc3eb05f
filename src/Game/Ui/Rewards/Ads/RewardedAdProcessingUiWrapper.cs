/*
 * Ties one button at a time to a rewarded-ad request and keeps its IsProcessing flag in step with
 * it. Watch is the short way in: it takes the wrapper over through Initialize and then presses the
 * button, which leads to OnClick. OnClick starts the ad, and the service's reports come back
 * through EndRequest. All of this hangs on _holder: a report counts only while the holder that
 * started its request is still the current one.
 */
using Skyline.Guidance.Hints;
using Skyline.Services.Ads;
using Skyline.Services.Device;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Common.Anchors;
using Skyline.Ui.Framework.Common.Items;

namespace Skyline.Ui.Rewards.Ads;

/// <summary>Makes all rewarded-ad buttons behave alike. Only the screen that took it over last is called back.</summary>
public sealed class RewardedAdProcessingUiWrapper(IAdsService adsService, UIHintService hintService, INetwork network)
{
    private Holder? _holder;

    /// <summary>Takes the wrapper over with the usual analytics events and presses the button.</summary>
    public void Watch(ProcessingButtonViewModel button, string placement, Action onWatched, bool invokeFailAction = true)
    {
        // A button that is already processing keeps its holder, so the press below only shows the
        // hint that an ad is loading.
        if (!button.IsProcessing.Value)
        {
            // Initialize releases silently, so a wanted failure report for the previous request
            // has to be made here.
            Dispose(invokeFailAction);
            Initialize(
                button,
                isAdReady => Analytics.AdWatchTriggered(placement, isRewarded: true, isAdReady),
                adUnitId =>
                {
                    Analytics.AdWatched(adUnitId, placement, isRewarded: true);
                    onWatched();
                },
                (adUnitId, reason) => Analytics.AdWatchFailed(adUnitId, placement, isRewarded: true, reason),
                placement);
        }

        button.Click.Execute();
    }

    /// <summary>From now on the button's click starts an ad.</summary>
    public void Initialize(
        ProcessingButtonViewModel button, Action<bool>? onClick, Action<string>? onSuccess, AdFailed? onFail, string placement)
    {
        Dispose(invokeFailAction: false);
        _holder = new Holder(button, onClick, onSuccess, onFail, placement);
        button.IsProcessing.Value = false;
        button.Click.AddListener(OnClick);
    }

    /// <summary>Releases the holder; reports of its request that still arrive are dropped.</summary>
    public void Dispose(bool invokeFailAction)
    {
        if (_holder is not { } holder)
        {
            return;
        }

        // Cleared before the fail action runs, so that a Dispose from inside it returns at once
        // instead of reporting twice.
        _holder = null;
        // Only a request under way counts as interrupted; releasing an idle button reports
        // nothing.
        if (holder.Button.IsProcessing.Value && invokeFailAction)
        {
            holder.FailAction?.Invoke("", "AdLoadingInterrupted");
        }

        holder.Button.Click.RemoveListener(OnClick);
        holder.Button.IsProcessing.Value = false;
    }

    private void OnClick()
    {
        // Kept in a local that the callbacks capture, because _holder may have changed by the time
        // they run.
        var holder = _holder!;
        if (holder.Button.IsProcessing.Value)
        {
            ShowHint(holder, "ADIsLoading");
            return;
        }

        // Runs before the network test, so the press is reported even when no ad can follow.
        holder.ClickAction?.Invoke(adsService.IsRewardedReady);

        // What is ready needs no network.
        if (!adsService.IsRewardedReady && !network.IsReachable)
        {
            holder.FailAction?.Invoke("", nameof(ShowAdResult.NoInternet));
            ShowHint(holder, "NetworkError");
            return;
        }

        // Set before the call, so that a report arriving during it isn't overwritten by a late
        // true.
        holder.Button.IsProcessing.Value = true;
        var result = adsService.ShowRewarded(
            adUnitId => EndRequest(holder)?.SuccessAction?.Invoke(adUnitId),
            () => EndRequest(holder),
            (adUnitId, reason) => EndRequest(holder)?.FailAction?.Invoke(adUnitId, reason),
            holder.Placement);
        if (result == ShowAdResult.NotReady)
        {
            // No ad was started, so the button is freed and a load is requested for a later press.
            holder.Button.IsProcessing.Value = false;
            adsService.LoadRewarded();
            ShowHint(holder, "NoAds");
        }
    }

    /// <summary>Null if the holder was released meanwhile, so that its request never rewards a later one.</summary>
    private Holder? EndRequest(Holder holder)
    {
        // Compares references because records are equal by value, and two takeovers with the same
        // arguments must still count as different.
        if (!ReferenceEquals(_holder, holder))
        {
            return null;
        }

        holder.Button.IsProcessing.Value = false;
        return holder;
    }

    private void ShowHint(Holder holder, string key)
    {
        if (holder.Button.ViewTransform.Value is { } element)
        {
            hintService.Show(element.WorldCenter(), key);
        }
    }

    private sealed record Holder(
        ProcessingButtonViewModel Button, Action<bool>? ClickAction, Action<string>? SuccessAction, AdFailed? FailAction, string Placement);
}
