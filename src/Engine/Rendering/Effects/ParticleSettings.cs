using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering.Effects;

/// <summary>How particles are emitted, move and fade. Shared by all effects of a kind.</summary>
public sealed record ParticleSettings
{
    public EffectShape Shape { get; init; } = EffectShape.Dot;

    /// <summary>Particles emitted at once at the start.</summary>
    public int Burst { get; init; }

    /// <summary>Particles emitted per second. No more than 600 of an effect are alive at once.</summary>
    public float Rate { get; init; }

    /// <summary>Seconds of emission; 0 for the burst alone.</summary>
    public float Duration { get; init; }

    /// <summary>Restarts after each duration.</summary>
    public bool IsLooping { get; init; }

    /// <summary>In seconds.</summary>
    public (float Least, float Most) Lifetime { get; init; } = (0.5f, 0.8f);

    /// <summary>Initial speed in metres per second.</summary>
    public (float Least, float Most) Speed { get; init; } = (1f, 3f);

    /// <summary>Initial diameter in metres.</summary>
    public (float Least, float Most) Size { get; init; } = (0.1f, 0.2f);

    /// <summary>Size multiplier over the normalized lifetime.</summary>
    public Curve SizeCurve { get; init; } = Curve.Constant(1f);

    public Gradient Colors { get; init; } = new((0f, Color.White), (0.7f, Color.White), (1f, Color.White.WithAlpha(0f)));

    /// <summary>Half angle of the emission cone around the forward axis; 180 is all directions.</summary>
    public float Spread { get; init; } = 180f;

    /// <summary>Scales the vertical part of the directions: 1 leaves them, 0 flattens them to a disc.</summary>
    public float VerticalSpread { get; init; } = 1f;

    /// <summary>How far from the middle a particle starts at most, in metres, and always in the direction in which it flies.</summary>
    public float Radius { get; init; }

    /// <summary>Downward acceleration in m/s².</summary>
    public float Gravity { get; init; }

    /// <summary>The fraction of the speed that is lost each second.</summary>
    public float Drag { get; init; }

    /// <summary>Maximum rotation speed in degrees per second, in either direction.</summary>
    public float Spin { get; init; }

    /// <summary>Stretches a particle along its velocity by this many seconds of travel; 0 is a billboard.</summary>
    public float Stretch { get; init; }

    /// <summary>0 is alpha blending, 1 is additive blending.</summary>
    public float Glow { get; init; }

    /// <summary>Takes on the light of the hour, as dust and smoke do; sparks and fire shine by themselves.</summary>
    public bool IsLit { get; init; }

    /// <summary>Simulates in local space, so particles move with their object.</summary>
    public bool IsAttached { get; init; }

    /// <summary>Particles lie perpendicular to the object's up axis, like a ring of dust on the ground.</summary>
    public bool IsFlat { get; init; }

    /// <summary>No particle hangs below the height at which it was emitted: the ground would cut it off in a straight line.</summary>
    public bool StaysAboveOrigin { get; init; }

    /// <summary>A constant acceleration of all particles.</summary>
    public Vector3 Wind { get; init; }
}
