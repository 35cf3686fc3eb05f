using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Enemies.Bazooka;

/// <summary>Lugging a launcher, and firing it upwards from one knee.</summary>
internal static class BazookaClips
{
    public static readonly TriggerId Launch = new("RocketLaunch");

    private static readonly PoseKey Lugging = new(0f)
    {
        Hips = new(0f, -0.08f, 0f), Pelvis = new(0f, 10f, 0f), Waist = new(-6f, 4f, 5f), Look = new(2f, 0f, 0f),
        RightArm = new(0.26f, -0.55f, 0.34f) { Elbow = new(0.4f, -0.3f, -1f), Grip = 1f },
        LeftArm = new(-0.5f, -0.35f, 0.6f) { Grip = 0.7f },
        Legs = Leg.Planted(0.16f, 0f) with { Turn = 20f },
    };

    private static readonly PoseKey Kneeling = new(0f)
    {
        Hips = new(0f, -0.42f, -0.05f), Pelvis = new(0f, 10f, 0f), Waist = new(-12f, 0f, 0f), Look = new(-22f, 0f, 0f),
        RightArm = new(0.12f, 0.2f, 0.6f) { Elbow = new(0f, -1f, 0.3f), Grip = 1f }, LeftArm = new(-0.4f, 0.35f, 0.7f) { Grip = 0.7f },
        LeftLeg = Leg.Planted(0.1f, 0.36f), RightLeg = Leg.Planted(0.1f, -0.45f) with { Heel = 60f },
    };

    public static KeyframeClip Stance => EnemyClips.Stance("BazookaStance", Lugging, seconds: 2.2f, bob: 0.02f);

    public static KeyframeClip Fire => new("BazookaFire", 2f)
    {
        Events =
        [
            WeaponSounds.Reload.At(0.1f), new(0.85f, AnimatorEventsConfig.SHOOT), new(0.87f, nameof(UnitAnimator.ShowDustEffectLand)),
        ],
        Keys =
        [
            Lugging, Kneeling.At(0.45f), Kneeling.At(0.86f),
            Kneeling.At(0.93f) with { IsSharp = true, Hips = new(0f, -0.5f, -0.16f), Waist = new(-26f, 10f, 0f) },
            Kneeling.At(1.5f), Lugging.At(2f),
        ],
    };
}
