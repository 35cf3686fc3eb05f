using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Walls;

/// <summary>How a hero comes from the ground or the air onto a wall.</summary>
public sealed class BeginWallRunningSkillModel : ActiveSkillModel
{
    /// <summary>The upward share of the way along the wall up to which the hero runs level.</summary>
    public float HorizontalDirectionFactor { get; init; }

    /// <summary>The share of the way that must go into the wall for the hero to run straight up.</summary>
    public float UpMovementFactor { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new BeginWallRunningSkill(unit, this, container.Resolve<IConfigProviderService>());
}
