using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;

namespace Skyline.Utilities.Coroutines;

/// <summary>
/// A reusable delayed call. Unlike a coroutine it restarts without allocating, and it is independent of its caller's lifetime.
/// </summary>
public sealed class DelayedCall(Action act)
{
    private long _startFrame;
    private double _dueTime;
    private bool _isRealTime;
    private bool _isListed;

    public bool IsWaiting { get; private set; }

    /// <summary>Replaces a call that still waits. The earliest it can come is the next frame.</summary>
    public void Start(float seconds, bool useRealTime = false)
    {
        var clock = Runtime.Current.Clock;
        _isRealTime = useRealTime;
        _startFrame = clock.Frame;
        _dueTime = Time(clock) + seconds;
        IsWaiting = true;
        if (!_isListed)
        {
            _isListed = true;
            CoroutineRunnerRoot.Instance.Keep(this);
        }
    }

    public void Stop() => IsWaiting = false;

    internal void CallIfDue(Clock clock)
    {
        if (IsWaiting && clock.Frame > _startFrame && Time(clock) + Clock.Tolerance >= _dueTime)
        {
            IsWaiting = false;
            act();
        }
    }

    /// <summary>False as long as it waits.</summary>
    internal bool LeaveList()
    {
        _isListed = IsWaiting;
        return !_isListed;
    }

    private double Time(Clock clock) => _isRealTime ? clock.RealTime : clock.GameTime;
}
