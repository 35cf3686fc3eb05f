using System.Globalization;
using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Tweens;

namespace Skyline.Ui.Rewards.InstantMoney;

/// <summary>Fades the alarm clock in, runs its circle down in game time, and fades it out.</summary>
public sealed class InstantMoneyView : PopupViewBase<InstantMoneyViewModel>
{
    private const float FadeDuration = 0.3f;
    private const float StartScale = 1.5f;

    private bool _isShowing;
    private TweenSequence? _fade;
    private TweenSequence? _circle;

    public required ElementGroup AlarmClockFadeGroup { get; init; }

    public required Image AlarmClockCircle { get; init; }

    public required Color StartClockCircleColor { get; init; }

    public required Color EndClockCircleColor { get; init; }

    public required Label CashAmount { get; init; }

    public required Button WatchButton { get; init; }

    public required ProcessingButtonView WatchAdProcessingButton { get; init; }

    public void ShowAnimation()
    {
        if (_isShowing)
        {
            return;
        }

        var clock = AlarmClockFadeGroup.Object;
        _isShowing = clock.IsActive = AlarmClockFadeGroup.IsInteractable = true;
        AlarmClockFadeGroup.Opacity = 0f;
        clock.LocalScale = new Vector3(StartScale);
        CashAmount.Text = ViewModel.CashReward.ToString(CultureInfo.InvariantCulture);
        _fade = Fade(1f).Join(Tween.To(() => clock.LocalScale, scale => clock.LocalScale = scale, Vector3.One, FadeDuration)).Play();
        _circle = new TweenSequence { Owner = this }
            .Append(Tween.To(static () => 0f, ShowElapsed, 1f, ViewModel.CollectRewardTime, Ease.Linear))
            .Call(HideAnimation)
            .Play();
    }

    public void HideAnimation()
    {
        if (!_isShowing)
        {
            return;
        }

        // A fading clock that could still be pressed would pay twice.
        _isShowing = AlarmClockFadeGroup.IsInteractable = false;
        _circle?.Kill();
        _fade = Fade(0f).Call(() =>
        {
            AlarmClockFadeGroup.Object.IsActive = false;
            ViewModel.AnimationCompleted.Execute();
        }).Play();
    }

    protected override void OnBind()
    {
        WatchAdProcessingButton.Bind(ViewModel.WatchAdButton);
        WatchButton.Clicked += ViewModel.TryShowAds.Execute;
    }

    private TweenSequence Fade(float opacity)
    {
        _fade?.Kill();
        return new TweenSequence { Owner = this }
            .Append(Tween.To(() => AlarmClockFadeGroup.Opacity, value => AlarmClockFadeGroup.Opacity = value, opacity, FadeDuration));
    }

    private void ShowElapsed(float share)
    {
        AlarmClockCircle.Fill = 1f - share;
        AlarmClockCircle.Color = HsvColor.Lerp(StartClockCircleColor, EndClockCircleColor, share);
    }
}
