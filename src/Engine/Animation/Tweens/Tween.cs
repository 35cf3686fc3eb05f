using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Animation.Tweens;

/// <summary>Animates one value, starting from whatever it is when the tween begins. Played by a <see cref="TweenSequence"/>.</summary>
public abstract class Tween
{
    private readonly Easing _easing;
    private bool _hasStarted;
    private bool _isComplete;

    private protected Tween(float duration, Easing easing, float delay)
    {
        Duration = Math.Max(duration, 0f);
        Delay = Math.Max(delay, 0f);
        _easing = easing;
    }

    internal float Duration { get; }

    /// <summary>Seconds between the tween's position in its sequence and its start.</summary>
    internal float Delay { get; }

    /// <summary>Its start time within a loop of its sequence.</summary>
    internal float Start { get; set; }

    public static Tween To(Func<float> get, Action<float> set, float end, float duration, Easing easing = default, float delay = 0f) =>
        new Tween<float>(get, set, _ => end, float.Lerp, duration, easing, delay);

    public static Tween To(
        Func<Vector2> get, Action<Vector2> set, Vector2 end, float duration, Easing easing = default, float delay = 0f) =>
        new Tween<Vector2>(get, set, _ => end, Vector2.Lerp, duration, easing, delay);

    public static Tween To(
        Func<Vector3> get, Action<Vector3> set, Vector3 end, float duration, Easing easing = default, float delay = 0f) =>
        new Tween<Vector3>(get, set, _ => end, Vector3.Lerp, duration, easing, delay);

    public static Tween To(Func<Color> get, Action<Color> set, Color end, float duration, Easing easing = default, float delay = 0f) =>
        new Tween<Color>(get, set, _ => end, Color.Lerp, duration, easing, delay);

    /// <summary>Rotates along the shortest arc.</summary>
    public static Tween To(
        Func<Quaternion> get, Action<Quaternion> set, Quaternion end, float duration, Easing easing = default, float delay = 0f) =>
        new Tween<Quaternion>(get, set, _ => end, Quaternion.Slerp, duration, easing, delay);

    /// <summary>Changes the value by a relative amount.</summary>
    public static Tween By(Func<float> get, Action<float> set, float change, float duration, Easing easing = default, float delay = 0f) =>
        new Tween<float>(get, set, start => start + change, float.Lerp, duration, easing, delay);

    /// <inheritdoc cref="By(Func{float}, Action{float}, float, float, Easing, float)"/>
    public static Tween By(
        Func<Vector3> get, Action<Vector3> set, Vector3 change, float duration, Easing easing = default, float delay = 0f) =>
        new Tween<Vector3>(get, set, start => start + change, Vector3.Lerp, duration, easing, delay);

    /// <summary>Displaces the value and lets it oscillate back. Elasticity 0..1 is how far it overshoots to the other side.</summary>
    public static Tween Punch(
        Func<Vector3> get, Action<Vector3> set, Vector3 strength, float duration, float swingsPerSecond = 10f, float elasticity = 1f)
    {
        var swings = Math.Max(2f, MathF.Round(swingsPerSecond * duration));
        return new Tween<Vector3>(get, set, start => start, (start, _, t) => start + strength * Swing(t), duration, Ease.Linear, 0f);

        float Swing(float t)
        {
            var swing = MathF.Sin(t * swings * MathF.PI) * (1f - t);
            return swing < 0f ? swing * elasticity : swing;
        }
    }

    /// <summary>Applies the value for a time in the loop at or after the tween's start.</summary>
    internal void Seek(float time)
    {
        if (!_hasStarted)
        {
            _hasStarted = true;
            Begin();
        }

        var t = Duration > 0f ? Math.Min((time - Start) / Duration, 1f) : 1f;
        if (t < 1f || !_isComplete)
        {
            _isComplete = t >= 1f;
            Set(_easing.Evaluate(t));
        }
    }

    /// <summary>Restores the value that the tween started from.</summary>
    internal void Revert()
    {
        if (_hasStarted)
        {
            Set(0f);
            Reset();
        }
    }

    /// <summary>Prepares it for another loop.</summary>
    internal void Reset() => _hasStarted = _isComplete = false;

    private protected abstract void Begin();

    private protected abstract void Set(float progress);
}

/// <summary>A tween of one type of value.</summary>
internal sealed class Tween<T>(
    Func<T> get, Action<T> set, Func<T, T> endFrom, Func<T, T, float, T> blend, float duration, Easing easing, float delay)
    : Tween(duration, easing, delay)
{
    private T _start = default!;
    private T _end = default!;

    private protected override void Begin()
    {
        _start = get();
        _end = endFrom(_start);
    }

    private protected override void Set(float progress) => set(blend(_start, _end, progress));
}

/// <summary>A callback in a sequence.</summary>
internal sealed class TweenCall(Action action) : Tween(0f, default, 0f)
{
    private protected override void Begin() => action();

    private protected override void Set(float progress)
    {
    }
}
