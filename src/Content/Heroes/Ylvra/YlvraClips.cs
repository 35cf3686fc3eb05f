using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Heroes.Ylvra;

/// <summary>Ylvra's vanishing act, and her work at the card table.</summary>
public static class YlvraClips
{
    public const string Hide = "hideMesh";
    public const string Show = "showMesh";

    /// <summary>Away, then back.</summary>
    public static readonly TriggerId Teleport = new("YlvraTeleport");

    /// <summary>The fan of the cards, then the loop.</summary>
    public static readonly TriggerId Decode = new("YlvraDecode");

    private static KeyframeClip Vanish => new("YlvraVanish", 0.2f)
    {
        Events = [Puff(0.1f), new(0.14f, Hide)],
        Keys =
        [
            PowerClips.Ready(0f) with { BodyRotation = Vector3.Zero },
            new(0.2f)
            {
                Hips = new(0f, 0.1f, 0f), BodyRotation = new(0f, 260f, 0f), Arms = new(-0.1f, 0.9f, 0.1f) { Grip = 0f },
                Legs = Leg.Free(0f, -0.97f, 0f),
            },
        ],
    };

    private static KeyframeClip Appear => new("YlvraAppear", 0.26f)
    {
        Events = [Puff(0.01f), new(0.03f, Show)],
        Keys =
        [
            ThreadAirClips.Crouched(0f),
            PowerClips.Ready(0.12f) with { Waist = new(-12f, 0f, 0f), Arms = new(0.85f, 0.45f, 0f) { Grip = 0f } },
            PowerClips.Ready(0.26f),
        ],
    };

    private static KeyframeClip FanCards => new("YlvraFanCards", 0.7f)
    {
        Events = [YlvraEffects.StageTrick.At(0.25f)],
        Keys =
        [
            new(0f),
            new(0.25f) { Waist = new(8f, 0f, 0f), Arms = new(-0.3f, -0.1f, 0.55f) { Grip = 0.8f } },
            new(0.45f) { Waist = new(-8f, 0f, 0f), Arms = new(0.75f, 0.2f, 0.55f) { Grip = 0f } },
            Reading(0.7f),
        ],
    };

    private static KeyframeClip ReadCards => new("YlvraReadCards", 1.8f)
    {
        Loops = true,
        Overlap = 0.07f,
        Keys = [Reading(0f), Reading(0.9f).Mirrored()],
    };

    public static AnimationSet AddTo(AnimationSet set, ClipLibrary clips) => set
        .On(Teleport, new AnimatorAction(clips[Vanish]) { FadeIn = 0.05f }, new AnimatorAction(clips[Appear]) { FadeIn = 0f })
        .On(Decode, clips[FanCards], clips[ReadCards]);

    private static ClipEvent Puff(float time) => new(time, nameof(UnitAnimator.ShowEffect), YlvraEffects.Puff);

    private static PoseKey Reading(float time) => new(time)
    {
        Hips = new(0.03f, -0.03f, 0f), Waist = new(6f, 12f, 0f), Look = new(8f, 14f, 0f),
        RightArm = new(0.3f, 0.15f, 0.85f) { Grip = 0.1f, Wrist = -40f }, LeftArm = new(-0.05f, -0.35f, 0.55f) { Grip = 0.3f, Roll = 80f },
    };
}
