namespace Skyline.Services.Reporting.FrameRates;

/// <inheritdoc cref="IPerformanceTracker"/>
public sealed class PerformanceTracker : IPerformanceTracker
{
    private const int TargetFps = 30;

    private bool _isTrackingStarted;
    private Totals _all;
    private Totals _inBattle;
    private Totals _freePlay;
    private Totals _cinematic;

    public void TrackFrameFPS(int currentFPS) => Count(ref _all, currentFPS);

    public void TrackFrameFreePlayFPS(int currentFPS) => Count(ref _freePlay, currentFPS);

    public void TrackFrameCinematicFPS(int currentFPS) => Count(ref _cinematic, currentFPS);

    public void TrackFrameInBattleFPS(int currentFPS) => Count(ref _inBattle, currentFPS);

    public void Start()
    {
        _all = _inBattle = _freePlay = _cinematic = default;
        _isTrackingStarted = true;
    }

    public PerformanceTrackingData GetPerformanceTrackingData() => _all.Frames == 0 ? new() : new()
    {
        AverageFps = _all.Fps,
        SlowFrameRatio = _all.SlowShare,
        InBattleFps = _inBattle.Fps,
        InBattleSfr = _inBattle.SlowShare,
        FreePlayFps = _freePlay.Fps,
        FreePlaySfr = _freePlay.SlowShare,
        CinematicFps = _cinematic.Fps,
        CinematicSfr = _cinematic.SlowShare,
        InBattlePercent = 100f * _inBattle.Frames / _all.Frames,
        FreePlayPercent = 100f * _freePlay.Frames / _all.Frames,
        CinematicPercent = 100f * _cinematic.Frames / _all.Frames,
    };

    public PerformanceTrackingData Stop()
    {
        _isTrackingStarted = false;
        return GetPerformanceTrackingData();
    }

    private void Count(ref Totals totals, int fps)
    {
        if (_isTrackingStarted)
        {
            totals = new Totals(totals.Frames + 1, totals.SlowFrames + (fps < TargetFps ? 1 : 0), totals.Sum + fps);
        }
    }

    private readonly record struct Totals(int Frames, int SlowFrames, long Sum)
    {
        public int Fps => Frames == 0 ? 0 : (int)(Sum / Frames);

        public float SlowShare => Frames == 0 ? 0f : (float)SlowFrames / Frames;
    }
}
