using System.Numerics;

namespace Skyline.Engine.Animation.Authoring;

/// <summary>Where a foot is: on the ground, or hanging from the hip.</summary>
public readonly record struct Leg
{
    private static readonly Vector3 Straight = new(0.05f, -0.98f, 0f);

    private Leg(Vector3 step, Vector3 hang, float freedom)
    {
        Step = step;
        Hang = hang;
        Reach = hang.Length();
        Freedom = freedom;
    }

    /// <summary>The ball of the foot against its resting place: metres out, up, ahead.</summary>
    public Vector3 Step { get; init; }

    /// <summary>The ankle seen from the hip joint, in leg lengths: out, up, ahead.</summary>
    public Vector3 Hang { get; init; }

    /// <summary>Distance from hip to ankle as a fraction of the leg's length.</summary>
    public float Reach { get; init; }

    /// <summary>0 for a planted foot, 1 for a free one.</summary>
    public float Freedom { get; init; }

    /// <summary>Degrees by which the heel is lifted over the ball of the foot; below 0 the toes are lifted over the heel.</summary>
    public float Heel { get; init; }

    /// <summary>Degrees by which the foot turns out.</summary>
    public float Turn { get; init; } = 8f;

    /// <summary>How far the knee points out instead of ahead.</summary>
    public float Knee { get; init; } = 0.12f;

    /// <summary>A foot planted in clip space.</summary>
    public static Leg Planted(float outward, float ahead, float up = 0f) => new(new Vector3(outward, up, ahead), Straight, 0f);

    /// <summary>A foot positioned relative to the hips.</summary>
    public static Leg Free(float outward, float up, float ahead) => new(default, new Vector3(outward, up, ahead), 1f) { Heel = 35f };
}
