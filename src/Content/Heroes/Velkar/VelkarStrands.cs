using System.Numerics;
using Skyline.Engine.Numerics;
using Skyline.Presentation.Webs;

namespace Skyline.Content.Heroes.Velkar;

/// <summary>Velkar's thread: it whips out in waves, pulls straight, and curls up when it is let go.</summary>
public static class VelkarStrands
{
    public static MathWebData Thrown { get; } = new()
    {
        SpawnDuration = new Vector2(0.10f, 0.22f),
        SpawnDistance = new Vector2(5f, 60f),
        SpawnFadeFactor = Curve.Linear((0f, 1f), (0.7f, 0.5f), (1f, 0f)),
        WaveAmplitude = new Vector2(0.5f, 0.9f),
        WaveVerticalAmplitudeFadeFactor = Curve.Linear((0f, 0f), (0.5f, 1f), (1f, 0f)),
        WaveHorizontalAmplitudeFadeFactor = Curve.Linear((0f, 0f), (0.5f, 0.6f), (1f, 0f)),
        WaveFrequencyFadeFactor = Curve.Constant(1f),
        WaveFrequency = 6f,
        PointsDensity = 3,
    };

    public static MathWebData LetGo { get; } = new()
    {
        SpawnDuration = new Vector2(0.4f, 0.6f),
        SpawnDistance = new Vector2(5f, 60f),
        SpawnFadeFactor = Curve.Linear((0f, 0f), (1f, 1f)),
        WaveAmplitude = new Vector2(0.8f, 1.6f),
        WaveVerticalAmplitudeFadeFactor = Curve.Linear((0f, 0f), (1f, 1f)),
        WaveHorizontalAmplitudeFadeFactor = Curve.Linear((0f, 0f), (1f, 0.8f)),
        WaveFrequencyFadeFactor = Curve.Constant(1f),
        WaveFrequency = 3f,
        Gravity = 3f,
        PointsDensity = 3,
    };
}
