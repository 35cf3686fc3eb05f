using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;

namespace Skyline.Content.Enemies.Bosses.Sirrowe;

/// <summary>A pilot who conducts her horns: she swells up before each blast, and afterwards her own ears ring.</summary>
internal static class SirroweClips
{
    public static readonly TriggerId Blast = new("SirroweBlast");
    public static readonly TriggerId Leap = new("SirroweLeap");
    public static readonly TriggerId Storm = new("SirroweStorm");
    public static readonly TriggerId Clap = new("SirroweClap");

    private static readonly PoseKey Poised = new(0f)
    {
        Hips = new(0f, -0.06f, 0f), Pelvis = new(0f, 12f, 0f), Waist = new(-8f, -6f, 0f), Look = new(-4f, 0f, 0f),
        Arms = new(0.45f, -0.25f, 0.45f) { Elbow = new(1f, -0.6f, 0f), Grip = 0.2f, Roll = 70f },
        LeftLeg = EnemyClips.LeadFoot, RightLeg = EnemyClips.RearFoot,
    };

    private static readonly PoseKey Swollen = Poised with
    {
        Hips = new(0f, 0f, -0.1f),
        Pelvis = new(-8f, 0f, 0f),
        Waist = new(-24f, 0f, 0f),
        Look = new(-20f, 0f, 0f),
        Arms = new(0.75f, 0.4f, -0.45f) { Grip = 0f },
    };

    private static readonly PoseKey Blaring = Poised with
    {
        Hips = new(0f, -0.36f, 0.14f),
        Pelvis = new(20f, 0f, 0f),
        Waist = new(28f, 0f, 0f),
        Arms = new(0.15f, -0.5f, 0.84f) { Grip = 1f },
        LeftLeg = Leg.Planted(0.1f, 0.5f),
    };

    private static readonly PoseKey Kneeling = Blaring with { Hips = new(0f, -0.55f, 0f), Arms = new(0.6f, -0.75f, -0.1f) { Grip = 1f } };

    private static readonly PoseKey Soaring = Swollen with
    {
        Hips = Vector3.Zero,
        Look = new(24f, 0f, 0f),
        Arms = new(0.98f, 0.1f, -0.1f) { Grip = 0f, Roll = 90f },
        LeftLeg = Leg.Free(0.02f, -0.95f, -0.25f),
        RightLeg = Leg.Free(0.02f, -0.55f, -0.1f),
    };

    private static readonly PoseKey Summoning = Swollen with { Look = new(-40f, 0f, 0f), Arms = new(0.25f, 0.95f, 0f) { Grip = 0f } };

    private static readonly PoseKey Deafened = Poised with
    {
        Hips = new(0.06f, -0.16f, -0.05f),
        Waist = new(20f, 0f, 12f),
        Look = new(22f, 0f, 16f),
        Arms = new(0f, 0.32f, 0.16f) { Elbow = new(1f, 0f, 0.4f), Grip = 0f },
    };

    public static KeyframeClip Stance => BossClips.Stance("Sirrowe", Poised, seconds: 1f, bob: 0.035f);

    public static (PoseKey, PoseKey) Open =>
        (Deafened, Deafened with { Hips = new(-0.06f, -0.16f, -0.05f), Waist = new(20f, 0f, -12f), Look = new(22f, 0f, -16f) });

    public static PoseKey Rally => Swollen with { RightArm = Summoning.RightArm };

    public static KeyframeClip Blare => BossClips.Attack(
        "SirroweBlast", Poised, Swollen, Blaring, hit: 1f, recovery: 0.55f, [.. Swell(), .. EnemyClips.Warning(1f), .. Sound(1f)]);

    public static KeyframeClip Crouch => BossClips.Move("SirroweCrouch", Poised, Kneeling, 0.7f, Swell());

    public static KeyframeClip Flight => BossClips.Move(
        "SirroweFlight", Kneeling, Soaring, 1.2f, BossSounds.HornBlast.At(0f), BossClips.Effect(0f, BossEffects.Boom));

    public static KeyframeClip Landing => new("SirroweLanding", 0.6f)
    {
        Events = [Sounds.HeavyLand.At(0f), .. Sound(0.08f)],
        Keys = [Soaring, Kneeling.At(0.1f) with { IsSharp = true }, Poised.At(0.6f)],
    };

    public static KeyframeClip Thunder => BossClips.Attack(
        "SirroweStorm", Poised, Summoning, Kneeling, BossEffects.StormDelay, recovery: 0.6f,
        [
            .. Swell(), BossClips.Effect(0f, BossEffects.StormWarning), BossSounds.HornSwell.At(0.6f),
            .. EnemyClips.Warning(BossEffects.StormDelay), BossSounds.Thunderclap.At(BossEffects.StormDelay),
            BossClips.Effect(BossEffects.StormDelay, BossEffects.Storm), BossClips.Shake(BossEffects.StormDelay, 1.8f),
            BossClips.Hit(BossEffects.StormDelay),
        ]);

    public static KeyframeClip Fanfare => BossClips.Attack(
        "SirroweClap", Poised, Summoning, Blaring with { Arms = new(0.95f, -0.2f, 0f) { Grip = 1f } }, BossEffects.BurstDelay,
        recovery: 0.5f, [.. Swell(), .. BossClips.BurstWarning(), .. Sound(BossEffects.BurstDelay)]);

    private static ClipEvent[] Swell() => [BossSounds.HornSwell.At(0.02f), BossClips.Effect(0.02f, BossEffects.Swell)];

    private static ClipEvent[] Sound(float time) => [BossSounds.HornBlast.At(time), BossClips.Hit(time)];
}
