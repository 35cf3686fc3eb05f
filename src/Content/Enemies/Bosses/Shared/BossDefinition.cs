using System.Numerics;
using Skyline.Ai.Series;
using Skyline.Ai.Tactics;
using Skyline.Combat.Reactions;
using Skyline.Combat.Weapons;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Metagame.Core.Info;
using Skyline.Presentation.Animation;
using Skyline.Skills.Combat.Melee;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Skills.Graph;
using Skyline.Skills.Graph.Authoring;
using Skyline.Skills.Graph.Nodes.Conditions;
using Skyline.Skills.Graph.Nodes.Control;
using Skyline.Skills.Graph.Nodes.Visuals;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;
using Skyline.Units.Presets;
using Skyline.Units.Stats;

namespace Skyline.Content.Enemies.Bosses.Shared;

/// <summary>An enemy with three stages, whose attacks can't be interrupted and who stands open after each series.</summary>
public abstract class BossDefinition : EnemyDefinition
{
    /// <summary>The skill key of the pause after a series.</summary>
    public const string OpeningKey = "Opening";

    private static readonly UnitAttribute[] Attributes =
    [
        UnitAttributesUtility.Boss, UnitAttributesUtility.IgnoreKnockDown, UnitAttributesUtility.IgnoreDropWeapon,
        UnitAttributesUtility.IgnoreFallDamage,
    ];

    public override ModelDetail Detail => ModelDetail.Boss;

    /// <summary>The gesture with which a boss ends a talk and begins the fight.</summary>
    public static ContextBasedSkillModel CreateFlourish()
    {
        var graph = new SkillGraphBuilder("Flourish");
        var length = graph.Variable("Length", new FloatSharedVariable());
        return new ContextBasedSkillModel
        {
            Key = "Flourish",
            Context = graph.Build([new PlayAnimationTaskNode { Animation = BossClips.Rally[0], Duration = length }, Steps.Delay(length)]),
        };
    }

    /// <param name="avatar">The boss's body.</param>
    /// <param name="physique">His speed and size.</param>
    /// <param name="tactics">How he moves between series.</param>
    /// <param name="stages">From full health down.</param>
    /// <param name="retaliation">His answer to a hero who keeps striking outside an opening.</param>
    /// <param name="weapon">What he holds.</param>
    /// <param name="rest">Seconds between an opening and the next series, at least.</param>
    protected static UnitPreset Boss(
        Avatar avatar, Physique physique, EnemyMovementTacticSettings tactics, BossStage[] stages, SplashSkillModel retaliation,
        WeaponPreset? weapon = null, float rest = 0.4f)
    {
        var opening = CreateOpening();
        var behaviour = EnemyBehaviours.Boss(
            tactics, rest, [.. stages.SelectMany((stage, i) => stage.Series.Select(series => From(i, series).Then(opening)))]);
        behaviour.Stages.AddRange(stages.Select((stage, i) => new UnitStage
        {
            HealthBorders = new Vector2(stages.Length - i, stages.Length - i - 1) / stages.Length,
            EnableStageAnimation = BossClips.Rally,
            TransitionSkill = i > 0 ? stage.Series.FirstOrDefault()?.Skills[0].Skill : null,
            PassiveSkills = [.. stage.Defence.PassiveSkills],
            CounterReactions = stage.Defence.CounterReactions,
            CustomMovement = new(stage.IsFurious, CommonAnimations.FuryIdle, CommonAnimations.FuryIdle, CommonAnimations.FuryIdle),
        }));

        // It only staggers: the next series follows at once, and would hit a hero who is still getting up.
        retaliation.SplashAttack.Data.Attributes.Remove(DamageAttributesUtility.KnockDown);
        retaliation.SplashAttack.Reactions.Reactions[0] = new HitReactionData { HitIndex = 1 };
        var skills = new SkillsList { PassiveSkills = [new AddAttributesModel { Attributes = [.. Attributes] }] }
            .WithRetaliation(retaliation, afterHits: 2, cooldown: 0f, HitPriority.Unstoppable, countsPulls: true);
        var boss = Preset(avatar, physique, behaviour, weapon, skills);

        // Or the longest shocks and bonds would follow each other without a gap in which he can begin a series.
        boss.Stats.DynamicStats.AddRange(
            [new Stat(StatsUtility.STUN_RESISTANCE_FACTOR, 0.5f), new Stat(StatsUtility.WEB_DISABLE_RESISTANCE_FACTOR, 0.5f)]);
        return boss;
    }

    /// <summary>Adds the stance and the gaits of a furious stage.</summary>
    protected static AnimationSet WithFury(
        AnimationSet set, CommonAnimations common, KeyframeClip stance, IClipSource walk, IClipSource run, IClipSource back) =>
        WithStyle(set, common, CommonAnimations.FuryIdle, stance, walk, run, back);

    /// <summary>A blast around the boss, at the hit of its clip.</summary>
    protected static SplashSkillModel Burst(string key, AnimatorTriggerInfo animation, float damage, string effect) => new()
    {
        Key = key,
        BreakPriority = HitPriority.Unstoppable,
        SplashAttack = EnemyAttacks.Blast(animation, damage, BossEffects.BurstRadius - GroundMarker.BodyMargin),
        SplashEffectUnderFeet = effect,
    };

    private static SkillsSeriesConfig From(int stage, SkillsSeriesConfig series) => new()
    {
        IsAvailable = new UnitHealthStageCondition { UnitStage = LogicOperator.MoreOrEqual, Stage = stage },
        Skills = series.Skills,
    };

    /// <summary>Hits don't end it, but the next stage does, in which the boss can't be hurt.</summary>
    private static ContextBasedSkillModel CreateOpening()
    {
        var graph = new SkillGraphBuilder(OpeningKey);
        var length = graph.Variable("Length", new FloatSharedVariable());
        var isRallying = new IsUnitPassConditionTaskNode
        {
            Unit = graph.Unit,
            ConditionPreset = new UnitConditionPreset { Condition = AttributeConditions.Has(UnitAttributesUtility.Invulnerable) },
        };
        return new ContextBasedSkillModel
        {
            Key = OpeningKey,
            BreakPriority = HitPriority.Unstoppable,
            Context = graph.Build(
            [
                new PlayAnimationTaskNode { Animation = BossClips.Open[0], Duration = length },
                Steps.Meanwhile(Steps.Until(isRallying), new InterruptSkillTaskNode()),
                Steps.Delay(length),
            ]),
        };
    }
}
