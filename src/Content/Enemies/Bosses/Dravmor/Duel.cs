using System.Numerics;
using Skyline.Content.Combat;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Graph;
using Skyline.Skills.Graph.Authoring;
using Skyline.Skills.Graph.Nodes.Arithmetic;
using Skyline.Skills.Graph.Nodes.Conditions;
using Skyline.Skills.Graph.Nodes.Hits;
using Skyline.Skills.Graph.Nodes.Members;
using Skyline.Skills.Graph.Nodes.UnitMotion;
using Skyline.Skills.Graph.Nodes.Visuals;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units.Attributes;
using static Skyline.Skills.Graph.Authoring.Steps;

namespace Skyline.Content.Enemies.Bosses.Dravmor;

/// <summary>Dravmor's lunge, and the combo that follows it for as long as his opponent stays in front of his blade.</summary>
public static class Duel
{
    public static ContextBasedSkillModel Create() => new()
    {
        Key = "Duel",
        SkillFamily = SkillFamilies.Attack,
        BreakPriority = HitPriority.Unstoppable,
        SearchConfig = EnemyAttacks.AnyTarget(16f),
        Context = CreateGraph(),
    };

    private static SearchUnitConfig InReach() => new()
    {
        UnitConditions = AttributeConditions.IsAlive,
        TargetConditions = AttributeConditions.IsAlive,
        ScanMethod = VolumeScanMethod.Mesh,
        MeshScanVolumeConfig = new MeshScanVolumeConfig
        {
            Direction = SearchDirection.Forward, AvailableDistance = new Vector2(0f, 2.6f), EllipseSegments = 8,
            CloseEllipse = new Vector2(2f, 4f), FarEllipse = new Vector2(3f, 4f),
        },
    };

    private static SkillContext CreateGraph()
    {
        var graph = new SkillGraphBuilder("Duel");
        var target = graph.Variable("Target", new UnitSharedVariable());
        var index = graph.Variable("Index", new IntSharedVariable());
        var attack = graph.Variable("Attack", new DamageSharedVariable());
        var animation = graph.Variable("Animation", new AnimationTriggerSharedVariable());
        var length = graph.Variable("Length", new FloatSharedVariable());
        var combo = new ComboModel
        {
            Attacks =
            [
                ComboHits.Light(DravmorClips.Cut[0], 5f, hit: 3), ComboHits.Light(DravmorClips.Cut[1], 5f, hit: 2),
                ComboHits.Final(DravmorClips.Cut[2], 9f),
            ],
        };
        var lunge = new DashConfig
        {
            PlayPrepare = true, PrepareAnimation = DravmorClips.Lunge[0],
            JumpAnimation = DravmorClips.Lunge[1], DamageAnimation = DravmorClips.Lunge[2],
            JumpCurve = Curve.Smooth((0f, 0f), (0.6f, 0.9f), (1f, 1f)), JumpToTargetOffset = 0.8f,
            Damage = ComboHits.Light(DravmorClips.Lunge[2], 9f, hit: 1),
        };

        return graph.Build(
        [
            new SelectArrayElementTaskNode { Array = graph.Targets, OutputElement = target },
            new TurnToTargetTaskNode { Target = target, IgnoreMovementState = true },
            new DashTaskNode { Target = target, DashConfig = lunge },
            new IntegerOperationTaskNode { Action = MathOperator.Set, Value2 = 0, Result = index },
            While(
                new IsUnitValidTaskNode { Unit = graph.Unit, Target = target, SearchConfig = InReach() },
                new DamageSelectorTaskNode { Combo = combo, AttackIndex = index, OutputDamage = attack },
                new FieldSelectorTaskNode { Source = attack, FieldRoute = "AttackTrigger", Result = animation },
                new PlayAnimationTaskNode { Animation = animation, Duration = length },
                Meanwhile(UntilEvent(AnimatorEventsConfig.CHECK_FOR_HIT), new CheckForHitTaskNode { Damage = attack }),
                Delay(length),
                If(new HasDamageAttributeTaskNode { Damage = attack, Attribute = DamageAttributesUtility.KnockDown }, End()),
                new IntegerOperationTaskNode { Value1 = index, Action = MathOperator.Add, Value2 = 1, Result = index }),
        ]);
    }
}
