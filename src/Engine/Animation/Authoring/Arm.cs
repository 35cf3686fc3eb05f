using System.Numerics;

namespace Skyline.Engine.Animation.Authoring;

/// <summary>
/// Where a hand is, seen from its shoulder in arm lengths: out from the body, up, ahead. (0, -1, 0) hangs straight down,
/// (0, 0, 1) is a straight punch; shorter ways bend the elbow.
/// </summary>
public readonly record struct Arm(float Out, float Up, float Ahead)
{
    /// <summary>Distance from shoulder to hand as a fraction of the arm's length.</summary>
    public float Reach { get; init; } = new Vector3(Out, Up, Ahead).Length();

    /// <summary>The elbow's pole vector: out, up, ahead.</summary>
    public Vector3 Elbow { get; init; } = new(0.35f, -1f, -0.7f);

    /// <summary>Degrees by which the palm turns down from facing inward.</summary>
    public float Roll { get; init; }

    /// <summary>Degrees by which the hand bends toward its palm.</summary>
    public float Wrist { get; init; }

    /// <summary>0 is a spread hand, 0.35 a relaxed one, 1 a fist.</summary>
    public float Grip { get; init; } = 0.35f;

    /// <summary>How far the shoulder is pulled up.</summary>
    public float Shrug { get; init; }
}
