using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Ui;

/// <summary>Moves the camera through a list of viewpoints, cutting or flying, takes a screenshot at each, then exits.</summary>
internal sealed class CameraTour
{
    /// <summary>Shadows and levels of detail settle within these.</summary>
    private const int FramesAtStop = 4;

    /// <summary>A game fades in once its loading screen has gone.</summary>
    private const int FramesToBegin = 60;

    private readonly Runtime _runtime;
    private readonly IScreenshotTaker _window;
    private readonly IReadOnlyList<(Viewpoint View, string? File)> _stops;
    private readonly float _speed;
    private int _framesSeen;
    private int _stop;
    private int _frames;
    private float _flown;

    private CameraTour(Runtime runtime, IScreenshotTaker window, IReadOnlyList<(Viewpoint View, string? File)> stops, float speed)
    {
        _runtime = runtime;
        _window = window;
        _stops = stops;
        _speed = speed;
        runtime.On(FramePhase.Cameras, Move);
    }

    /// <summary>Starts a tour; at speed 0 it cuts from stop to stop.</summary>
    public static void Begin(Runtime runtime, IScreenshotTaker window, IReadOnlyList<(Viewpoint View, string? File)> stops, float speed) =>
        _ = new CameraTour(runtime, window, stops, speed);

    private void Move()
    {
        if (_stop == _stops.Count)
        {
            _runtime.Quit();
            return;
        }

        _framesSeen = _stop == 0 && _runtime.Ui.HidesWorld ? 0 : _framesSeen + 1;
        if (_framesSeen < FramesToBegin)
        {
            return;
        }

        var (view, file) = _stops[_stop];
        if (_speed > 0f && _stop > 0 && _frames == 0)
        {
            var last = _stops[_stop - 1].View;
            var distance = Vector3.Distance(last.Position, view.Position);
            _flown += _speed * _runtime.Clock.FrameTime;
            if (_flown < distance)
            {
                Viewpoint.Between(last, view, _flown / distance).Show(_runtime.Cameras.Output);
                return;
            }
        }

        view.Show(_runtime.Cameras.Output);
        if (file is not null)
        {
            HideWindows();
        }

        if (++_frames < FramesAtStop && (_speed == 0f || _stop == 0 || file is not null))
        {
            return;
        }

        if (file is not null)
        {
            _window.Take(file);
        }

        _stop++;
        _frames = 0;
        _flown = 0f;
    }

    /// <summary>The HUD, and the bars and the title of a new game's opening.</summary>
    private void HideWindows()
    {
        foreach (var canvas in _runtime.Scenes.FindAll<Canvas>())
        {
            canvas.Object.IsActive &= canvas.IsInWorld;
        }
    }
}
