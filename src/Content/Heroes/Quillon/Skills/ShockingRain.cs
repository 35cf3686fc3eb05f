using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared;
using Skyline.Engine.Animation;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Graph;
using Skyline.Skills.Graph.Authoring;
using Skyline.Skills.Graph.Nodes.Arithmetic;
using Skyline.Skills.Graph.Nodes.Conditions;
using Skyline.Skills.Graph.Nodes.Launchers;
using Skyline.Skills.Graph.Nodes.Members;
using Skyline.Skills.Graph.Nodes.Providers;
using Skyline.Skills.Graph.Nodes.Queries;
using Skyline.Skills.Graph.Nodes.Visuals;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units.Conditions;
using static Skyline.Skills.Graph.Authoring.Steps;

namespace Skyline.Content.Heroes.Quillon.Skills;

/// <summary>Two bolts for each foe in reach: one at him, and one that curves, left and right in turn, to the first alive.</summary>
public static class ShockingRain
{
    public static ContextBasedSkillModel Create() => new()
    {
        Key = "ShockingRain",
        SkillFamily = SkillFamilies.Shoot,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 8f,
        SearchConfig = TargetSearches.FromTheGround(16f),
        Context = CreateGraph(),
    };

    private static SkillContext CreateGraph()
    {
        var graph = new SkillGraphBuilder("ShockingRain");
        var index = graph.Variable("Index", new IntSharedVariable());
        var target = graph.Variable("Target", new UnitSharedVariable());
        var isLeft = graph.Variable("Is left", new BoolSharedVariable());
        var length = graph.Variable("Length", new FloatSharedVariable());
        var alive = new UnitConditionPreset { Condition = AttributeConditions.IsAlive };
        var bolt = Shocks.Ranged(9f, seconds: 1.2f);
        Step SelectTarget() => new SelectArrayElementTaskNode { Array = graph.Targets, ElementIndex = index, OutputElement = target };
        Step Launch(AbstractProjectileMovementGeneratorTaskNode flight) => new LaunchProjectileTaskNode
        {
            ProjectileName = QuillonEffects.Bolt, ProjectileLifetime = 2f, Damage = bolt, MovementNode = flight,
            DestroyOnHit = true, ReceiveDamage = true, HitBots = true,
            StartPosition = new BonePositionProvider { Unit = graph.Unit, Bone = HumanBone.RightHand },
            Direction = new UnitRootRotationProvider { Unit = graph.Unit },
        };

        return graph.Build(
        [
            new PlayAnimationTaskNode { Animation = QuillonClips.Rain[0], Duration = length },
            UntilEvent(AnimatorEventsConfig.SHOOT, timeout: length),
            new SortUnitsListTaskNode { Units = graph.Targets, ConditionPreset = alive },
            new IntegerOperationTaskNode { Action = MathOperator.Set, Value2 = 0, Result = index },
            SelectTarget(),
            While(
                new CompareIsNullTaskNode { Value = target, Not = true },
                Launch(new ToUnitProjectileMovementGeneratorTaskNode { Target = target, Bone = HumanBone.Chest, MovementSpeed = 26f }),
                Launch(new ToUnitsListProjectileMovementGeneratorTaskNode
                {
                    Unit = graph.Unit, Targets = graph.Targets, Bone = HumanBone.Chest, IsLeft = isLeft, MovementSpeed = 18f,
                }),
                If(
                    new BoolConditionTaskNode { Value = isLeft },
                    new SetBool { BoolValue = false, OutputValue = isLeft },
                    otherwise: new SetBool { BoolValue = true, OutputValue = isLeft }),
                Delay(0.08f),
                new IntegerOperationTaskNode { Value1 = index, Action = MathOperator.Add, Value2 = 1, Result = index },
                SelectTarget()),
            Delay(0.3f),
        ]);
    }
}
