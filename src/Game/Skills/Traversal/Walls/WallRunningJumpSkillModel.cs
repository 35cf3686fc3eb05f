using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Skills.Traversal.Walls;

/// <summary>How a hero jumps off a wall, or over its top.</summary>
public sealed class WallRunningJumpSkillModel : ActiveSkillModel
{
    /// <summary>The least speed of a jump.</summary>
    public float JumpForce { get; init; }

    /// <summary>The most speed that a hero takes along from the wall.</summary>
    public float MaxJumpForce { get; init; }

    /// <summary>Shows every jump onto a roof as one straight up.</summary>
    public bool SimplifyJumpUpAngle { get; init; }

    public List<WallRunningJumpSettings> JumpConfigurations { get; init; } = [];

    public List<WallRunningJumpSettings> BackflipConfigurations { get; init; } = [];

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new WallRunningJumpSkill(unit, this, container.Resolve<IConfigProviderService>());

    public WallRunningJumpSettings? GetJumpConfig(float angle) => JumpConfigurations.Find(config => config.AngleRange.IsBetween(angle));

    public WallRunningJumpSettings? GetBackflipConfig(float angle) =>
        BackflipConfigurations.Find(config => config.AngleRange.IsBetween(angle));
}
