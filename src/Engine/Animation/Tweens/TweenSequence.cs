using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Animation.Tweens;

/// <summary>Tweens, waits and callbacks, played in order or in parallel, optionally looped.</summary>
public sealed class TweenSequence
{
    private readonly List<Tween> _tweens = [];
    private Clock? _clock;
    private double _loopStart;
    private int _loop;
    private float _lastStart;
    private float _length;

    /// <summary>Seconds before the first loop only.</summary>
    public float Delay { get; init; }

    /// <summary>The number of loops; -1 is infinite.</summary>
    public int Loops { get; init; } = 1;

    /// <summary>Applied to each loop as a whole.</summary>
    public Easing Easing { get; init; } = Ease.Linear;

    /// <summary>Uses unscaled time.</summary>
    public bool IsRealTime { get; init; }

    /// <summary>The sequence is killed when its owner is destroyed.</summary>
    public IDestroyable? Owner { get; init; }

    /// <summary>Raised after the last loop, but not when killed.</summary>
    public event Action? Completed;

    public bool IsPlaying => _clock is not null;

    private double Now => IsRealTime ? _clock!.UnscaledTime : _clock!.GameTime;

    /// <summary>Adds a tween at the end.</summary>
    public TweenSequence Append(Tween tween)
    {
        _lastStart = _length;
        return Join(tween);
    }

    /// <summary>Adds a tween that starts together with the one added last.</summary>
    public TweenSequence Join(Tween tween)
    {
        tween.Start = _lastStart + tween.Delay;
        _tweens.Insert(_tweens.FindLastIndex(other => other.Start <= tween.Start) + 1, tween);
        _length = Math.Max(_length, tween.Start + tween.Duration);
        return this;
    }

    public TweenSequence Wait(float seconds)
    {
        _length += Math.Max(seconds, 0f);
        _lastStart = _length;
        return this;
    }

    public TweenSequence Call(Action action) => Append(new TweenCall(action));

    /// <summary>Starts playing; the first values are applied in the next tween update.</summary>
    public TweenSequence Play()
    {
        if (IsPlaying)
        {
            throw new InvalidOperationException("The tween sequence is playing already.");
        }

        _clock = Runtime.Current.Clock;
        _loopStart = Now + Delay;
        _loop = 0;
        _tweens.ForEach(static tween => tween.Reset());
        Runtime.Current.Tweens.Add(this);
        return this;
    }

    /// <summary>Stops where it is, without completing; does nothing when it has ended.</summary>
    public void Kill() => _clock = null;

    /// <summary>Stops and restores the values that this loop started from.</summary>
    public void Rewind()
    {
        Kill();
        RevertAfter(-1f);
    }

    internal void Advance()
    {
        if (Owner is { IsAlive: false })
        {
            Kill();
        }

        while (IsPlaying)
        {
            var time = (float)(Now - _loopStart);
            if (time < -Clock.Tolerance)
            {
                return;
            }

            var isOver = time >= _length - Clock.Tolerance;
            Seek(isOver ? _length : Math.Clamp(Easing.Evaluate(time / _length), 0f, 1f) * _length);
            if (!isOver || !IsPlaying)
            {
                return;
            }

            EndLoop();
            if (_length <= 0f)
            {
                return;
            }
        }
    }

    private void EndLoop()
    {
        _loop++;
        _loopStart += _length;
        if (_loop == Loops)
        {
            Kill();
            Completed?.Invoke();
            return;
        }

        _tweens.ForEach(static tween => tween.Reset());
    }

    private void Seek(float time)
    {
        // Time only runs backward where the loop's easing overshoots.
        RevertAfter(time);
        for (var i = 0; i < _tweens.Count && _tweens[i].Start <= time && IsPlaying; i++)
        {
            _tweens[i].Seek(time);
        }
    }

    private void RevertAfter(float time)
    {
        for (var i = _tweens.Count - 1; i >= 0 && _tweens[i].Start > time; i--)
        {
            _tweens[i].Revert();
        }
    }
}
