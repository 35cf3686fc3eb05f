using Skyline.Content.Effects;
using Skyline.Content.Heroes.Gromdar.Effects;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;
using static Skyline.Content.Characters.Clips.ClipEvents;
using static Skyline.Content.Heroes.Gromdar.Clips.GromdarClips;

namespace Skyline.Content.Heroes.Gromdar.Clips;

/// <summary>How Gromdar reaches those who keep their distance.</summary>
internal static class GromdarThrowClips
{
    public const string Take = "takeStone";

    public static KeyframeClip Dig => new("Dig", 0.36f)
    {
        Events = [new(0.2f, Take), GromdarSounds.Crumble.At(0.18f), Effect(0.2f, GromdarEffects.Dent)],
        Keys = [Ready(0f), Down(0.18f) with { LeftArm = Back }, Ready(0.36f) with { RightArm = new(0.7f, -0.4f, 0.2f) { Grip = 0.3f } }],
    };

    public static KeyframeClip Hurl => new("Hurl", 0.55f)
    {
        Events = [GromdarSounds.Swing.At(0.14f), new(0.24f, AnimatorEventsConfig.THROW)],
        InterruptibleFrom = 0.4f,
        Keys =
        [
            Ready(0f) with { RightArm = new(0.7f, -0.4f, 0.2f) { Grip = 0.3f } },
            Reared(0.15f) with
            {
                Waist = new(-12f, 46f, -8f), RightArm = new(0.5f, 0.4f, -0.55f) { Grip = 0.3f }, LeftArm = new(0f, 0.1f, 0.9f),
            },
            new(0.25f)
            {
                IsSharp = true, Hips = new(0f, -0.14f, 0.12f), Waist = new(22f, -30f, 6f), RightArm = new(0.1f, 0.1f, 0.98f) { Grip = 0f },
                LeftArm = Back,
            },
            new(0.38f) { Waist = new(32f, -42f, 6f), RightArm = new(-0.4f, -0.7f, 0.5f) },
            Ready(0.55f),
        ],
    };

    /// <summary>Over the head with both hands.</summary>
    public static KeyframeClip Heave => new("Heave", 0.85f)
    {
        Events = [GromdarSounds.Heave.At(0.2f), GromdarSounds.Swing.At(0.36f), new(0.46f, AnimatorEventsConfig.THROW)],
        InterruptibleFrom = 0.68f,
        Keys =
        [
            Ready(0f),
            Reared(0.22f),
            Reared(0.36f) with { Waist = new(-32f, 0f, 0f) },
            Ready(0.47f) with
            {
                IsSharp = true, Hips = new(0f, -0.16f, 0.14f), Waist = new(28f, 0f, 0f), Arms = new(0f, 0.1f, 0.98f) { Grip = 0f },
            },
            Down(0.62f) with { IsSharp = false, Hips = new(0f, -0.2f, 0.1f) },
            Ready(0.85f),
        ],
    };

    /// <summary>One hand through the street, and up.</summary>
    public static KeyframeClip Scoop => new("Scoop", 0.7f)
    {
        Events = [GromdarSounds.Gravel.At(0.2f), Effect(0.28f, GromdarEffects.Spray), Hit(0.36f)],
        InterruptibleFrom = 0.52f,
        Keys =
        [
            Ready(0f),
            Down(0.17f) with { IsSharp = false, Waist = new(36f, 34f, -8f), RightArm = new(0.4f, -0.84f, -0.36f) { Grip = 0.1f } },
            Down(0.26f) with { RightArm = new(0.1f, -0.9f, 0.42f) { Grip = 0.1f }, LeftArm = Back },
            Reared(0.42f) with
            {
                Waist = new(-8f, -30f, 6f), RightArm = new(-0.1f, 0.55f, 0.8f) { Grip = 0f, Roll = -80f }, LeftArm = Back,
            },
            Ready(0.7f),
        ],
    };

    public static KeyframeClip Clap => new("Clap", 0.9f)
    {
        Events = [GromdarSounds.Heave.At(0.05f), GromdarSounds.Handclap.At(0.4f), Hit(0.4f), Shake(0.4f, 1.6f)],
        InterruptibleFrom = 0.7f,
        Keys =
        [
            Ready(0f),
            Reared(0.3f) with { Arms = new(0.92f, 0.24f, -0.3f) { Grip = 0f } },
            Ready(0.4f) with
            {
                IsSharp = true, Hips = new(0f, -0.2f, 0.08f), Waist = new(20f, 0f, 0f), Arms = new(-0.4f, -0.1f, 0.88f) { Grip = 0f },
            },
            new(0.62f) { Hips = new(0f, -0.17f, 0.04f), Arms = new(-0.36f, -0.06f, 0.84f) { Grip = 0f } },
            Ready(0.9f),
        ],
    };

    public static KeyframeClip Stamp => new("GromdarStamp", 0.8f)
    {
        Events = [GromdarSounds.Heave.At(0.05f), Hit(0.4f), GromdarSounds.Rumble.At(0.38f), AtFeet(0.38f, EffectTags.HardLanding)],
        InterruptibleFrom = 0.62f,
        Keys =
        [
            Ready(0f),
            new(0.26f)
            {
                Hips = new(-0.12f, 0f, -0.04f), Pelvis = new(-10f, 0f, 16f), Waist = new(-6f, 0f, 6f),
                Arms = new(0.8f, 0.3f, 0f) { Grip = 1f }, RightLeg = Leg.Free(0.4f, -0.2f, 0.5f) with { Heel = 0f, Knee = 0.6f },
            },
            Down(0.37f) with { Hips = new(0f, -0.24f, 0.08f), Waist = new(18f, 0f, 0f), Arms = Back, RightLeg = Leg.Planted(0f, 0.3f) },
            new(0.56f) { Hips = new(0f, -0.22f, 0.08f), RightLeg = Leg.Planted(0f, 0.3f) },
            Ready(0.8f),
        ],
    };
}
