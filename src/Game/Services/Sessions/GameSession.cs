using Skyline.Engine.Core.Time;

namespace Skyline.Services.Sessions;

/// <summary>Measures one stretch of playing in real time.</summary>
public sealed class GameSession(Clock clock)
{
    private double _startRealTime;
    private double _stopRealTime;
    private bool _isStarted;

    /// <summary>Milliseconds; 0 for a session that was never started.</summary>
    public long Duration => (long)(Math.Max((_isStarted ? clock.RealTime : _stopRealTime) - _startRealTime, 0d) * 1000d);

    /// <summary>Starts to measure, from now also when it was running.</summary>
    public void Start()
    {
        _startRealTime = clock.RealTime;
        _isStarted = true;
    }

    public void Stop()
    {
        if (_isStarted)
        {
            _stopRealTime = clock.RealTime;
            _isStarted = false;
        }
    }

    public void Reset() => _startRealTime = _stopRealTime = 0d;
}
