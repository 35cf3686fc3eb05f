using Skyline.Content.Combat;
using Skyline.Content.Heroes.Gromdar.Clips;
using Skyline.Content.Heroes.Gromdar.Effects;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Presentation.Input;
using Skyline.Skills.Graph;
using Skyline.Skills.Graph.Authoring;
using Skyline.Skills.Graph.Nodes.Arithmetic;
using Skyline.Skills.Graph.Nodes.Conditions;
using Skyline.Skills.Graph.Nodes.Control;
using Skyline.Skills.Graph.Nodes.Hits;
using Skyline.Skills.Graph.Nodes.Members;
using Skyline.Skills.Graph.Nodes.UnitMotion;
using Skyline.Skills.Graph.Nodes.Visuals;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;
using static Skyline.Skills.Graph.Authoring.Steps;

namespace Skyline.Content.Heroes.Gromdar.Skills;

/// <summary>A charge out of the run, which the stick steers and which fells whoever is in its way.</summary>
public static class RageRun
{
    public static ContextBasedSkillModel Create() => new()
    {
        Key = "RageRun",
        SkillFamily = SkillFamilies.Sprint,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 7f,
        AllowRun = true,
        SearchConfig = TargetSearches.Nobody(new UnitAndCondition
        {
            AndConditions = [ThreadTargets.IsGrounded, AttributeConditions.Has(UnitAttributesUtility.ControlledByJoystick)],
        }),
        Context = CreateGraph(),
    };

    private static SkillContext CreateGraph()
    {
        var graph = new SkillGraphBuilder("RageRun");
        var usualSpeed = graph.Variable("Usual speed, unscaled", new FloatSharedVariable());
        var speed = graph.Variable("Speed", new FloatSharedVariable());
        var scale = graph.Variable("Speed scale", new FloatSharedVariable());
        var dust = graph.Variable("Dust", new PoolableEffectSharedVariable());
        var ram = ComboHits.Final(GromdarAnimations.Charge, 22f).InBox(3f, 3f, ahead: 0f).With(GromdarSounds.Wallop);
        var isInAir = new IsUnitPassConditionTaskNode
        {
            Unit = graph.Unit,
            ConditionPreset = new UnitConditionPreset { Condition = AttributeConditions.Has(UnitAttributesUtility.InAir) },
        };

        Step RunAt(FloatSharedVariable newSpeed) =>
            new SetFieldValueTaskNode { EditedObject = graph.Unit, FieldRoute = "Movement/RunSpeed", NewValue = newSpeed };

        Step Read(string member, FloatSharedVariable result) =>
            new FieldSelectorTaskNode { Source = graph.Unit, FieldRoute = $"Movement/{member}", Result = result };

        // The player may set another scale while the hero charges.
        Step Scale(FloatSharedVariable from, MathOperator action, FloatSharedVariable to) => Chain(
            Read("SpeedScale", scale),
            new FloatOperationTaskNode { Value1 = from, Action = action, Value2 = scale, Result = to });

        Step Pose(bool isCharging) => new SetAnimationBoolTaskNode { Parameter = GromdarAnimations.IsCharging, Value = isCharging };

        Step CalmDown() => Chain(
            new StopLongAttackTaskNode(),
            new ReturnEffectTaskNode { Effect = dust },
            Pose(false),
            Scale(usualSpeed, MathOperator.Multiply, speed),
            RunAt(speed));

        return graph.Build(
            [
                Read("RunSpeed", speed),
                Scale(speed, MathOperator.Divide, usualSpeed),
                Pose(true),
                new PlayAnimationTaskNode { Animation = ram.AttackTrigger },
                new CreatePoolEffectTaskNode { Effect = GromdarEffects.DustTrail, OutputEffect = dust },
                new ShakeCameraTaskNode { ShakeFactor = 0.6f },

                // Just below the top speed, so that a run that is already faster loses nothing.
                RunAt(GromdarLeaps.TopSpeed - 0.5f),
                new TurnToJoystickTaskNode { Stick = graph.Joystick },
                new StartLongAttackTaskNode { Damage = ram },

                // Nobody starts to fall while a skill runs.
                Meanwhile(Until(isInAir), new InterruptSkillTaskNode()),
                Delay(2.5f),
                CalmDown(),
            ],
            onInterrupt: [CalmDown()]);
    }
}
