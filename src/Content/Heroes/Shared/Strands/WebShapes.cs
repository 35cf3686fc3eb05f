using System.Numerics;
using Skyline.Content.Effects;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Webs;

namespace Skyline.Content.Heroes.Shared.Strands;

/// <summary>Shape animations of web lines.</summary>
public static class WebShapes
{
    /// <summary>Whips out of the reel and snaps tight.</summary>
    public static MathWebData Thrown { get; } = new()
    {
        SpawnDuration = new Vector2(0.09f, 0.24f),
        SpawnDistance = new Vector2(5f, 60f),
        SpawnFadeFactor = Curve.Linear((0f, 1f), (0.75f, 0.7f), (1f, 0f)),
        WaveAmplitude = new Vector2(0.35f, 0.6f),
        WaveVerticalAmplitudeFadeFactor = Curve.Smooth((0f, 0f), (0.6f, 1f), (1f, 0.2f)),
        WaveHorizontalAmplitudeFadeFactor = Curve.Smooth((0f, 0f), (0.7f, 0.7f), (1f, 0.1f)),
        WaveFrequencyFadeFactor = Curve.Constant(1f),
        WaveFrequency = 2.2f,
        PointsDensity = 4,
        AttachConeEffect = new EffectSelector(EffectTags.WebEnd),
    };

    /// <summary>Goes slack and curls; the sag applies at once, so it is small.</summary>
    public static MathWebData Released { get; } = new()
    {
        SpawnDuration = new Vector2(0.45f, 0.65f),
        SpawnDistance = new Vector2(5f, 60f),
        SpawnFadeFactor = Curve.Smooth((0f, 0f), (0.35f, 0.7f), (1f, 1f)),
        WaveAmplitude = new Vector2(0.7f, 1.1f),
        WaveVerticalAmplitudeFadeFactor = Curve.Smooth((0f, 1f), (0.6f, 0.6f), (1f, 0f)),
        WaveHorizontalAmplitudeFadeFactor = Curve.Smooth((0f, 0.8f), (0.6f, 0.5f), (1f, 0f)),
        WaveFrequencyFadeFactor = Curve.Linear((0f, 0.8f), (1f, 1.3f)),
        WaveFrequency = 3.4f,
        Gravity = -0.3f,
        PointsDensity = 4,
    };
}
