using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Missions.Chases;

/// <summary>Stopping a car on two strands.</summary>
public static class StopCarClips
{
    public const string LeftStrandEvent = "leftStrandToCar";
    public const string RightStrandEvent = "rightStrandToCar";

    /// <summary>The jump off the roof, the skid behind the car, the last pull, then the fall.</summary>
    public static readonly TriggerId Trigger = new("StopCar");

    private static KeyframeClip Backflip => new("StopCarBackflip", 1f)
    {
        HoldsLastPose = true,
        Events =
        [
            Sounds.Whoosh.At(0.08f), new(0.62f, LeftStrandEvent), Sounds.StrandShot.At(0.62f), new(0.72f, RightStrandEvent),
            Sounds.StrandShot.At(0.72f),
        ],
        Keys =
        [
            ThreadAirClips.Crouched(0f),
            new(0.14f)
            {
                Hips = new(0f, 0.05f, 0f), BodyRotation = new(-35f, 0f, 0f), Waist = new(-22f, 0f, 0f), Look = new(-30f, 0f, 0f),
                Arms = new(0.35f, 0.9f, 0.1f), Legs = Leg.Free(0.05f, -0.96f, -0.1f),
            },
            ThreadAirClips.Ball(0.32f) with { BodyRotation = new(-150f, 0f, 0f) },
            ThreadAirClips.Ball(0.48f) with { BodyRotation = new(-280f, 0f, 0f) },
            new(0.66f)
            {
                BodyRotation = new(-345f, 0f, 0f), Waist = new(10f, 0f, 0f), Look = new(10f, 0f, 0f),
                Arms = new(0.2f, 0f, 0.96f) { Grip = 0f }, Legs = Leg.Free(0.2f, -0.7f, 0.2f),
            },
            Braced(1f, lean: 0.3f) with { BodyRotation = new(-360f, 0f, 0f) },
        ],
    };

    private static KeyframeClip Skid => new("StopCarSkid", 0.6f)
    {
        Loops = true,
        Keys = [Braced(0f, lean: 0.8f), Braced(0.15f, lean: 1f, twist: 9f), Braced(0.3f, lean: 0.85f), Braced(0.45f, 1f, twist: -9f)],
    };

    private static KeyframeClip LastPull => new("StopCarLastPull", 1.5f)
    {
        Events = [ThreadSounds.ThreadTug.At(0.05f), new(1.4f, ClipEvents.TurnPlayerCamera)],
        Keys =
        [
            Braced(0f, lean: 1f),
            Braced(0.12f, lean: 1.3f) with { IsSharp = true, Arms = new(0.35f, -0.45f, 0.1f) { Grip = 1f } },
            Braced(0.7f, lean: 1.15f) with { Arms = new(0.35f, -0.45f, 0.15f) { Grip = 1f } },
            PowerClips.Ready(1.1f),
            PowerClips.Ready(1.5f),
        ],
    };

    private static KeyframeClip Stumble => new("StopCarStumble", 1.1f)
    {
        ClampsToGround = true,
        Events = [Sounds.Whoosh.At(0f), new(1f, ClipEvents.TurnPlayerCamera)],
        Keys =
        [
            Braced(0f, lean: 1f),
            Braced(0.16f, lean: 1f) with
            {
                IsSharp = true, Hips = new(0f, -0.78f, -0.4f), Waist = new(-16f, 0f, 0f), Arms = new(0.7f, 0.6f, 0f) { Grip = 0f },
            },
            Braced(0.5f, lean: 1f) with { Hips = new(0f, -0.78f, -0.4f), Waist = new(34f, 0f, 0f), Arms = new(0.4f, -0.8f, -0.3f) },
            ThreadAirClips.Crouched(0.8f),
            PowerClips.Ready(1.1f),
        ],
    };

    public static AnimationSet AddStopCar(this AnimationSet set, ClipLibrary clips) =>
        set.On(Trigger, clips[Backflip], clips[Skid], clips[LastPull], clips[Stumble]);

    /// <summary>Heels dug in ahead of the hips, like a water skier.</summary>
    private static PoseKey Braced(float time, float lean, float twist = 0f) => new(time)
    {
        Hips = new(0f, -0.2f - 0.18f * lean, -0.3f * lean), BodyRotation = Vector3.Zero, Pelvis = new(-26f * lean, twist, 0f),
        Waist = new(4f, twist, 0f), Look = new(6f, 0f, 0f), Arms = new(0.14f, -0.32f * lean, 0.88f) { Grip = 1f },
        LeftLeg = Leg.Planted(0.16f, 0.38f) with { Heel = -24f }, RightLeg = Leg.Planted(0.18f, 0.05f),
    };
}
