using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Effects;
using Skyline.Skills.Combat.Throws;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Bosses.Morgen;

/// <summary>The chemist whose fog makes people sign things: a flask, then a step through the fog, then three flasks.</summary>
public sealed class MorgenDefinition : BossDefinition
{
    public static readonly UnitId Id = new("BossMorgen");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Id.ToString(), static () => new MorgenDesign()),
    ];

    public override int Health => 380;

    public override AnimationSet CreateAnimations(CommonAnimations common) =>
        WithStance(common, MorgenClips.Stance, PersonalityClips.GracefulWalk)
            .WithStages(common.Clips, MorgenClips.Stance, MorgenClips.Open, MorgenClips.Rally, BossSounds.Bubbles)
            .On(MorgenClips.Toss, common.Clips[MorgenClips.Throw], common.Clips[MorgenClips.QuickThrow])
            .On(MorgenClips.Teleport, common.Clips[MorgenClips.Vanish], common.Clips[MorgenClips.Appear])
            .On(MorgenClips.Spill, common.Clips[MorgenClips.Smash]);

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory)
    {
        var (flask, range) = (Flasks.CreateTemplate(avatar.Model), AttackSeries.Within(13f));
        return Boss(
            avatar,
            Physique.Light with { RunSpeed = 5f },
            EnemyTactics.Flanker(),
            [
                new(AttackSeries.Of(CreateToss("Flask", flask, variant: 0), range)),
                new(AttackSeries.Of(BossMoves.Teleport(MorgenClips.Teleport), range)
                    .Then(Burst("Ambush", MorgenClips.Spill, 24f, BossEffects.Fog))),
                new(AttackSeries.Of(CreateToss("FirstFlask", flask, variant: 0), range)
                    .Then(CreateToss("SecondFlask", flask, variant: 1)).Then(CreateToss("ThirdFlask", flask, variant: 1))),
            ],
            Burst("Spill", MorgenClips.Spill, 22f, BossEffects.Fog));
    }

    private static ThrowPoisonSkillModel CreateToss(string key, Template<PoisonContainer> flask, int variant) => new()
    {
        Key = key,
        BreakPriority = HitPriority.Unstoppable,
        SearchConfig = EnemyAttacks.AnyTarget(reach: 25f),
        ThrowObject = flask,
        MeshSpawnBone = HumanBone.RightHand,
        ThrowTrigger = MorgenClips.Toss[variant],
        OptimalThrowDistance = 6f,
        FlyDuration = 0.9f,
        MaxHeight = 3.5f,
        HeightCurve = EnemyAttacks.Arc(),
        DisableCollisionsDetect = true,
        PoisonSettings = new PoisonSettings { Duration = 5.6f, AttacksCount = 7, Damage = CreateFumes() },
    };

    /// <summary>They colour their victim instead of holding it, so that it can walk out of the pool.</summary>
    private static DamageObject CreateFumes() => new()
    {
        Data = new DamageData { Damage = 6f },
        Effects = new DamageEffects { Effect = new EffectSelector(EffectTags.Hit), Sound = BossSounds.Bubbles, ShakeCamera = 0.2f },
        Reactions = new ReactionsDataPack { Reactions = [new PoisonHitReactionData { Duration = 0.5f, Color = BossEffects.Poison * 2f }] },
    };
}
