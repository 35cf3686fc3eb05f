using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Randomness;

namespace Skyline.Presentation.Effects;

/// <summary>A flickering arc between two objects, drawn as a line of jittered points.</summary>
public sealed class ElectricLine : Component
{
    private Vector3[] _points = [];
    private float _timer = float.PositiveInfinity;

    public required Line Line { get; init; }

    public required SceneObject StartPoint { get; init; }

    public required SceneObject EndPoint { get; init; }

    /// <summary>At least 2.</summary>
    public required int PointCount { get; init; }

    /// <summary>Metres by which each point may stray from the one before.</summary>
    public float RandomValue { get; init; }

    /// <summary>Seconds between two shapes.</summary>
    public float TimerTimeout { get; init; } = 0.05f;

    /// <summary>Texture repeats a second.</summary>
    public float ScrollSpeed { get; init; } = 0.5f;

    protected override void OnStarted() => _points = new Vector3[PointCount];

    protected override void OnFrame()
    {
        _points[0] = StartPoint.Position;
        _points[^1] = EndPoint.Position;
        Line.TextureOffset = (float)Runtime.Clock.GameTime * ScrollSpeed;
        _timer += Runtime.Clock.FrameTime;
        if (_timer > TimerTimeout)
        {
            _timer = 0f;
            var (point, step) = (_points[0], (_points[^1] - _points[0]) / PointCount);
            for (var i = 1; i < PointCount - 1; i++)
            {
                _points[i] = point += new Vector3(Jitter(), Jitter(), Jitter());
                point += step;
            }
        }

        Line.Set(_points);
    }

    private float Jitter() => RandomServiceProvider.GetDefault().Range(-RandomValue, RandomValue);
}
