using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Content.Controls;
using Skyline.Content.Effects;
using Skyline.Content.Heroes.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Input;
using Skyline.Skills.Graph;
using Skyline.Skills.Graph.Authoring;
using Skyline.Skills.Graph.Nodes.Hits;
using Skyline.Skills.Graph.Nodes.Members;
using Skyline.Skills.Graph.Nodes.ObjectMotion;
using Skyline.Skills.Graph.Nodes.Providers;
using Skyline.Skills.Graph.Nodes.Queries;
using Skyline.Skills.Graph.Nodes.UnitMotion;
using Skyline.Skills.Graph.Nodes.Visuals;
using Skyline.Skills.Graph.Variables.Types;
using static Skyline.Skills.Graph.Authoring.Steps;

namespace Skyline.Content.Heroes.Valdric.Skills;

/// <summary>The shield flies out to a foe, strikes all around him, and comes back to the hand.</summary>
public static class ThrowShield
{
    public static ContextBasedSkillModel Create() => new()
    {
        Key = "ThrowShield",
        SkillFamily = SkillFamilies.Shoot,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 5f,
        SearchConfig = TargetSearches.Around(18f),
        Context = CreateGraph(),
    };

    private static SkillContext CreateGraph()
    {
        var graph = new SkillGraphBuilder("ThrowShield");
        var target = graph.Variable("Target", new UnitSharedVariable());
        var shield = graph.Variable("Shield", new TransformSharedVariable());
        var impact = graph.Variable("Impact", new Vector3SharedVariable());
        var length = graph.Variable("Length", new FloatSharedVariable());
        var glint = new EffectPreset("Shield") { Effect = new EffectSelector(EffectTags.Hit), Lifetime = 1f, Bone = HumanBone.LeftHand };
        var hand = new BonePositionProvider { Unit = graph.Unit, Bone = HumanBone.LeftHand };
        var turningPoint = new Vector3PositionProviderTaskNode { Vector = impact };

        return graph.Build(
            [
                new SelectArrayElementTaskNode { Array = graph.Targets, OutputElement = target },

                // Aimed before the wind-up, during which the foe may be removed.
                new UnitParametersTaskNode { Unit = target, Bone = HumanBone.Chest, BonePosition = impact },
                new TurnToTargetTaskNode { Target = target, IgnoreMovementState = true },
                new PlayAnimationTaskNode { Animation = Triggers.Power[2], Duration = length },
                UntilEvent(AnimatorEventsConfig.THROW, timeout: length),
                new CreateEffectTaskNode { Effect = glint, PlayEffect = true, OutputEffect = shield },
                new MoveByCurveTaskNode
                {
                    MovedObject = shield, StartPosition = hand, TargetPosition = turningPoint, Duration = 0.3f,
                    Curve = Curve.Smooth((0f, 0f), (0.5f, 0.7f), (1f, 1f)),
                },
                new SplashDamageTaskNode { Damage = ComboHits.Final(Triggers.Power[2], 20f), ExplosionPoint = impact, Radius = 2.5f },
                new MoveToTargetTaskNode { MovedObject = shield, StartPosition = turningPoint, TargetPosition = hand, Speed = 40f },
            ]);
    }
}
