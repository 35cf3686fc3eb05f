using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Bosses.Biggy;

/// <summary>
/// The building inspector who walls off the canal: a charge, then a leap, then, in a rage, a stomp that tears up the street.
/// </summary>
public sealed class BiggyDefinition : BossDefinition
{
    public static readonly UnitId Id = new("BossBiggy");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new BiggyDesign()),
    ];

    public override int Health => 380;

    public override AnimationSet CreateAnimations(CommonAnimations common) =>
        WithFury(
                WithStance(common, BiggyClips.Stance, PersonalityClips.HeavyWalk, PersonalityClips.HeavyRun),
                common, BiggyClips.Fury, BiggyClips.Storm, BiggyClips.Trample, BiggyClips.Recoil)
            .WithStages(common.Clips, BiggyClips.Stance, BiggyClips.Open, BiggyClips.Rally, BossSounds.Megaphone)
            .On(BiggyClips.Charge, common.Clips[BiggyClips.Stamps], common.Clips[BiggyClips.Run], common.Clips[BiggyClips.Skid])
            .On(BiggyClips.Leap, common.Clips[BiggyClips.Squat], common.Clips[BiggyClips.Flight], common.Clips[BiggyClips.Landing])
            .On(BiggyClips.Kick, common.Clips[BiggyClips.Stomp])
            .On(BiggyClips.Shout, common.Clips[BiggyClips.Roar]);

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory) => Boss(
        avatar,
        Physique.Heavy with { Radius = 0.65f },
        EnemyTactics.Brute(),
        [
            new(AttackSeries.Of(BossMoves.Charge(BiggyClips.Charge, 39f, distance: 9f), AttackSeries.Within(6f))),
            new(AttackSeries.Of(
                BossMoves.Leap(BiggyClips.Leap, 43f, height: 4.5f, EffectTags.HardLanding, climbReach: 12f), AttackSeries.Within(12f))),
            new(AttackSeries.Of(BossMoves.Waves(BiggyClips.Kick, BossEffects.RubbleWave, 3, 22f, damage: 19f), AttackSeries.Within(8f)))
            {
                IsFurious = true,
            },
        ],
        Burst("Shout", BiggyClips.Shout, 41f, EffectTags.Shockwave));
}
