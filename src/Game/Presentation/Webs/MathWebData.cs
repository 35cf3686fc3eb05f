/*
 * Holds the settings of one strand phase. MathWeb keeps a reference to them and reads them as it
 * draws, so a changed value also reaches strands that are already out.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Effects;

namespace Skyline.Presentation.Webs;

/// <inheritdoc cref="IMathWebData"/>
public sealed class MathWebData : IMathWebData
{
    public EffectSelector? AttachConeEffect { get; init; }

    public Curve SpawnFadeFactor { get; set; } = new();

    public Vector2 SpawnDuration { get; set; }

    public Vector2 SpawnDistance { get; set; }

    public float Thickness { get; init; } = 1f;

    public float Gravity { get; set; }

    public Vector2 WaveAmplitude { get; set; }

    public Curve WaveVerticalAmplitudeFadeFactor { get; set; } = new();

    public Curve WaveHorizontalAmplitudeFadeFactor { get; set; } = new();

    public Curve WaveFrequencyFadeFactor { get; set; } = new();

    public float WaveFrequency { get; set; }

    public int PointsDensity { get; set; }

    /// <summary>
    /// Null without a selector, in which case CompleteSpawn shows no effect but still raises its
    /// event.
    /// </summary>
    public string? ConnectWebEffect => AttachConeEffect?.Tag;
}
