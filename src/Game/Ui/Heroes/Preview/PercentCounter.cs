using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Heroes.Preview;

/// <summary>A percentage that counts up, swells, and vanishes once it is complete. It runs in real time.</summary>
public sealed class PercentCounter : Component
{
    public const int OneHundredPercent = 100;
    private const float PercentChangeDuration = 1f;

    private TweenSequence? _sequence;
    private int _currentPercentValue;

    public required Label PercentText { get; init; }

    public Vector3 PercentScale { get; init; } = new(1.35f);

    public float ScaleDuration { get; init; } = 0.15f;

    public float DisappearDuration { get; init; } = 0.25f;

    public void Set(int percent)
    {
        Stop();
        Show(percent);
        PercentText.Object.LocalScale = Vector3.One;
    }

    public void Play(int next, Action? complete)
    {
        Stop();
        var (start, isComplete) = (_currentPercentValue, next >= OneHundredPercent);
        _sequence = new TweenSequence { IsRealTime = true, Owner = this }
            .Wait(PercentChangeDuration)
            .Append(Tween.To(() => 0f, t => Show(start + (int)MathF.Round(t * (next - start))), 1f, PercentChangeDuration, Ease.Linear))
            .Append(Scale(PercentScale, ScaleDuration))
            .Append(isComplete ? Scale(Vector3.Zero, DisappearDuration) : Scale(Vector3.One, ScaleDuration));
        _sequence.Completed += complete;
        _sequence.Play();
    }

    public void Stop() => _sequence?.Kill();

    private Tween Scale(Vector3 end, float duration) =>
        Tween.To(() => PercentText.Object.LocalScale, scale => PercentText.Object.LocalScale = scale, end, duration);

    private void Show(int percent)
    {
        _currentPercentValue = percent;
        PercentText.Text = $"{percent}%";
    }
}
