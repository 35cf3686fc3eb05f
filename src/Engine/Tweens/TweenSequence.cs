using Skyline.Engine.Running;
using Skyline.Engine.Scenes;
using Skyline.Engine.Time;

namespace Skyline.Engine.Tweens;

/// <summary>Tweens, waits and calls, one after another or together, played a number of times.</summary>
public sealed class TweenSequence
{
    private readonly List<Tween> _tweens = [];
    private Clock? _clock;
    private double _roundStart;
    private int _round;
    private float _lastPlace;
    private float _length;

    /// <summary>Seconds before the first round; not repeated by later ones.</summary>
    public float Delay { get; init; }

    /// <summary>How often it plays; -1 is endlessly.</summary>
    public int Loops { get; init; } = 1;

    /// <summary>Shapes a whole round as one curve.</summary>
    public Easing Easing { get; init; } = Ease.Linear;

    /// <summary>Goes on while game time stands still.</summary>
    public bool IsRealTime { get; init; }

    /// <summary>Whose end ends the sequence too.</summary>
    public IMortal? Owner { get; init; }

    /// <summary>After the last round; not when it was killed.</summary>
    public event Action? Completed;

    public bool IsPlaying => _clock is not null;

    private double Now => IsRealTime ? _clock!.UnscaledTime : _clock!.GameTime;

    /// <summary>Adds a tween after all that is there.</summary>
    public TweenSequence Append(Tween tween)
    {
        _lastPlace = _length;
        return Join(tween);
    }

    /// <summary>Adds a tween that starts together with the one added last.</summary>
    public TweenSequence Join(Tween tween)
    {
        tween.Start = _lastPlace + tween.Delay;
        _tweens.Insert(_tweens.FindLastIndex(other => other.Start <= tween.Start) + 1, tween);
        _length = Math.Max(_length, tween.Start + tween.Duration);
        return this;
    }

    public TweenSequence Wait(float seconds)
    {
        _length += Math.Max(seconds, 0f);
        _lastPlace = _length;
        return this;
    }

    public TweenSequence Call(Action action) => Append(new TweenCall(action));

    /// <summary>Starts playing; the first values show in the next run of the frame's tweens.</summary>
    public TweenSequence Play()
    {
        if (IsPlaying)
        {
            throw new InvalidOperationException("The tween sequence is playing already.");
        }

        _clock = Runtime.Current.Clock;
        _roundStart = Now + Delay;
        _round = 0;
        _tweens.ForEach(static tween => tween.Forget());
        Runtime.Current.Tweens.Add(this);
        return this;
    }

    /// <summary>Stops where it is, without completing; does nothing when it has ended.</summary>
    public void Kill() => _clock = null;

    /// <summary>Stops it and puts all values back to where this round found them.</summary>
    public void Rewind()
    {
        Kill();
        TakeBackAfter(-1f);
    }

    internal void Advance()
    {
        if (Owner is { IsAlive: false })
        {
            Kill();
        }

        while (IsPlaying)
        {
            var time = (float)(Now - _roundStart);
            if (time < -Clock.Tolerance)
            {
                return;
            }

            var isOver = time >= _length - Clock.Tolerance;
            Show(isOver ? _length : Math.Clamp(Easing.At(time / _length), 0f, 1f) * _length);
            if (!isOver || !IsPlaying)
            {
                return;
            }

            EndRound();
            if (_length <= 0f)
            {
                return;
            }
        }
    }

    private void EndRound()
    {
        _round++;
        _roundStart += _length;
        if (_round == Loops)
        {
            Kill();
            Completed?.Invoke();
            return;
        }

        _tweens.ForEach(static tween => tween.Forget());
    }

    private void Show(float place)
    {
        // Back only where the easing of the whole round swings back.
        TakeBackAfter(place);
        for (var i = 0; i < _tweens.Count && _tweens[i].Start <= place && IsPlaying; i++)
        {
            _tweens[i].Show(place);
        }
    }

    private void TakeBackAfter(float place)
    {
        for (var i = _tweens.Count - 1; i >= 0 && _tweens[i].Start > place; i--)
        {
            _tweens[i].TakeBack();
        }
    }
}
