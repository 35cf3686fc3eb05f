using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Webs;

namespace Skyline.Content.Heroes.Ylvra;

/// <summary>Ylvra's ribbon, her vanishing act, and her work at the card table.</summary>
public static class YlvraClips
{
    public const string Hide = "hideMesh";
    public const string Show = "showMesh";

    /// <summary>Lashes out, and draws the victim closer.</summary>
    public static readonly TriggerId Ribbon = new("YlvraRibbon");

    /// <summary>Away, then back.</summary>
    public static readonly TriggerId Teleport = new("YlvraTeleport");

    /// <summary>The fan of the cards, then the loop.</summary>
    public static readonly TriggerId Decode = new("YlvraDecode");

    private static KeyframeClip Lash => new("YlvraLash", 0.56f)
    {
        Events =
        [
            YlvraEffects.SilkSnap.At(0.08f),
            new(0.12f, nameof(UnitAnimator.WebShoot), new WebSpawnConfig
            {
                From = HumanBone.RightHand, To = new Vector3(0f, 1.15f, 3.8f), IsRelative = true,
                StopLayers = CombatLayers.Obstacles, Lifetime = 0.2f,
            }),
            new(0.16f, AnimatorEventsConfig.CHECK_FOR_HIT), ThreadSounds.ThreadTug.At(0.24f),
        ],
        InterruptibleFrom = 0.4f,
        Keys =
        [
            PowerClips.Ready(0f),
            new(0.07f)
            {
                Hips = new(-0.05f, -0.08f, -0.08f), Pelvis = new(0f, 40f, 0f), Waist = new(-10f, 34f, -8f),
                RightArm = new(0.5f, 0.6f, -0.5f) { Grip = 1f }, LeftArm = new(0.2f, -0.1f, 0.7f) { Grip = 0f },
            },
            new(0.16f)
            {
                IsSharp = true, Hips = new(0f, -0.18f, 0.2f), Pelvis = new(8f, -24f, 0f), Waist = new(14f, -26f, 6f),
                RightArm = new(-0.05f, 0.1f, 0.98f) { Grip = 1f }, LeftArm = new(0.7f, 0.1f, -0.5f) { Grip = 0f },
                LeftLeg = Leg.Planted(0.08f, 0.2f), RightLeg = Leg.Planted(0.08f, -0.5f) with { Heel = 40f },
            },
            new(0.32f)
            {
                IsSharp = true, Hips = new(0.02f, -0.2f, -0.18f), Pelvis = new(-4f, 46f, 0f), Waist = new(-12f, 36f, 0f),
                RightArm = new(0.5f, -0.15f, -0.6f) { Elbow = new(0.6f, 0.2f, -1f), Grip = 1f },
                LeftArm = new(-0.1f, 0.2f, 0.6f) { Grip = 0f },
                LeftLeg = Leg.Planted(0.06f, 0.3f) with { Heel = -8f }, RightLeg = Leg.Planted(0.1f, -0.34f) with { Turn = 45f },
            },
            PowerClips.Ready(0.56f),
        ],
    };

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
        .On(Ribbon, new AnimatorAction(clips[Lash]) { FadeIn = 0.06f })
        .On(Teleport, new AnimatorAction(clips[Vanish]) { FadeIn = 0.05f }, new AnimatorAction(clips[Appear]) { FadeIn = 0f })
        .On(Decode, clips[FanCards], clips[ReadCards]);

    private static ClipEvent Puff(float time) => new(time, nameof(UnitAnimator.ShowEffect), YlvraEffects.Puff);

    private static PoseKey Reading(float time) => new(time)
    {
        Hips = new(0.03f, -0.03f, 0f), Waist = new(6f, 12f, 0f), Look = new(8f, 14f, 0f),
        RightArm = new(0.3f, 0.15f, 0.85f) { Grip = 0.1f, Wrist = -40f }, LeftArm = new(-0.05f, -0.35f, 0.55f) { Grip = 0.3f, Roll = 80f },
    };
}
