using Skyline.Skills.Framework;

namespace Skyline.Movement.States.Gliding;

/// <summary>The speeds of a steered descent, in metres per second.</summary>
public sealed class ParachuteMovementSettings
{
    /// <summary>Its family names the lift button.</summary>
    public required ActiveSkillModel LiftForceSkillModel { get; init; }

    /// <summary>Rising, with the lift button held and the stick forward.</summary>
    public float LiftSpeed { get; init; }

    /// <summary>Sinking with the stick forward.</summary>
    public float FallSpeed { get; init; }

    /// <summary>Sinking otherwise.</summary>
    public float FallFastSpeed { get; init; }

    /// <summary>The dot product with the camera's direction above which the stick counts as forward.</summary>
    public float DotToMoveForward { get; init; }

    /// <summary>Drifting with the stick released.</summary>
    public float MinForwardSpeed { get; init; }

    /// <summary>Flying with the stick forward.</summary>
    public float DefaultForwardSpeed { get; init; }

    /// <summary>Flying with the stick anywhere else.</summary>
    public float DefaultBackwardSpeed { get; init; }

    /// <summary>The acceleration toward these speeds.</summary>
    public float VelocityChangeSpeed { get; init; }

    /// <summary>The roll in a turn, in degrees.</summary>
    public float TargetRoll { get; init; } = 25f;

    /// <summary>In degrees per second.</summary>
    public float RollSpeed { get; init; } = 1f;

    /// <inheritdoc cref="RollSpeed"/>
    public float TurnSpeed { get; init; }
}
