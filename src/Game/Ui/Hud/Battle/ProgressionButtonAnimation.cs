using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Utilities.Tweens;

namespace Skyline.Ui.Hud.Battle;

/// <summary>The progression button's call for attention: one punch, then looping sparkle, glow, wiggle and pulse.</summary>
public sealed class ProgressionButtonAnimation : Component
{
    private const int Forever = -1;
    private const float FadeTime = 0.5f;
    private const float IdleTime = 2f;
    private const float PulseScale = 1.25f;

    private readonly List<TweenSequence> _loops = [];
    private Vector2? _startSparklePosition;

    public required Element Sparkle { get; init; }

    public required MoveAnimationConfig SparkleConfig { get; init; }

    public required ElementGroup IconGlow { get; init; }

    /// <summary>The plain icon, shown while idle.</summary>
    public required ElementGroup IconWhite { get; init; }

    /// <summary>The coloured icon, shown while highlighted.</summary>
    public required ElementGroup IconColor { get; init; }

    /// <summary>The easing of the loops.</summary>
    public Ease AnimationEase { get; init; } = Ease.Linear;

    public TweenSequence StartFirstAnimation()
    {
        IconGlow.Object.SiblingIndex = IconGlow.Object.Parent!.Children.Count - 1;
        var sequence = new TweenSequence { Owner = this }
            .Append(Scale(IconGlow, 1.45f, FadeTime)).Join(Fade(IconGlow, 1f))
            .Join(Scale(IconColor, PulseScale, FadeTime)).Join(Fade(IconColor, 1f)).Join(Fade(IconWhite, 0f))
            .Append(Scale(IconGlow, 1.75f, FadeTime)).Join(Fade(IconGlow, 0f)).Join(Scale(IconColor, 1f, FadeTime));
        sequence.Completed += StartLoopAnimation;
        return sequence.Play();
    }

    public void StartLoopAnimation()
    {
        IconGlow.Object.SiblingIndex = 0;
        IconGlow.Object.LocalScale = Vector3.One;
        _startSparklePosition ??= Sparkle.AnchoredPosition;
        _loops.AddRange(
            TweenPresets.StartMove(Sparkle, SparkleConfig), StartGlowScaleAnimation(), StartIconRotateAnimation(),
            StartIconScaleAnimation());
    }

    public TweenSequence StartGlowScaleAnimation() => Loop().Append(Fade(IconGlow, 1f)).Append(Fade(IconGlow, 0f)).Wait(1.6f).Play();

    public TweenSequence StartIconRotateAnimation()
    {
        var (sequence, icon) = (Loop().Wait(IdleTime), IconColor.Object);
        foreach (var angle in (ReadOnlySpan<float>)[-15f, 0f, 20f, 0f, -15f, 0f])
        {
            sequence.Append(Tween.To(() => icon.LocalRotation, value => icon.LocalRotation = value, Maths.Euler(0f, 0f, angle), 0.1f));
        }

        return sequence.Play();
    }

    public TweenSequence StartIconScaleAnimation() =>
        Loop().Wait(IdleTime).Append(Scale(IconColor, PulseScale, 0.3f)).Append(Scale(IconColor, 1f, 0.3f)).Play();

    public void Reset()
    {
        _loops.ForEach(static loop => loop.Kill());
        _loops.Clear();
        Sparkle.AnchoredPosition = _startSparklePosition ?? Sparkle.AnchoredPosition;
        IconGlow.Opacity = 0f;
        IconWhite.Opacity = 1f;
        IconColor.Opacity = 0f;
    }

    private static Tween Fade(ElementGroup group, float opacity) =>
        Tween.To(() => group.Opacity, value => group.Opacity = value, opacity, FadeTime);

    private static Tween Scale(ElementGroup group, float scale, float duration) =>
        Tween.To(() => group.Object.LocalScale, value => group.Object.LocalScale = value, new Vector3(scale), duration);

    private TweenSequence Loop() => new() { Owner = this, Loops = Forever, Easing = AnimationEase };
}
