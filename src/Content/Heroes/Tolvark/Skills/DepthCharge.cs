using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Controls;
using Skyline.Content.Effects;
using Skyline.Content.Heroes.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Effects;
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

/// <summary>The improved ultimate: a leap onto the nearest foe, and a blast that fells all around him.</summary>
public static class DepthCharge
{
    public static ContextBasedSkillModel Create() => new()
    {
        Key = "FatalityImproved",
        SkillFamily = SkillFamilies.Ultimate,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Unstoppable,
        SearchConfig = TargetSearches.Within(14f, AttributeConditions.IsAlive, TargetSearches.IsOnFeet, needsUltimate: true),
        Context = CreateGraph(),
    };

    private static SkillContext CreateGraph()
    {
        var graph = new SkillGraphBuilder("FatalityImproved");
        var target = graph.Variable("Target", new UnitSharedVariable());
        var position = graph.Variable("Position", new Vector3SharedVariable());
        var slam = Triggers.Power[0];
        var blast = new EffectPreset("Depth charge") { Effect = new EffectSelector(EffectTags.Explosion), Lifetime = 1.5f };
        Step Locate() => new UnitParametersTaskNode { Bone = HumanBone.Hips, BonePosition = position };
        Step InTheAir(bool isInAir) => Chain(
            new SetUnitGravityTaskNode { IsEnable = !isInAir },
            new SetUnitAttributeTaskNode { Attribute = UnitAttributesUtility.Invulnerable, AddAttribute = isInAir });

        return graph.Build(
            [
                Locate(),
                new SetValueTaskNode { Result = target },
                new GetClosestUnitTaskNode { Position = position, Units = graph.Targets, Target = target },
                new DropWeaponTaskNode { DropDirection = Maths.Up },
                new TurnToTargetTaskNode { Target = target, IgnoreMovementState = true },
                InTheAir(true),
                new JumpToUnitTaskNode
                {
                    Target = target, MoveAnimation = slam, Duration = 0.6f, TargetPositionOffset = new Vector3(1.1f, 0f, 0f),
                    HorizontalAxisCurve = Curve.Linear((0f, 0f), (1f, 1f)),
                    VerticalAxisCurve = Curve.Smooth((0f, 0f), (0.6f, 1f), (1f, 0f)), VerticalOffset = 2.5f,
                },
                Locate(),
                new CreatePoolEffectTaskNode { Effect = blast },
                new ShakeCameraTaskNode { ShakeFactor = 2f },
                new SendDamageTaskNode { Receiver = target, Damage = ComboHits.Final(slam, 90f) },
                new SplashDamageExceptTargetTaskNode
                {
                    Target = target, Damage = ComboHits.Final(slam, 45f), ExplosionPoint = position, Radius = 6f,
                },
                InTheAir(false),
                Delay(0.6f),
            ],
            onInterrupt: [InTheAir(false)]);
    }
}
