using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation.Authoring;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Enemies.Bosses.Gang;

/// <summary>He chairs the fight: clipboard at his chest, and minutes taken after every motion.</summary>
internal static class GangBossClips
{
    public static readonly TriggerId Fire = new("ChairmanFire");
    public static readonly TriggerId Lob = new("ChairmanLob");
    public static readonly TriggerId Swat = new("ChairmanSwat");

    private static readonly Arm Clipboard = new(-0.1f, -0.4f, 0.45f) { Grip = 0.9f, Roll = -60f };

    private static readonly PoseKey Chairing = new(0f)
    {
        Hips = new(0f, -0.02f, 0f), Pelvis = new(-2f, -12f, 0f), Waist = new(-6f, -6f, 0f), Look = new(-6f, 0f, 0f),
        LeftArm = Clipboard, RightArm = new(0.42f, 0.1f, 0.34f) { Elbow = new(0.5f, -1f, 0f), Grip = 0.9f, Roll = 100f },
        Legs = Leg.Planted(0.05f, 0f) with { Turn = 24f },
    };

    private static readonly PoseKey Writing = Chairing with
    {
        Hips = new(0f, -0.08f, -0.06f),
        Waist = new(26f, -14f, 0f),
        Look = new(42f, -12f, 0f),
        RightArm = new(-0.25f, -0.35f, 0.5f) { Grip = 0.9f },
    };

    private static readonly PoseKey Drawn = Chairing with
    {
        Pelvis = new(-4f, -40f, 0f),
        Waist = new(-14f, -30f, 8f),
        LeftArm = new(0.6f, 0.5f, -0.5f) { Elbow = new(1f, -0.3f, 0f), Grip = 0.9f },
        LeftLeg = Leg.Planted(0.1f, -0.3f),
    };

    private static readonly PoseKey Thrown = Chairing with
    {
        Hips = new(0f, -0.14f, 0.14f),
        Pelvis = new(8f, 18f, 0f),
        Waist = new(18f, 30f, 0f),
        LeftArm = new(0f, 0.4f, 0.9f) { Grip = 0.6f },
        RightLeg = Leg.Planted(0.06f, 0.4f),
    };

    public static KeyframeClip Stance => BossClips.Stance("Chairman", Chairing, seconds: 2.4f, bob: 0.012f);

    public static (PoseKey, PoseKey) Open =>
        (Writing, Writing with { Look = new(44f, 4f, 6f), RightArm = new(-0.05f, -0.42f, 0.55f) { Grip = 0.9f } });

    public static PoseKey Rally => Chairing with
    {
        Waist = new(-16f, 0f, 0f),
        Look = new(-16f, 0f, 0f),
        LeftArm = new(0.3f, 0.92f, 0.1f) { Grip = 0.9f },
        RightArm = new(0.85f, -0.2f, 0.2f) { Grip = 0.9f },
    };

    public static KeyframeClip Shot => WeaponClips.ShootPistol.AsShot("ChairmanFire", 0.22f);

    public static KeyframeClip Throw => BossClips.Attack(
        "ChairmanLob", Chairing, Drawn, Thrown, hit: 0.8f, recovery: 0.45f,
        [EnemySounds.Fuse.At(0.02f), .. EnemyClips.Warning(0.8f), Sounds.Swish.At(0.7f), new(0.8f, AnimatorEventsConfig.THROW)]);

    /// <summary>A sweep of the clipboard that scatters the agenda.</summary>
    public static KeyframeClip Objection => BossClips.Attack(
        "ChairmanSwat", Chairing,
        Thrown with { Hips = new(0f, -0.18f, 0f), Waist = new(10f, 48f, 0f), LeftArm = new(-0.6f, 0.2f, 0.3f) { Grip = 0.9f } },
        Drawn with { Hips = new(0f, -0.16f, 0f), Waist = new(4f, -44f, 0f), LeftArm = new(0.98f, 0.05f, -0.1f) { Grip = 0.9f } },
        BossEffects.BurstDelay, recovery: 0.55f,
        [BossSounds.Gavel.At(0.02f), .. BossClips.BurstWarning(), Sounds.Whoosh.At(0.78f), BossClips.Hit(BossEffects.BurstDelay)]);
}
