using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;

namespace Skyline.Skills.Combat.Throws;

/// <summary>Settings shared by the skills that throw an object along an arc.</summary>
public abstract class AbstractThrowSkillModel : ActiveSkillModel
{
    /// <summary>Created in the hand and thrown; it carries the container of the skill's kind.</summary>
    public required ITemplate<AbstractThrowableContainer> ThrowObject { get; init; }

    /// <summary>The distance at which the flight takes <see cref="FlyDuration"/>; the time grows with the distance.</summary>
    public required float OptimalThrowDistance { get; init; }

    /// <summary>In seconds.</summary>
    public required float FlyDuration { get; init; }

    /// <summary>The height of the arc above the landing point.</summary>
    public float MaxHeight { get; init; }

    /// <summary>The arc's height from 0 to 1 over the flight from 0 to 1.</summary>
    public required Curve HeightCurve { get; init; }

    /// <summary>Its "throw" event releases the object.</summary>
    public required AnimatorTriggerInfo ThrowTrigger { get; init; }

    /// <summary>Makes the object ignore contacts and break only at the end of its flight.</summary>
    public bool DisableCollisionsDetect { get; init; }

    /// <summary>How far ahead the object lands without a target.</summary>
    public float ThrowDistance { get; init; } = 5f;
}
