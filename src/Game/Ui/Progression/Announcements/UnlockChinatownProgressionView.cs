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

namespace Skyline.Ui.Progression.Announcements;

/// <summary>Plays the unlocking of Chinatown; the events of its clip are named after the steps that they start.</summary>
public sealed class UnlockChinatownProgressionView : PopupViewBase<UnlockChinatownProgressionViewModel>
{
    private const float BlurAnimationTime = 0.5f;

    private readonly List<TweenSequence> _sequences = [];

    /// <summary>Hides the district's picture until it is unlocked.</summary>
    public required ElementGroup Haze { get; init; }

    public required UiAnimator Animator { get; init; }

    public required Button Button { get; init; }

    public required SceneObject ButtonRoot { get; init; }

    public required ScaleAnimationConfig ButtonScaleConfig { get; init; }

    public required Element Shine { get; init; }

    public required MoveAnimationConfig BlinkMoveConfig { get; init; }

    public required LocalizedCanvasTextController LockText { get; init; }

    public required LocalizedFrase LockedFrase { get; init; }

    public required LocalizedFrase UnlockedFrase { get; init; }

    public void ChangeText() => LockText.SetKey(UnlockedFrase.FraseKey);

    public void EndBlur() =>
        _sequences.Add(new TweenSequence { Owner = this, IsRealTime = true }.Append(Haze.FadeTo(0f, BlurAnimationTime)).Play());

    public void StartButtonAnimation() => _sequences.AddRange(
        TweenPresets.StartLoopScaling(ButtonRoot, ButtonScaleConfig, Vector3.One), TweenPresets.StartMove(Shine, BlinkMoveConfig));

    protected override void OnBind()
    {
        Button.Clicked += ViewModel.Close.Execute;
        Animator.EventRaised += OnAnimationEvent;
    }

    protected override void OnEnabled()
    {
        Haze.Opacity = 1f;
        LockText.SetKey(LockedFrase.FraseKey);
        Animator.Play();
    }

    protected override void OnDisabled()
    {
        _sequences.ForEach(static sequence => sequence.Rewind());
        _sequences.Clear();
    }

    private void OnAnimationEvent(string name)
    {
        Action step = name switch
        {
            nameof(ChangeText) => ChangeText,
            nameof(EndBlur) => EndBlur,
            nameof(StartButtonAnimation) => StartButtonAnimation,
            _ => throw new ArgumentException($"The unlock clip has an unknown event '{name}'.", nameof(name)),
        };
        step();
    }
}
