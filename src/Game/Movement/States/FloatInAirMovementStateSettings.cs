using Skyline.Skills.Traversal.Hovering;
using Skyline.Utilities.Transitions;

namespace Skyline.Movement.States;

/// <summary>Hovering on jets.</summary>
public sealed class FloatInAirMovementStateSettings
{
    /// <summary>Its family names the up button.</summary>
    public required TolvarkJumpSkillModel AltitudeIncreasingSkill { get; init; }

    /// <summary>Its family names the down button.</summary>
    public required AltitudeReductionSkillModel AltitudeReductionSkill { get; init; }

    /// <summary>Metres a second up and down.</summary>
    public float VerticalSpeed { get; init; }

    /// <summary>Metres a second with a full stick, and the top speed in any direction.</summary>
    public float HorizontalSpeed { get; init; }

    /// <summary>A factor on <see cref="VelocityTransitionSettings"/>.</summary>
    public float Acceleration { get; init; }

    /// <summary>The acceleration by speed; the full scale is the unit's maximum fall speed.</summary>
    public required FloatTransitionSettings VelocityTransitionSettings { get; init; }

    /// <summary>Degrees a second toward the camera's heading.</summary>
    public float TurnBodySpeed { get; init; }

    /// <summary>The stick changes the altitude only while the camera looks within so many degrees of straight up or down.</summary>
    public float IgnoreVerticalMovementAngle { get; init; }

    /// <summary>The animator float of the lean to the side.</summary>
    public string FlyXDirectionParameterName { get; init; } = "";

    /// <summary>The animator float of the lean ahead.</summary>
    public string FlyYDirectionParameterName { get; init; } = "";

    /// <summary>The animator float of rising and sinking.</summary>
    public string FlyZDirectionParameterName { get; init; } = "";

    /// <summary>The animator trigger that starts the hover.</summary>
    public string FlyParameterTrigger { get; init; } = "";

    /// <summary>The variant of that trigger.</summary>
    public int FlyParameterId { get; init; }

    /// <summary>How fast the lean follows the speed.</summary>
    public required FloatTransitionSettings InertiaTransitionSettings { get; init; }

    /// <summary>The power of the jets at rest, 0 to 1.</summary>
    public float MinimalThrusterPower { get; init; } = 0.25f;
}
