/*
 * Binds the parts of the progression screen to their view models and plays its animations one at a
 * time. Each Play method first stops the running sequence and settles the screen, so the next one
 * starts from rest, and then keeps the new sequence in _sequence for the following stop.
 */
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Header;
using Skyline.Ui.Progression.Summary;
using Skyline.Ui.Progression.Track;

namespace Skyline.Ui.Progression.Screen;

/// <summary>Joins the parts of the district progression screen.</summary>
public sealed class DistrictProgressionView : ScreenViewBase<DistrictProgressionViewModel>
{
    private TweenSequence? _sequence;

    public required Button CloseButton { get; init; }

    public required Image BackgroundImage { get; init; }

    public required DistrictProgressionHeaderButtonsView HeaderButtons { get; init; }

    public required DistrictProgressionProgressView Progress { get; init; }

    public required DistrictProgressionCountersView Counters { get; init; }

    public required DistrictProgressionRewardsView Rewards { get; init; }

    public required DistrictProgressionViewAnimation Animation { get; init; }

    public Sprite? Background
    {
        set => BackgroundImage.Sprite = value;
    }

    public void PlayOpenAnimation(Action middleStep)
    {
        StopAnimation();
        _sequence = Animation.PlayOpen(middleStep);
    }

    public void PlayFadeInOutAnimation(Action middleStep)
    {
        StopAnimation();
        _sequence = Animation.PlaySwitch(middleStep);
    }

    /// <summary>
    /// For an opening that needs no cover: there is no middle step, and only the background moves.
    /// </summary>
    public void PlayBackgroundAnimation()
    {
        StopAnimation();
        _sequence = Animation.PlayBackground();
    }

    protected override void OnBind()
    {
        // Published for the mediator, which starts the cash flight from this element and takes it
        // to be set by then.
        ViewModel.StartMoneyTransform.Value = Object.Require<Element>();
        HeaderButtons.Bind(ViewModel.HeaderButtonsViewModel);
        Progress.Bind(ViewModel.ProgressViewModel);
        Counters.Bind(ViewModel.CountersViewModel);
        Rewards.Bind(ViewModel.RewardsViewModel);
        CloseButton.Clicked += ViewModel.Close.Execute;
    }

    /// <summary>
    /// Hidden halfway through an animation, the screen would otherwise come back with its overlay
    /// or its shifted body.
    /// </summary>
    protected override void OnDisabled() => StopAnimation();

    private void StopAnimation()
    {
        // The kill comes before the settling, or a running tween could overwrite the resting
        // values.
        _sequence?.Kill();
        Animation.Settle();
    }
}
