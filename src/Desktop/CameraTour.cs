using System.Numerics;
using Skyline.Engine.Diagnostics;
using Skyline.Engine.Running;
using Skyline.Engine.Scenarios;

/// <summary>Takes the camera from place to place, at once or in flight, with a picture at each; then the game ends.</summary>
internal sealed class CameraTour
{
    /// <summary>Shadows and levels of detail settle within these.</summary>
    private const int FramesAtStop = 4;

    private readonly Runtime _runtime;
    private readonly IPictureTaker _window;
    private readonly IReadOnlyList<(Viewpoint View, string? File)> _stops;
    private readonly float _speed;
    private readonly List<double> _frameTimes = [];
    private double _lastFrame;
    private int _stop;
    private int _frames;
    private float _flown;

    private CameraTour(Runtime runtime, IPictureTaker window, IReadOnlyList<(Viewpoint View, string? File)> stops, float speed)
    {
        (_runtime, _window, _stops, _speed) = (runtime, window, stops, speed);
        runtime.On(FramePhase.Cameras, Move);
    }

    /// <summary>Begins a tour; without a speed it leaps from stop to stop.</summary>
    public static void Begin(Runtime runtime, IPictureTaker window, IReadOnlyList<(Viewpoint View, string? File)> stops, float speed) =>
        _ = new CameraTour(runtime, window, stops, speed);

    private void TellFrameTimes()
    {
        _frameTimes.Sort();
        Log.Info($"{_frameTimes.Count} frames: half took up to {Share(0.5):F1} ms, 99 of 100 up to {Share(0.99):F1} ms, the longest {_frameTimes[^1]:F1} ms");

        double Share(double share) => _frameTimes[(int)(_frameTimes.Count * share)];
    }

    private void Move()
    {
        if (_stop == _stops.Count)
        {
            if (_speed > 0f && !_runtime.IsQuitAsked)
            {
                TellFrameTimes();
            }

            _runtime.Quit();
            return;
        }

        var now = _runtime.Clock.RealTime;
        if (_stop > 0)
        {
            _frameTimes.Add((now - _lastFrame) * 1000d);
        }

        _lastFrame = now;

        var (view, file) = _stops[_stop];
        if (_speed > 0f && _stop > 0 && _frames == 0)
        {
            var last = _stops[_stop - 1].View;
            var way = Vector3.Distance(last.Position, view.Position);
            _flown += _speed * _runtime.Clock.FrameTime;
            if (_flown < way)
            {
                Viewpoint.Between(last, view, _flown / way).Show(_runtime.Cameras.Output);
                return;
            }
        }

        view.Show(_runtime.Cameras.Output);
        if (++_frames < FramesAtStop && (_speed == 0f || _stop == 0 || file is not null))
        {
            return;
        }

        if (file is not null)
        {
            _window.Take(file);
        }

        (_stop, _frames, _flown) = (_stop + 1, 0, 0f);
    }
}
