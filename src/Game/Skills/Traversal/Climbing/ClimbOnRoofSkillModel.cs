using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Physics;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Bodies;

namespace Skyline.Skills.Traversal.Climbing;

/// <summary>The pull over the top of a wall.</summary>
public sealed class ClimbOnRoofSkillModel : ActiveSkillModel
{
    public required AnimatorTriggerInfo ClimbTrigger { get; init; }

    /// <summary>The collider during and after the pull.</summary>
    public required CharacterControllerConfig CharacterControllerConfig { get; init; }

    /// <summary>Seconds for the body to reach the roof and for the hands to take hold.</summary>
    public float TransitionDuration { get; init; }

    /// <summary>Each hand's distance from the line of the body.</summary>
    public float HandsSideOffset { get; init; }

    /// <summary>The hands' distance from the edge, toward the roof.</summary>
    public float HandsForwardOffset { get; init; }

    /// <summary>Where the edge lies, seen from the body standing on the roof.</summary>
    public Vector3 BodyOffset { get; init; }

    /// <summary>Set by the climbing state before each use.</summary>
    public Vector3 EdgePosition { get; set; }

    /// <inheritdoc cref="EdgePosition"/>
    public CastHit FloorHit { get; set; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new ClimbOnRoofSkill(unit, this, container.Resolve<IConfigProviderService>());
}
