using Skyline.Engine.Animation;
using Skyline.Skills.Traversal.Climbing;

namespace Skyline.Movement.States.Climbing;

/// <summary>How a unit crawls over walls and leaves them.</summary>
public sealed class ClimbMoveStateSettings
{
    /// <summary>The animation event that pins each limb to the wall.</summary>
    public IReadOnlyDictionary<Limb, string> AttachEvents { get; init; } = new Dictionary<Limb, string>();

    /// <summary>The animation event that releases each limb.</summary>
    public IReadOnlyDictionary<Limb, string> FreeEvents { get; init; } = new Dictionary<Limb, string>();

    /// <summary>Seconds in which a pinned limb reaches its weight.</summary>
    public float AttachDuration { get; init; }

    /// <summary>Seconds in which a released limb loses it.</summary>
    public float FreeDuration { get; init; }

    /// <summary>The IK weight of a pinned limb.</summary>
    public float IkPower { get; init; } = 0.4f;

    /// <summary>The highest step in the wall that is crossed.</summary>
    public float MaxClimbEdgeHeight { get; init; }

    public ClimbOnRoofSkillModel? ClimbOnRoofSkill { get; init; }

    public ClimbOnSurfaceSkillModel? ClimbOnSurfaceSkill { get; init; }
}
