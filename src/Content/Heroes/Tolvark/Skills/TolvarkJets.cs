using System.Numerics;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Combat;
using Skyline.Engine.Core.Numerics;
using Skyline.Movement.States;
using Skyline.Presentation.Input;
using Skyline.Skills.Traversal.Hovering;
using Skyline.Units.Attributes;

namespace Skyline.Content.Heroes.Tolvark.Skills;

/// <summary>Tolvark's jump and hover.</summary>
public sealed class TolvarkJets
{
    /// <summary>A tap hops. Held, or pressed in the air, it lights the jets; while they burn the button only means "up".</summary>
    public TolvarkJumpSkillModel Jump { get; } = new()
    {
        Key = "Tolvark",
        SkillFamily = SkillFamilies.Jump,
        UseButtonTrigger = ButtonState.Press | ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        JumpCondition = AttributeConditions.IsAlive,
        FloatInAirCondition = AttributeConditions.Has(UnitAttributesUtility.InAir),
        JumpFlyAnimation = Triggers.Jump,
        JumpLandingAnimation = Triggers.Land,
        JumpVerticalVelocity = 12f,
        EnableInputControls = true,
        HorizontalVelocityRange = new Vector2(0f, 1.5f),
        RotateSpeed = 300f,
        JoystickExtraSpeed = 0.15f,
        LandingTimeReduce = 0.3f,
    };

    public AltitudeReductionSkillModel Sink { get; } = new() { Key = "Tolvark", SkillFamily = SkillFamilies.Sprint };

    public FloatInAirMovementStateSettings CreateHover() => new()
    {
        AltitudeIncreasingSkill = Jump,
        AltitudeReductionSkill = Sink,
        VerticalSpeed = 13f,
        HorizontalSpeed = 24f,
        Acceleration = 1f,

        // A fall or a full flight is caught harder than a drift, so that he can stop over a roof.
        VelocityTransitionSettings = new(24f, 1f, Curve.Linear((0f, 0f), (0.5f, 0.5f), (1f, 2f))),
        TurnBodySpeed = 420f,

        // The camera rests at about 25 degrees below the horizon, which must still be level flight.
        IgnoreVerticalMovementAngle = 55f,
        FlyXDirectionParameterName = "HoverSide",
        FlyYDirectionParameterName = "HoverForward",
        FlyZDirectionParameterName = "HoverUp",
        FlyParameterTrigger = Triggers.Hover,
        InertiaTransitionSettings = new(3f, 1f, Curve.Constant(0f)),
    };
}
