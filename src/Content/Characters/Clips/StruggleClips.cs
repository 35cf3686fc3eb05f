using Skyline.Content.Audio;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Characters.Clips;

/// <summary>Clips for a character whose arms are bound.</summary>
public static class StruggleClips
{
    public static KeyframeClip Caught => new("Caught", 0.4f)
    {
        Events = [Sounds.StrandHold.At(0f)],
        HoldsLastPose = true,
        Keys =
        [
            Bound(0f) with { Arms = new(0.45f, -0.60f, 0.35f) { Grip = 0.1f } },
            Bound(0.1f) with { IsSharp = true, Hips = new(0f, 0f, -0.10f), Waist = new(-20f, 0f, 0f), Look = new(-20f, 0f, 0f) },
            Bound(0.4f),
        ],
    };

    public static KeyframeClip Wriggle => new("Wriggle", 0.9f)
    {
        Loops = true,
        Overlap = 0.05f,
        Keys =
        [
            Bound(0f),
            Bound(0.2f) with
            {
                Hips = new(0.05f, -0.12f, 0f), Pelvis = new(6f, -12f, 0f), Waist = new(16f, 34f, 12f), Look = new(30f, 24f, 0f),
            },
            Bound(0.45f) with { Waist = new(-12f, 0f, 0f), Look = new(-16f, 0f, 0f) },
            Bound(0.68f) with
            {
                Hips = new(-0.05f, -0.12f, 0f), Pelvis = new(6f, 12f, 0f), Waist = new(16f, -34f, -12f), Look = new(30f, -24f, 0f),
            },
        ],
    };

    public static KeyframeClip BreakFree => new("BreakFree", 0.7f)
    {
        Events = [Sounds.Whoosh.At(0.34f)],
        Keys =
        [
            Bound(0f),
            Bound(0.26f) with { Hips = new(0f, -0.24f, -0.04f), Waist = new(34f, 0f, 0f), Look = new(34f, 0f, 0f) },
            new(0.38f)
            {
                IsSharp = true, Hips = new(0f, -0.08f, 0.04f), Waist = new(-18f, 0f, 0f), Look = new(-18f, 0f, 0f),
                Arms = new(0.88f, -0.15f, -0.10f) { Grip = 1f }, Legs = Leg.Planted(0.14f, 0f),
            },
            new(0.7f) { Waist = new(6f, 0f, 0f), Look = new(2f, 0f, 0f), Arms = new(0.20f, -0.70f, 0.30f) { Grip = 0.8f } },
        ],
    };

    private static PoseKey Bound(float time) => new(time)
    {
        Hips = new(0f, -0.05f, 0f),
        Pelvis = new(2f, 0f, 0f),
        Waist = new(4f, 0f, 0f),
        Look = new(18f, 0f, 0f),
        Arms = new(0.04f, -0.96f, 0.08f) { Grip = 1f },
        Legs = Leg.Planted(0.03f, 0f),
    };
}
