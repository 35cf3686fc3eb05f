using System.Numerics;

namespace Skyline.Engine.Animation.Authoring;

/// <summary>
/// A keyframe. Controls left null are interpolated between the keys that set them. Rotations are degrees: pitch (forward), yaw (right),
/// roll (left).
/// </summary>
public sealed record PoseKey(float Time)
{
    /// <summary>Metres from where the hips are when the body stands: right, up, ahead.</summary>
    public Vector3? Hips { get; init; }

    /// <summary>Rotates the whole body about the hips: lying, flying, flipping.</summary>
    public Vector3? BodyRotation { get; init; }

    public Vector3? Pelvis { get; init; }

    /// <summary>Bends the back against the pelvis.</summary>
    public Vector3? Waist { get; init; }

    /// <summary>Where the head faces, whatever the chest does.</summary>
    public Vector3? Look { get; init; }

    public Arm? LeftArm { get; init; }

    public Arm? RightArm { get; init; }

    public Leg? LeftLeg { get; init; }

    public Leg? RightLeg { get; init; }

    /// <summary>Both arms alike.</summary>
    public Arm Arms
    {
        init
        {
            LeftArm = value;
            RightArm = value;
        }
    }

    /// <summary>Both legs alike.</summary>
    public Leg Legs
    {
        init
        {
            LeftLeg = value;
            RightLeg = value;
        }
    }

    /// <summary>Root motion since the clip's start, in metres: right, up, ahead.</summary>
    public Vector3? Travel { get; init; }

    /// <summary>Root yaw since the clip's start, in degrees.</summary>
    public float? Heading { get; init; }

    /// <summary>Reached at full speed without easing in, like a hit.</summary>
    public bool IsSharp { get; init; }

    /// <summary>The same key with left and right swapped.</summary>
    public PoseKey Mirrored() => this with
    {
        Hips = Flip(Hips),
        Travel = Flip(Travel),
        Heading = -Heading,
        BodyRotation = FlipTurn(BodyRotation),
        Pelvis = FlipTurn(Pelvis),
        Waist = FlipTurn(Waist),
        Look = FlipTurn(Look),
        LeftArm = RightArm,
        RightArm = LeftArm,
        LeftLeg = RightLeg,
        RightLeg = LeftLeg,
    };

    private static Vector3? Flip(Vector3? position) => position is { } p ? p with { X = -p.X } : null;

    private static Vector3? FlipTurn(Vector3? angles) => angles is { } t ? new Vector3(t.X, -t.Y, -t.Z) : null;
}
