using System.Numerics;
using Skyline.Combat.Reactions;
using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Core.Numerics;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Search;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;
using Skyline.Units.Targeting;

namespace Skyline.Content.Heroes.Shared;

/// <summary>Target searches shared by the heroes.</summary>
public static class TargetSearches
{
    /// <summary>Where the stick points counts more than who is near; without the stick, where the player looks.</summary>
    private static readonly TargetsSearchConfig ByIntent = new()
    {
        DistanceFactor = 0.4f,
        AngleFactor = Curve.Linear((0f, 0f), (0.25f, 0.6f), (1f, 4f)),
        ForwardType = ForwardVectorType.InputThenCameraForward,
    };

    /// <summary>Chest-high attacks would pass over a unit on the ground.</summary>
    public static readonly IUnitCondition IsOnFeet = AttributeConditions.LacksAll(
    [
        .. UnitAttributesUtility.DeadAttributes,
        UnitAttributesUtility.Laying, UnitAttributesUtility.FlyingUp, UnitAttributesUtility.FlyingDown,
    ]);

    /// <summary>On the ground, and no blow is throwing him off it: for gadgets so slow that the fall would cut them.</summary>
    public static IUnitCondition StandsFirm =>
        new UnitAndCondition { AndConditions = [ThreadTargets.IsGrounded, new IsNotKnockedDownCondition()] };

    /// <summary>Any standing enemy within reach.</summary>
    public static SearchUnitConfig Around(float reach) => Within(reach, AttributeConditions.IsAlive, IsOnFeet);

    /// <summary>Standing enemies within reach of a hero who fights on the ground.</summary>
    public static SearchUnitConfig InFight(float reach) => Within(
        reach,
        new UnitAndCondition
        {
            AndConditions =
            [
                ThreadTargets.IsGrounded,
                new UnitOrCondition { OrConditions = [.. UnitAttributesUtility.InBattleAttributes.Select(AttributeConditions.Has)] },
            ],
        },
        IsOnFeet);

    /// <summary>Enemies within reach that meet a condition, while the hero meets another.</summary>
    /// <param name="needsUltimate">The power isn't wasted on whom nothing hurts, such as a boss between two stages.</param>
    /// <param name="hitsAll">For attacks from which only walls protect; otherwise whoever stands in front does too.</param>
    public static SearchUnitConfig Within(
        float reach, IUnitCondition hero, IUnitCondition target, bool needsUltimate = false, int leastTargets = 1,
        bool hitsAll = false) => new()
        {
            RequiredEnergy = needsUltimate ? 1f : 0f,
            TargetsCount = (leastTargets, int.MaxValue),
            UseCustomObstaclesLayers = hitsAll,
            ObstaclesLayers = CombatLayers.Walls,
            UnitConditions = hero,
            TargetConditions = needsUltimate ? new UnitAndCondition { AndConditions = [AttributeConditions.CanBeHurt, target] } : target,
            ScanMethod = VolumeScanMethod.Angle,
            AngleScanVolumeConfig = new AngleScanVolumeConfig
            {
                AvailableDistance = new Vector2(0f, reach), HorizontalViewAngle = 180f, VerticalViewAngle = 180f,
            },
            CustomSearchConfig = ByIntent,
        };

    /// <summary>Outlines the enemy that the next attack would go for, within the reach that every hero has.</summary>
    public static SelectTargetConfig Outline() =>
        new() { Conditions = [new() { UnitCondition = new IsSteeredCondition(), SearchConfigs = [Around(12f)] }] };

    /// <summary>Allows an attack without a target on the ground only: in the air it would just break the flight.</summary>
    public static SearchUnitConfig NobodyOnTheGround() =>
        Nobody(AttributeConditions.LacksAll([.. UnitAttributesUtility.DeadAttributes, UnitAttributesUtility.InAir]));

    /// <summary>Needs no target, only a hero who meets a condition.</summary>
    public static SearchUnitConfig Nobody(IUnitCondition hero) => new()
    {
        TargetsCount = (0, 0),
        UnitConditions = hero,
        TargetConditions = IsOnFeet,
        ScanMethod = VolumeScanMethod.Angle,
    };

    /// <summary>Standing enemies within reach of a hero who is on the ground.</summary>
    public static SearchUnitConfig FromTheGround(float reach) => Within(reach, ThreadTargets.IsGrounded, IsOnFeet);

    /// <summary>With full focus: one enemy that can be finished. Whoever is nearly beaten comes last.</summary>
    public static List<SearchUnitConfig> ForUltimate(float reach, IUnitCondition hero) =>
    [
        .. new[] { 0.65f, 0.3f, 0f }.Select(health => Within(
            reach, hero,
            new UnitAndCondition { AndConditions = [ThreadTargets.IsFinishable, new UnitHealthCondition { Health = health }] },
            needsUltimate: true)),
    ];

    /// <summary>With full focus: a crowd of any kind.</summary>
    public static SearchUnitConfig ForUltimateOnCrowd(float reach) =>
        Within(reach, ThreadTargets.IsGrounded, IsOnFeet, needsUltimate: true, leastTargets: 3, hitsAll: true);

    /// <summary>With full focus: an enemy who can be hurt, but not thrown.</summary>
    public static List<SearchUnitConfig> ForUltimateOnImmovable(float reach, IUnitCondition hero) =>
        [Within(reach, hero, ThreadTargets.IsImmovable, needsUltimate: true)];

    /// <summary>Until he leaves the ground, only the reaction tells a knockdown from a flinch.</summary>
    private sealed class IsNotKnockedDownCondition : IUnitCondition
    {
        public bool IsPassed(IUnit unit) =>
            unit.CombatManager.ReactionManager.GetReaction<KnockdownReaction>().Status != SkillStatus.Running;
    }
}
