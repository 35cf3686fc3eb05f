using Skyline.Content.Characters.Clips;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Enemies.Gunner;

/// <summary>Holding, aiming and firing a pistol or a rifle.</summary>
internal static class GunnerClips
{
    public static readonly TriggerId Aim = new("GunAim");
    public static readonly TriggerId Fire = new("GunFire");

    /// <summary>Longer than any aim, which the shot ends.</summary>
    private const float AimLength = 2f;

    public static KeyframeClip Stance => EnemyClips.Stance("GunnerStance", new(0f)
    {
        Hips = new(0f, -0.06f, 0f), Pelvis = new(2f, 10f, 0f), Waist = new(4f, -4f, 0f), Look = new(2f, 0f, 0f),

        // Up and out to the side, where the gun is seen against the street.
        RightArm = new(0.50f, 0.18f, 0.34f) { Elbow = new(0.5f, -1f, 0f), Grip = 0.9f, Roll = 100f },
        LeftArm = new(0.25f, -0.70f, 0.25f) { Grip = 0.8f }, LeftLeg = EnemyClips.LeadFoot, RightLeg = EnemyClips.RearFoot,
    }, seconds: 1.4f, bob: 0.03f);

    public static KeyframeClip AimRifle => new("GunnerAimRifle", AimLength) { Keys = [WeaponClips.ShootRifle.Keys[0]] };

    public static KeyframeClip FirePistol => WeaponClips.ShootPistol.AsShot("GunnerFirePistol", 0.4f);

    public static KeyframeClip FireRifle => WeaponClips.ShootRifle.AsShot("GunnerFireRifle", 0.22f);

    public static Motion AimPistol(ClipLibrary clips) => Motion.Blend1D(
        UnitAnimatorUtility.LookYKey,
        (-0.62f, clips[Once(WeaponClips.AimPistolDown)]), (0f, clips[Once(WeaponClips.AimPistol)]),
        (0.62f, clips[Once(WeaponClips.AimPistolUp)]));

    private static KeyframeClip Once(KeyframeClip loop) => loop with { Name = $"Gunner{loop.Name}", Loops = false, Length = AimLength };
}
