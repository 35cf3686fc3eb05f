using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Physics;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Climbing;

/// <summary>The move round an edge onto another steep surface.</summary>
public sealed class ClimbOnSurfaceSkillModel : ActiveSkillModel
{
    /// <summary>In seconds.</summary>
    public float TransitionDuration { get; init; }

    /// <summary>The animator's climb speed meanwhile; at most 1 takes effect.</summary>
    public float AnimationSpeed { get; init; } = 1f;

    /// <summary>Seconds in which a pinned hand reaches its weight.</summary>
    public float AttachDuration { get; init; }

    /// <summary>Seconds in which a released limb loses it.</summary>
    public float FreeDuration { get; init; }

    /// <summary>The IK weight of a pinned hand.</summary>
    public float IkPower { get; init; } = 0.8f;

    /// <summary>Set by the climbing state before each use.</summary>
    public IReadOnlyDictionary<Limb, string> AttachEvents { get; set; } = new Dictionary<Limb, string>();

    /// <inheritdoc cref="AttachEvents"/>
    public IReadOnlyDictionary<Limb, string> FreeEvents { get; set; } = new Dictionary<Limb, string>();

    /// <inheritdoc cref="AttachEvents"/>
    public CastHit FloorHit { get; set; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new ClimbOnSurfaceSkill(unit, this, container.Resolve<IConfigProviderService>());
}
