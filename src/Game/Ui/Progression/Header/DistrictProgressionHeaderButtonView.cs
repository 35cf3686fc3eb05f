using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities.Tweens;

namespace Skyline.Ui.Progression.Header;

/// <summary>A district's tab: it shrinks under a press, explains its lock, and glows after it was unlocked.</summary>
public sealed class DistrictProgressionHeaderButtonView : ComponentViewBase<DistrictProgressionHeaderButtonViewModel>
{
    public const string Unlock = "Unlock";

    private const float AnimationTime = 0.25f;
    private static readonly Vector3 PressScale = new(0.9f);
    private static readonly Vector3 NormalScale = Vector3.One;
    private static readonly Vector3 DifferentScale = new(0.1f);

    private readonly List<TweenSequence> _unlockLoop = [];
    private TweenSequence? _scaling;
    private Vector3 _startScale = NormalScale;

    public required Button Button { get; init; }

    public required Image IconImage { get; init; }

    public required Image GlowImage { get; init; }

    public required ElementGroup GlowGroup { get; init; }

    public required LocalizedCanvasTextController TitleText { get; init; }

    public required SceneObject Notification { get; init; }

    public required FadingTip Tooltip { get; init; }

    public required Element Blink { get; init; }

    public required MoveAnimationConfig BlinkConfig { get; init; }

    public required FadeAnimationConfig UnlockFadeConfig { get; init; }

    public required UiAnimator Animator { get; init; }

    public Sprite? Icon
    {
        set => IconImage.Sprite = value;
    }

    public Sprite? Glow
    {
        set => GlowImage.Sprite = value;
    }

    public string? Title
    {
        set => TitleText.SetKey(value);
    }

    public bool IsRewardAvailable
    {
        set => Notification.IsActive = value;
    }

    private DistrictProgressionHeaderButtonState State => ViewModel.State.Value;

    public void SetScale(bool isActive)
    {
        _scaling?.Kill();
        Object.LocalScale = _startScale = isActive ? NormalScale : PressScale;
        GlowImage.Object.IsActive = isActive;
    }

    public void PlayUnlockDistrictAnimation() => Animator.Play(Unlock);

    protected override void OnBind()
    {
        Button.Pressed += OnPressed;
        Button.Released += () => ScaleTo(_startScale);
        Button.Clicked += OnClicked;
        Animator.Completed += _ => OnUnlockDistrictAnimationCompleted();
    }

    protected override void OnDisabled() => StopUnlockLoop();

    private void OnPressed()
    {
        if (State == DistrictProgressionHeaderButtonState.Enabled)
        {
            ScaleTo(_startScale - DifferentScale);
        }
    }

    private void OnClicked()
    {
        if (State == DistrictProgressionHeaderButtonState.Enabled)
        {
            StopUnlockLoop();
            ViewModel.Click.Execute(ViewModel.DistrictId.Value);
        }
        else if (State == DistrictProgressionHeaderButtonState.Disabled)
        {
            Tooltip.Show();
        }
    }

    private void ScaleTo(Vector3 scale)
    {
        _scaling?.Kill();
        _scaling = new TweenSequence { Owner = this, IsRealTime = true }.Append(Object.ScaleTo(scale, AnimationTime)).Play();
    }

    private void OnUnlockDistrictAnimationCompleted()
    {
        StopUnlockLoop();
        Blink.Object.IsActive = GlowImage.Object.IsActive = true;
        _unlockLoop.AddRange(TweenPresets.StartMove(Blink, BlinkConfig), TweenPresets.StartFade(GlowGroup, UnlockFadeConfig));
        ViewModel.UnlockDistrictAnimationCompleted.Execute(ViewModel.DistrictId.Value);
        ViewModel.UnlockInput.Execute();
        Button.Focus();
    }

    private void StopUnlockLoop()
    {
        _unlockLoop.ForEach(static sequence => sequence.Rewind());
        _unlockLoop.Clear();
        Blink.Object.IsActive = false;
        GlowGroup.Opacity = 1f;
    }
}
