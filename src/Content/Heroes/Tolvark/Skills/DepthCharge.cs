using System.Numerics;
using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Tolvark.Clips;
using Skyline.Content.Heroes.Tolvark.Effects;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Input;
using Skyline.Skills.Graph;
using Skyline.Skills.Graph.Authoring;
using Skyline.Skills.Graph.Nodes.Hits;
using Skyline.Skills.Graph.Nodes.Members;
using Skyline.Skills.Graph.Nodes.Queries;
using Skyline.Skills.Graph.Nodes.UnitChanges;
using Skyline.Skills.Graph.Nodes.UnitMotion;
using Skyline.Skills.Graph.Nodes.Visuals;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units.Attributes;
using static Skyline.Skills.Graph.Authoring.Steps;

namespace Skyline.Content.Heroes.Tolvark.Skills;

/// <summary>The improved ultimate: up on the jets and down onto the nearest enemy, with a blast that fells all around.</summary>
public static class DepthCharge
{
    public static ContextBasedSkillModel Create() => new()
    {
        Key = "FatalityImproved",
        SkillFamily = SkillFamilies.Ultimate,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Ultimate,
        SearchConfig = TargetSearches.Within(14f, AttributeConditions.IsAlive, TargetSearches.IsOnFeet, needsUltimate: true),
        Context = CreateGraph(),
    };

    private static SkillContext CreateGraph()
    {
        var graph = new SkillGraphBuilder("FatalityImproved");
        var target = graph.Variable("Target", new UnitSharedVariable());
        var position = graph.Variable("Position", new Vector3SharedVariable());
        var camera = graph.Variable("Camera", new PoolableEffectSharedVariable());
        var reactions = graph.Variable("Reactions", new ObjectSharedVariable());
        var slam = TolvarkAnimations.Plunge;
        Step Locate() => new UnitParametersTaskNode { Bone = HumanBone.Hips, BonePosition = position };
        Step InTheAir(bool isInAir) => Chain(
            new SetUnitGravityTaskNode { IsEnable = !isInAir },
            new SetUnitAttributeTaskNode { Attribute = UnitAttributesUtility.Invulnerable, AddAttribute = isInAir });

        return graph.Build(
            [
                new FieldSelectorTaskNode { Source = graph.Unit, FieldRoute = "CombatManager/ReactionManager", Result = reactions },
                new InvokeMethodTaskNode { SelectedObject = reactions, Method = "InterruptAll" },
                Locate(),
                new SetValueTaskNode { Result = target },
                new GetClosestUnitTaskNode { Position = position, Units = graph.Targets, Target = target },
                new DropWeaponTaskNode { DropDirection = Maths.Up },
                new TurnToTargetTaskNode { Target = target, IgnoreMovementState = true },
                InTheAir(true),
                new CreatePoolEffectTaskNode { Effect = TolvarkEffects.PlungeCamera, OutputEffect = camera },
                new JumpToUnitTaskNode
                {
                    Target = target, MoveAnimation = slam[0], Duration = TolvarkPowerClips.PlungeTime,
                    TargetPositionOffset = new Vector3(1.1f, 0f, 0f),
                    HorizontalAxisCurve = Curve.Smooth((0f, 0f), (0.45f, 0.2f), (0.85f, 0.9f), (1f, 1f)),
                    VerticalAxisCurve = Curve.Smooth((0f, 0f), (0.1f, 0.02f), (0.45f, 0.9f), (0.75f, 1f), (0.9f, 0.6f), (1f, 0f)),
                    VerticalOffset = 6f,
                },
                Locate(),
                new CreatePoolEffectTaskNode { Effect = TolvarkEffects.DepthCharge },
                new ShakeCameraTaskNode { ShakeFactor = 2.6f },
                new SendDamageTaskNode { Receiver = target, Damage = ComboHits.Final(slam, 110f).With(DamageAttributesUtility.NoFocus) },
                new SplashDamageExceptTargetTaskNode
                {
                    Target = target, Damage = ComboHits.Final(slam, 70f).With(DamageAttributesUtility.NoFocus), ExplosionPoint = position,
                    Radius = 8f,
                },
                Delay(0.35f),
                new ReturnEffectTaskNode { Effect = camera },
                Delay(0.3f),
                InTheAir(false),
            ],
            onInterrupt: [new ReturnEffectTaskNode { Effect = camera }, InTheAir(false)]);
    }
}
