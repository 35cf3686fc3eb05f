using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Presentation.Webs;

/// <summary>How a web strand looks and moves in one phase. Curves run from its start to its end, or over the phase.</summary>
public interface IMathWebData
{
    Curve SpawnFadeFactor { get; set; }

    /// <summary>The shortest and the longest.</summary>
    Vector2 SpawnDuration { get; set; }

    Vector2 SpawnDistance { get; set; }

    Vector2 WaveAmplitude { get; set; }

    Curve WaveVerticalAmplitudeFadeFactor { get; set; }

    Curve WaveHorizontalAmplitudeFadeFactor { get; set; }

    Curve WaveFrequencyFadeFactor { get; set; }

    float WaveFrequency { get; set; }

    /// <summary>How fast a loose end sinks; below 0 it drops.</summary>
    float Gravity { get; set; }

    /// <summary>Points on every two metres.</summary>
    int PointsDensity { get; set; }

    string? ConnectWebEffect { get; }

    float Thickness { get; }
}
