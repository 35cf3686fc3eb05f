using System.Numerics;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Drawing.Effects;

/// <summary>How particles are born, move and fade. Shared by all effects of a kind.</summary>
public sealed record ParticlePlan
{
    public EffectShape Shape { get; init; } = EffectShape.Dot;

    /// <summary>Particles thrown out at once at the start.</summary>
    public int Burst { get; init; }

    /// <summary>Particles a second while the effect runs.</summary>
    public float Rate { get; init; }

    /// <summary>Seconds in which particles are born; 0 for the burst alone.</summary>
    public float Duration { get; init; }

    /// <summary>Begins anew after each duration.</summary>
    public bool IsLooping { get; init; }

    /// <summary>Seconds that a particle lives, from shortest to longest.</summary>
    public (float Least, float Most) Lifetime { get; init; } = (0.5f, 0.8f);

    /// <summary>Metres a second at birth.</summary>
    public (float Least, float Most) Speed { get; init; } = (1f, 3f);

    /// <summary>Metres across at birth.</summary>
    public (float Least, float Most) Size { get; init; } = (0.1f, 0.2f);

    /// <summary>The share of the size over a life, 0 to 1.</summary>
    public Curve SizeCurve { get; init; } = Curve.Constant(1f);

    public Gradient Colors { get; init; } = new((0f, Color.White), (0.7f, Color.White), (1f, Color.White.WithAlpha(0f)));

    /// <summary>Half the angle of the cone around the object's forward axis in which particles fly; 180 is every way.</summary>
    public float Spread { get; init; } = 180f;

    /// <summary>Presses the ways flat: 1 is every height, 0 only across the object's up axis.</summary>
    public float Height { get; init; } = 1f;

    /// <summary>Particles are born within this many metres of the object.</summary>
    public float Radius { get; init; }

    /// <summary>Metres a second gained downwards each second.</summary>
    public float Gravity { get; init; }

    /// <summary>The share of the speed that is lost each second.</summary>
    public float Drag { get; init; }

    /// <summary>Degrees a second that particles turn, either way.</summary>
    public float Spin { get; init; }

    /// <summary>Seconds of flight that a particle is drawn long, pointed along its way; 0 faces the camera.</summary>
    public float Stretch { get; init; }

    /// <summary>0 covers what is behind, 1 only adds light to it.</summary>
    public float Glow { get; init; }

    /// <summary>Particles keep to their object when it moves.</summary>
    public bool IsAttached { get; init; }

    /// <summary>Lies flat across the object's up axis, like a ring of dust on the ground.</summary>
    public bool IsFlat { get; init; }

    /// <summary>A push that acts on all particles alike, such as wind.</summary>
    public Vector3 Wind { get; init; }
}
