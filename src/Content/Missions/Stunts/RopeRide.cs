using System.Numerics;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Missions.Stunts;

/// <summary>A slide down a sagging rope before a scripted swing; its measures are metres from where the hero leaps off.</summary>
/// <param name="Length">How far ahead of its start the rope is lowest. There he lets go.</param>
/// <param name="Drop">From the rope's start down to that point.</param>
public sealed record RopeRide(float Length, float Drop)
{
    /// <summary>By how many seconds the swing comes later.</summary>
    public const float Delay = LetGo - 0.2f;

    private const float Caught = 0.8f;
    private const float LetGo = 3.3f;

    /// <summary>From the feet of a hero who hangs by both hands.</summary>
    private const float Reach = 2.15f;

    public static Vector3 Top => new(0f, 3.3f, 1.5f);

    public Vector3 Bottom => Top + new Vector3(0f, -Drop, Length);

    /// <summary>Where the swing counts its way from.</summary>
    public Vector3 SwingStart => Bottom + new Vector3(0f, -Reach - 1.3f, 3.6f);

    /// <summary>He kicks his legs all the way down.</summary>
    internal IEnumerable<PoseKey> Keys => Enumerable.Range(0, 6).Select(step =>
    {
        var (time, kick) = (step / 5f, step % 2 * 2 - 1);
        return new PoseKey(float.Lerp(Caught, LetGo, time))
        {
            BodyRotation = new(-18f + time * 30f, kick * 14f, kick * 5f),
            Pelvis = Vector3.Zero,
            Waist = new(8f, 0f, 0f),
            Look = new(-8f, 0f, 0f),
            Arms = new(0.06f, 0.97f, 0.1f) { Grip = 1f, Shrug = 1f },
            LeftLeg = Leg.Free(0.12f, -0.7f, 0.4f * kick) with { Heel = 50f },
            RightLeg = Leg.Free(0.12f, -0.7f, -0.4f * kick) with { Heel = 50f },
            Travel = PointAt(MathF.Pow(time, 1.5f)) - Vector3.UnitY * Reach,
        };
    });

    /// <summary>The rope at a share of the ride.</summary>
    public Vector3 PointAt(float fraction) => Top + new Vector3(0f, Drop * ((1f - fraction) * (1f - fraction) - 1f), Length * fraction);
}
