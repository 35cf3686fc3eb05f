using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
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
    /// <summary>Seconds each way, which the clip waits for.</summary>
    private const float FlightTime = 0.3f;

    public static ContextBasedSkillModel Create() => new()
    {
        Key = "ThrowShield",
        SkillFamily = SkillFamilies.Shoot,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 5f,
        SearchConfig = TargetSearches.FromTheGround(18f),
        Context = CreateGraph(),
    };

    private static SkillContext CreateGraph()
    {
        var graph = new SkillGraphBuilder("ThrowShield");
        var target = graph.Variable("Target", new UnitSharedVariable());
        var shield = graph.Variable("Shield", new TransformSharedVariable());
        var impact = graph.Variable("Impact", new Vector3SharedVariable());
        var length = graph.Variable("Length", new FloatSharedVariable());
        var flying = ValdricEffects.On(HumanBone.LeftHand, ValdricEffects.FlyingShield, seconds: 2f * FlightTime + 0.05f);
        var clang = ThreadHits.Knockdown(26f);
        clang.Effects.Sound = ValdricSounds.BrassClang;
        var hand = new BonePositionProvider { Unit = graph.Unit, Bone = HumanBone.LeftHand };
        var turningPoint = new Vector3PositionProviderTaskNode { Vector = impact };

        return graph.Build(
            [
                new SelectArrayElementTaskNode { Array = graph.Targets, OutputElement = target },

                // Aimed before the wind-up, during which the foe may be removed.
                new UnitParametersTaskNode { Unit = target, Bone = HumanBone.Chest, BonePosition = impact },
                new TurnToTargetTaskNode { Target = target, IgnoreMovementState = true },
                new PlayAnimationTaskNode { Animation = ValdricClips.Throw[1], Duration = length },
                UntilEvent(AnimatorEventsConfig.THROW, timeout: length),
                new CreateEffectTaskNode { Effect = flying, PlayEffect = true, OutputEffect = shield },
                new MoveByCurveTaskNode
                {
                    MovedObject = shield, StartPosition = hand, TargetPosition = turningPoint, Duration = FlightTime,
                    Curve = Curve.Smooth((0f, 0f), (0.5f, 0.7f), (1f, 1f)),
                },
                new SplashDamageTaskNode { Damage = clang, ExplosionPoint = impact, Radius = 2.5f },
                new MoveByCurveTaskNode
                {
                    MovedObject = shield, StartPosition = turningPoint, TargetPosition = hand, Duration = FlightTime,
                    Curve = Curve.Smooth((0f, 0f), (0.5f, 0.3f), (1f, 1f)),
                },
            ]);
    }
}
