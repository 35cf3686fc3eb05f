using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Combat.Lightning;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Bosses.Sirrowe;

/// <summary>The noise-maker who grounds all that flies: rings of sound that cross her whole roof, then a leap, then a storm.</summary>
public sealed class SirroweDefinition : BossDefinition
{
    public static readonly UnitId Id = new("BossSirrowe");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new SirroweDesign()),
    ];

    public override int Health => 300;

    public override AnimationSet CreateAnimations(CommonAnimations common) => WithStance(common, SirroweClips.Stance)
        .WithStages(common.Clips, SirroweClips.Stance, SirroweClips.Open, SirroweClips.Rally, BossSounds.HornBlast)
        .On(SirroweClips.Blast, common.Clips[SirroweClips.Blare])
        .On(SirroweClips.Leap, common.Clips[SirroweClips.Crouch], common.Clips[SirroweClips.Flight], common.Clips[SirroweClips.Landing])
        .On(SirroweClips.Storm, common.Clips[SirroweClips.Thunder])
        .On(SirroweClips.Clap, common.Clips[SirroweClips.Fanfare]);

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory)
    {
        // Whoever stands next to her is hit by half of them.
        var waves = BossMoves.Waves(SirroweClips.Blast, BossEffects.SoundWave, 13, 360f / 13f, damage: 7f, speed: 18f);
        var leap = BossMoves.Leap(SirroweClips.Leap, 22f, height: 6f, BossEffects.Boom, dive: 0.35f, climbReach: 13f);
        return Boss(
            avatar,
            Physique.Light with { RunSpeed = 5f, Radius = 0.4f },
            EnemyTactics.Bomber(),
            [
                new(AttackSeries.Of(waves, AttackSeries.Within(8f))),
                new(AttackSeries.Of(leap, AttackSeries.Within(13f)).Then(waves)),
                new(AttackSeries.Of(CreateStorm(), AttackSeries.Within(3f)).Then(leap)),
            ],
            Burst("Fanfare", SirroweClips.Clap, 22f, BossEffects.Boom));
    }

    private static LightningStormSkillModel CreateStorm() => new()
    {
        Key = "Storm",
        BreakPriority = HitPriority.Unstoppable,
        SearchConfig = EnemyAttacks.AnyTarget(reach: 25f),
        Animation = SirroweClips.Storm,
        Range = BossEffects.StormRadius,
        Damage = ComboHits.Final(SirroweClips.Storm, 25f),
    };
}
