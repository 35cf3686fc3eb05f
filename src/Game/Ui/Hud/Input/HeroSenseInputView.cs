using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Hud.Input;

/// <summary>The hero-sense button, which changes colour near a chest and then pulses.</summary>
public sealed class HeroSenseInputView : Component
{
    private const int HapticPlayCount = 2;

    private bool _isAnimationPlay;
    private int _hapticPlayCounter;

    public event Action? OnPlayHaptic;

    public required Button Button { get; init; }

    public required Image MainIcon { get; init; }

    public required Color IdleColor { get; init; }

    public required Color SensingColor { get; init; }

    /// <summary>The pulse; each of its events asks for a vibration.</summary>
    public required UiAnimator Animation { get; init; }

    public bool IsSensing
    {
        set => MainIcon.Color = value ? SensingColor : IdleColor;
    }

    public void PlayAnimation(bool isPlaying)
    {
        _isAnimationPlay = isPlaying;
        _hapticPlayCounter = 0;
        ApplyAnimation();
    }

    protected override void OnCreated() => Animation.EventRaised += _ => PlayHaptic();

    protected override void OnEnabled() => ApplyAnimation();

    private void ApplyAnimation()
    {
        Animation.Play();
        if (!_isAnimationPlay)
        {
            Animation.Rewind();
            Animation.Sample();
            Animation.Stop();
        }
    }

    private void PlayHaptic()
    {
        if (_hapticPlayCounter++ < HapticPlayCount)
        {
            OnPlayHaptic?.Invoke();
        }
    }
}
