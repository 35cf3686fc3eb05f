using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Enemies.Bolter;

/// <summary>Bent under his canister; he draws his rivet gun, and at last blows up.</summary>
internal static class BolterClips
{
    public static readonly TriggerId Shoot = new("BolterShoot");
    public static readonly TriggerId Overload = new("Overload");

    private const float Detonation = 1.3f;

    private static readonly PoseKey Laden = new(0f)
    {
        Hips = new(0f, -0.12f, -0.06f), Pelvis = new(10f, 0f, 0f), Waist = new(22f, 0f, 0f), Look = new(-2f, 0f, 8f),
        Arms = new(-0.02f, -0.25f, 0.3f) { Elbow = new(0.6f, -1f, 0f), Grip = 1f, Shrug = 0.8f },
        Legs = Leg.Planted(0.08f, 0f) with { Knee = -0.1f },
    };

    public static KeyframeClip Stance => EnemyClips.Stance("BolterStance", Laden, seconds: 0.45f, bob: 0.02f);

    public static GaitClip Scurry =>
        LocomotionClips.Walk with { Name = "BolterScurry", Length = 0.7f, Lift = 0.07f, Sink = 0.1f, Lean = 14f };

    public static KeyframeClip DrawAndShoot => new("BolterShoot", 1.8f)
    {
        Events =
        [
            .. EnemyClips.Warning(0.8f, goesOn: true),
            new(0.15f, "equipWeapon"), WeaponSounds.Reload.At(0.2f), new(0.8f, AnimatorEventsConfig.SHOOT),
            new(1.1f, AnimatorEventsConfig.SHOOT), EnemyClips.Threat(1.1f, 0f), new(1.6f, "unequipWeapon"),
        ],
        Keys =
        [
            Laden, Laden.At(0.15f) with { RightArm = new(0.3f, -0.8f, -0.2f) { Grip = 1f } },
            Aiming(0.45f), Aiming(0.8f), Recoil(0.85f), Aiming(1.1f), Recoil(1.15f), Aiming(1.35f), Laden.At(1.8f),
        ],
    };

    /// <summary>Shakes harder and beeps faster until the blast.</summary>
    public static KeyframeClip BlowUp => new("BolterBlowUp", Detonation + 0.04f)
    {
        Events =
        [
            .. Enumerable.Range(0, 8).Select(static i => EnemySounds.Beep.At(Detonation * MathF.Sqrt(i / 8f))),
            .. EnemyClips.Warning(Detonation), WeaponSounds.Explosion.At(Detonation), new(Detonation, AnimatorEventsConfig.CHECK_FOR_HIT),
        ],
        Keys = [Laden, .. Enumerable.Range(2, 12).Select(static i => Shaking(i * 0.1f, i % 2 == 0 ? i : -i))],
    };

    private static PoseKey Aiming(float time) => WeaponClips.AimPistol.Keys[0].At(time);

    private static PoseKey Recoil(float time) => Aiming(time) with { IsSharp = true, Waist = new(-10f, 0f, 0f) };

    private static PoseKey Shaking(float time, float degrees) => Laden.At(time) with
    {
        Waist = new(-10f, degrees, degrees),
        Look = new(-24f, -degrees, 0f),
        Arms = new(0.7f, 0.4f + degrees * 0.02f, 0.1f) { Grip = 0f },
    };
}
