using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Heroes.Tolvark.Effects;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Core.Numerics;
using static Skyline.Content.Characters.Clips.ClipEvents;
using static Skyline.Content.Heroes.Tolvark.Clips.TolvarkClips;

namespace Skyline.Content.Heroes.Tolvark.Clips;

/// <summary>Tolvark's specials and ultimates.</summary>
internal static class TolvarkPowerClips
{
    /// <summary>Seconds into <see cref="Plunge"/> at which he comes down.</summary>
    public const float PlungeTime = 1.05f;

    private static readonly Arm Spread = new(0.98f, 0.06f, 0f) { Grip = 0f, Wrist = -80f };
    private static readonly Arm Crossed = new(-0.4f, -0.1f, 0.42f) { Grip = 1f };
    private static readonly Leg Tucked = Leg.Free(0.1f, -0.4f, 0.3f);

    /// <summary>He curls up, and blows all his tanks at once.</summary>
    public static KeyframeClip Vent => new("Vent", 0.8f)
    {
        Events = [TolvarkSounds.Hiss.At(0.05f), TolvarkSounds.Surge.At(0.3f), Hit(0.32f)],
        InterruptibleFrom = 0.6f,
        Keys =
        [
            Ready(0f),
            new(0.24f)
            {
                Hips = new(0f, -0.38f, 0f), Pelvis = new(14f, 0f, 0f), Waist = new(32f, 0f, 0f), Look = new(30f, 0f, 0f), Arms = Crossed,
            },
            new(0.32f) { IsSharp = true, Hips = new(0f, -0.06f, 0f), Waist = new(-24f, 0f, 0f), Look = new(-20f, 0f, 0f), Arms = Spread },
            new(0.52f) { Hips = new(0f, -0.1f, 0f), Waist = new(-18f, 0f, 0f), Arms = Spread with { Ahead = -0.2f } },
            Ready(0.8f),
        ],
    };

    /// <summary>Across, back, and down.</summary>
    public static KeyframeClip Torch => new("Torch", 1.3f)
    {
        Events =
        [
            new(0.02f, "equipWeapon"), TolvarkSounds.BeamHum.At(0.02f), Sounds.Swish.At(0.2f), Hit(0.3f), TolvarkSounds.BeamHum.At(0.46f),
            Sounds.Swish.At(0.46f), Hit(0.56f), Sounds.Swish.At(0.8f), Hit(0.92f), new(1.18f, "unequipWeapon"),
        ],
        Keys =
        [
            Ready(0f),
            Swing(0.2f, 50f, new(0.9f, 0.3f, -0.2f)),
            Swing(0.3f, -10f, new(0.1f, 0f, 0.98f)) with { IsSharp = true },
            Swing(0.44f, -58f, new(-0.7f, -0.1f, 0.5f)),
            Swing(0.56f, 10f, new(0.3f, 0.05f, 0.94f)) with { IsSharp = true, Travel = new(0f, 0f, 0.3f) },
            Swing(0.78f, 30f, new(0.3f, 0.92f, -0.15f)) with { Hips = new(0f, -0.04f, -0.08f) },
            Swing(0.92f, -24f, new(0f, -0.4f, 0.9f)) with { IsSharp = true, Hips = new(0f, -0.4f, 0.2f), Pelvis = new(24f, 0f, 0f) },
            Ready(1.3f),
        ],
    };

    public static KeyframeClip Burst => new("MaelstromBurst", 1f)
    {
        Events = [TolvarkSounds.Surge.At(0.34f), Hit(0.36f), AtFeet(0.36f, TolvarkEffects.Geyser), Shake(0.36f, 2f)],
        InterruptibleFrom = 0.8f,
        Keys =
        [
            Spinning(0f, 0f, 0.9f),
            Spinning(0.16f, 0f, 1.15f) with { Waist = new(-26f, 0f, 0f), Arms = new(0.3f, 0.7f, 0.3f) { Grip = 1f } },
            Kneeling(0.36f) with { IsSharp = true },
            Kneeling(0.66f),
            Ready(1f),
        ],
    };

    /// <summary>Straight up on all jets, a somersault, and down like a barrel.</summary>
    public static KeyframeClip Plunge => new("Plunge", PlungeTime + 0.7f)
    {
        Events =
        [
            TolvarkSounds.JetBurst.At(0.08f), AtFeet(0.1f, TolvarkEffects.Wave), TolvarkSounds.Sonar.At(0.45f),
            TolvarkSounds.Surge.At(PlungeTime), WeaponSounds.Explosion.At(PlungeTime),
        ],
        Keys =
        [
            Kneeling(0f) with { BodyRotation = default(Vector3) },
            Spinning(0.2f, 0f, 0f) with { Waist = new(-14f, 0f, 0f), Arms = new(0.3f, -0.94f, -0.1f) { Grip = 0f, Wrist = -60f } },
            Spinning(0.46f, 0f, 0f) with { BodyRotation = new(-14f, 0f, 0f) },
            new(0.7f) { BodyRotation = new(150f, 0f, 0f), Waist = new(40f, 0f, 0f), Arms = Crossed, Legs = Tucked },
            new(PlungeTime - 0.13f)
            {
                BodyRotation = new(350f, 0f, 0f), Arms = new(0.1f, 0.9f, 0.2f) { Elbow = new(-1f, 0f, 1f), Grip = 1f }, Legs = Tucked,
            },
            Kneeling(PlungeTime) with { IsSharp = true, BodyRotation = new(360f, 0f, 0f) },
            Kneeling(PlungeTime + 0.4f),
            Ready(PlungeTime + 0.7f),
        ],
    };

    /// <summary>One turn on the jets of his hands, rising from one height to another.</summary>
    public static KeyframeClip Turn(float from, float to) => new($"MaelstromTurn{(from == 0f ? 1 : 2)}", 0.42f)
    {
        Overlap = 0f,
        Events = [TolvarkSounds.JetBurst.At(0f), AtFeet(0.14f, TolvarkEffects.Wave), Hit(0.24f)],
        Keys = [.. Enumerable.Range(0, 5).Select(i => Spinning(0.105f * i, 90f * i, Maths.Lerp(from, to, i / 4f)) with { IsSharp = true })],
    };

    private static PoseKey Spinning(float time, float yaw, float height) => new(time)
    {
        Hips = new(0f, height, 0f),
        BodyRotation = new(0f, yaw, 0f),
        Pelvis = default(Vector3),
        Waist = new(-6f, 0f, 0f),
        Arms = Spread,
        Legs = Trailing,
    };

    private static PoseKey Swing(float time, float twist, Arm arm) => new(time)
    {
        Hips = new(0f, -0.22f, 0.04f),
        Pelvis = new(8f, 0.4f * twist, 0f),
        Waist = new(8f, 0.6f * twist, 0f),
        RightArm = arm with { Grip = 1f },
        LeftArm = new(0.6f, -0.5f, -0.2f) { Grip = 1f },
    };
}
