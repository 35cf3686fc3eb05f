using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Missions.Phases;

namespace Skyline.Content.Missions.Stunts;

/// <summary>A swing to which a rope takes him, and after which he falls flat on something soft that throws him up again.</summary>
/// <param name="Ride">What takes him to the start of the swing.</param>
/// <param name="Landing">Where he falls, from the end of the swing.</param>
public sealed record WashingLineStunt(
    int Variant, SpawnPointId Place, Vector3 Start, float Heading, float Depth, float Length, Vector3 Anchor, RopeRide Ride,
    Vector3 Landing)
    : SwingStunt(Variant, Place, Start, Heading, Depth, Length, Anchor)
{
    private const float FallTime = 1.15f;
    private const float BounceTime = 0.6f;

    protected override float Delay => RopeRide.Delay;

    protected override Vector3 SwingStart => Ride.SwingStart;

    protected override float TimeAfterSwing => FallTime + BounceTime;

    protected override IEnumerable<PoseKey> KeysBeforeSwing => Ride.Keys;

    protected override IEnumerable<ClipEvent> EventsAfterSwing =>
        [Sounds.Whoosh.At(SwingEndTime + 0.1f), Sounds.StrandHold.At(SwingEndTime + FallTime)];

    /// <summary>He swims through the air, face down, and sinks in.</summary>
    protected override IEnumerable<PoseKey> KeysAfterSwing
    {
        get
        {
            const int strokes = 5;
            for (var stroke = 1; stroke <= strokes; stroke++)
            {
                var (share, side) = ((float)stroke / strokes, stroke % 2 * 2 - 1);
                yield return new PoseKey(SwingEndTime + share * FallTime)
                {
                    Hips = Vector3.Zero, Pelvis = Vector3.Zero, Heading = 0f,
                    BodyRotation = new(float.Lerp(40f, 92f, share), 0f, side * 10f),
                    Waist = new(-14f, side * 12f, 0f),
                    Look = new(-40f, side * 20f, 0f),
                    LeftArm = new(0.7f, 0.3f * side, 0.6f) { Grip = 0f },
                    RightArm = new(0.7f, -0.3f * side, 0.6f) { Grip = 0f },
                    LeftLeg = Leg.Free(0.3f, -0.8f, 0.3f * side) with { Heel = 40f },
                    RightLeg = Leg.Free(0.3f, -0.8f, -0.3f * side) with { Heel = 40f },
                    Travel = SwingEnd + Landing * new Vector3(share, share * (0.2f + 0.8f * share), share),
                    IsSharp = stroke == strokes,
                };
            }

            var landed = SwingEnd + Landing;
            yield return new PoseKey(SwingEndTime + FallTime + BounceTime * 0.45f)
            {
                BodyRotation = new(90f, 0f, 0f), Waist = new(-34f, 0f, 0f), Look = new(-30f, 0f, 0f),
                Travel = landed + new Vector3(0f, -0.9f, 0.5f),
            };
            yield return JumpClips.Gathered(SwingEndTime + FallTime + BounceTime) with
            {
                Travel = landed + new Vector3(0f, 0.9f, 1f),
                IsSharp = true,
            };
        }
    }
}
