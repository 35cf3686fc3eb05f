using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Combat.Melee;
using Skyline.Skills.Framework;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Bosses.Dravmor;

/// <summary>The duellist who is buying the bridges: a lunge, then parries and a second lunge, then a pounce from behind.</summary>
public sealed class DravmorDefinition : BossDefinition
{
    public static readonly UnitId Id = new("BossDravmor");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new DravmorDesign()),
    ];

    public override int Health => 360;

    public override AnimationSet CreateAnimations(CommonAnimations common) => WithStance(common, DravmorClips.Stance)
        .WithStages(common.Clips, DravmorClips.Stance, DravmorClips.Open, DravmorClips.Rally, BossSounds.BladeRing)
        .On(DravmorClips.Lunge, common.Clips[DravmorClips.Salute], Quick(common, DravmorClips.Dash), Quick(common, DravmorClips.Thrust))
        .On(
            DravmorClips.Cut,
            Quick(common, DravmorClips.Forehand), Quick(common, DravmorClips.Backhand), Quick(common, DravmorClips.Finish))
        .On(DravmorClips.Parry, Quick(common, DravmorClips.Deflect))
        .On(DravmorClips.Flourish, common.Clips[DravmorClips.Sweep])
        .On(DravmorClips.Teleport, common.Clips[DravmorClips.Vanish], common.Clips[DravmorClips.Appear])
        .On(DravmorClips.Pounce, common.Clips[DravmorClips.Crouch], common.Clips[DravmorClips.Flight], common.Clips[DravmorClips.Landing]);

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory)
    {
        var parry = new SkillsList().WithBlock(
            new BlockSkillModel { Key = "Parry", BlockAnimation = DravmorClips.Parry, BlockDuration = 0.3f });
        var pounce = BossMoves.Leap(DravmorClips.Pounce, 20f, height: 4f, BossEffects.Feathers, dive: 0.35f);
        var duel = Duel.Create();
        return Boss(
            avatar,
            Physique.Light with { RunSpeed = 5.5f, Agility = 1.4f, Radius = 0.4f },
            EnemyTactics.Flanker(),
            [
                new(AttackSeries.Of(duel, AttackSeries.Within(7f))),
                new(AttackSeries.Of(duel, AttackSeries.Within(7f)).Then(duel)) { Defence = parry },
                new(AttackSeries.Of(BossMoves.Teleport(DravmorClips.Teleport), AttackSeries.Within(14f)).Then(pounce).Then(duel))
                {
                    Defence = parry,
                },
            ],
            Burst("Riposte", DravmorClips.Flourish, 17f, BossEffects.Feathers),
            armory.Rapier(avatar.Model));
    }

    private static AnimatorAction Quick(CommonAnimations common, KeyframeClip clip) => new(common.Clips[clip]) { FadeIn = 0.04f };
}
