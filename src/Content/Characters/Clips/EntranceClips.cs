using Skyline.Content.Audio;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>How a hero enters a mission.</summary>
public static class EntranceClips
{
    public static readonly TriggerId Entrance = new("Entrance");

    private const float FallTime = 0.55f;

    /// <summary>
    /// From above onto one knee, and up to beckon whoever is there. He falls from no higher than the picture shows, or it would begin
    /// without his head.
    /// </summary>
    public static KeyframeClip DropIn => new("DropIn", 3f)
    {
        Overlap = 0f,
        Events = [Sounds.Whoosh.At(0.15f), .. JumpClips.LandHard.Events.Select(static e => e with { Time = FallTime })],
        Keys =
        [
            JumpClips.LandHard.Keys[0] with { Hips = new(0f, 1.1f, 0f), Legs = Leg.Free(0.1f, -0.8f, 0.1f) },
            new(FallTime - 0.06f) { Hips = new(0f, 0.3f, 0f), Legs = Leg.Free(0.1f, -0.9f, 0f), IsSharp = true },
            .. JumpClips.LandHard.Keys.Skip(1).Take(3).Select(static key => key with { Time = key.Time + FallTime - 0.08f }),
            PersonalityClips.HeroicIdle.Keys[0] with { Time = 1.85f },
            Beckon(2.1f, reach: 0.9f),
            Beckon(2.3f, reach: 0.6f),
            Beckon(2.45f, reach: 0.85f),
            Beckon(2.65f, reach: 0.6f),
            MeleeClips.Guard.Keys[0] with { Time = 3f },
        ],
    };

    private static PoseKey Beckon(float time, float reach) =>
        new(time) { RightArm = new(0.35f, -0.05f, reach) { Roll = -80f, Grip = 1f - reach, Wrist = (0.9f - reach) * 150f } };
}
