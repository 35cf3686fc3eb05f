using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Enemies.Bosses.Bastorn;

/// <summary>A boiler on legs: piston punches, a grate that glows before he vents, and a slump when the pressure is gone.</summary>
internal static class BastornClips
{
    public static readonly TriggerId Punch = new("BastornPunch");
    public static readonly TriggerId Vent = new("BastornVent");
    public static readonly TriggerId Volley = new("BastornVolley");
    public static readonly TriggerId Stoke = new("BastornStoke");
    public static readonly TriggerId Charge = new("BastornCharge");

    private static readonly Arm Cocked = new(0.4f, -0.45f, 0.3f) { Elbow = new(0.6f, -0.4f, -1f), Grip = 1f };
    private static readonly Arm Extended = new(0f, -0.1f, 0.98f) { Grip = 1f, Roll = 80f };

    private static readonly PoseKey Idling = new(0f)
    {
        Hips = new(0f, -0.1f, 0f), Pelvis = new(4f, 0f, 0f), Waist = new(6f, 0f, 0f), Look = new(4f, 0f, 0f),
        Arms = Cocked, Legs = Leg.Planted(0.16f, 0f) with { Turn = 22f, Knee = 0.3f },
    };

    private static readonly PoseKey Drawn = Idling with
    {
        Pelvis = new(0f, 26f, 0f),
        Waist = new(-6f, 32f, 0f),
        RightArm = new(0.45f, -0.1f, -0.45f) { Elbow = new(0.5f, 0.2f, -1f), Grip = 1f },
    };

    private static readonly PoseKey Punching = Idling with
    {
        Hips = new(0f, -0.2f, 0.25f),
        Pelvis = new(10f, -16f, 0f),
        Waist = new(14f, -26f, 0f),
        RightArm = Extended,
        LeftLeg = Leg.Planted(0.14f, 0.45f),
    };

    private static readonly PoseKey Stoking = Idling with
    {
        Hips = new(0f, -0.32f, -0.05f),
        Waist = new(22f, 0f, 0f),
        Look = new(20f, 0f, 0f),
        Arms = new(-0.1f, -0.3f, 0.5f) { Elbow = new(1f, 0f, 0f), Grip = 1f, Shrug = 1f },
    };

    private static readonly PoseKey Venting = Idling with
    {
        Hips = new(0f, -0.04f, 0.06f),
        Waist = new(-20f, 0f, 0f),
        Look = new(-22f, 0f, 0f),
        Arms = new(0.92f, 0.2f, -0.25f) { Grip = 1f },
    };

    private static readonly PoseKey Slumped = Idling with
    {
        Hips = new(0f, -0.24f, -0.08f),
        Pelvis = new(14f, 0f, 0f),
        Waist = new(26f, 0f, 6f),
        Look = new(36f, 0f, 0f),
        Arms = new(0.25f, -0.95f, 0.15f) { Grip = 0.3f },
    };

    private static readonly PoseKey Ramming = Stoking with { Pelvis = new(18f, 0f, 0f), Arms = Extended };

    public static KeyframeClip Stance => BossClips.Stance("Bastorn", Idling, seconds: 0.7f, bob: 0.03f);

    public static (PoseKey, PoseKey) Open => (Slumped, Slumped with { Hips = new(0f, -0.19f, -0.08f), Waist = new(22f, 0f, -6f) });

    public static PoseKey Rally => Venting with { Arms = new(0.6f, 0.55f, 0f) { Elbow = new(1f, -0.5f, 0f), Grip = 1f } };

    public static KeyframeClip RightPiston => Piston("BastornRight", Drawn, Punching);

    public static KeyframeClip LeftPiston => Piston("BastornLeft", Drawn.Mirrored(), Punching.Mirrored());

    public static KeyframeClip Blowoff => BossClips.Attack(
        "BastornVent", Idling, Stoking, Venting, BossEffects.BurstDelay, recovery: 0.55f,
        [
            .. Glow(), .. BossClips.BurstWarning(), BossSounds.SteamBlast.At(BossEffects.BurstDelay),
            BossClips.Hit(BossEffects.BurstDelay),
        ]);

    public static KeyframeClip Fire
    {
        get
        {
            float[] shots = [0.9f, 1.35f, 1.8f];
            var aiming = Idling with { Hips = new(0f, -0.22f, 0f), Arms = Extended with { Out = 0.2f } };
            var recoil = aiming with { IsSharp = true, Waist = new(-12f, 0f, 0f), Arms = new(0.3f, 0.3f, 0.6f) { Grip = 1f } };
            return new KeyframeClip("BastornVolley", 2.3f)
            {
                Events =
                [
                    .. Glow(), .. EnemyClips.Warning(shots[0], goesOn: true), EnemyClips.Threat(shots[^1], 0f),
                    .. shots.SelectMany(static time => new[] { new(time, AnimatorEventsConfig.SHOOT), WeaponSounds.RocketLaunch.At(time) }),
                ],
                Keys =
                [
                    Idling, Stoking.At(0.3f), aiming.At(0.6f),
                    .. shots.SelectMany(time => new[] { aiming.At(time), recoil.At(time + 0.07f) }), Idling.At(2.3f),
                ],
            };
        }
    }

    public static KeyframeClip Shovel => BossClips.Attack(
        "BastornStoke", Idling, Drawn, Punching, hit: 0.75f, recovery: 0.3f,
        [.. Glow(), .. EnemyClips.Warning(0.75f), Sounds.Swish.At(0.65f), new(0.75f, AnimatorEventsConfig.THROW)]);

    public static KeyframeClip BuildUp => BossClips.Move("BastornBuildUp", Idling, Ramming, 0.95f, Glow());

    public static KeyframeClip Run => BossClips.Run("BastornRun", Ramming, BossSounds.Stamp, EffectTags.DustLand);

    public static KeyframeClip Brake => BossClips.Move("BastornBrake", Ramming, Idling, 0.25f, BossSounds.SteamBlast.At(0f));

    private static ClipEvent[] Glow() => [BossSounds.SteamWhistle.At(0.02f), BossClips.Effect(0.02f, BossEffects.Embers)];

    private static KeyframeClip Piston(string name, PoseKey drawn, PoseKey punching) => BossClips.Attack(
        name, Idling, drawn, punching, hit: 0.75f, recovery: 0.3f, [WeaponSounds.Reload.At(0.02f), .. MeleeClips.HitEvents(0.75f)])
        .WithStep(0.4f);
}
