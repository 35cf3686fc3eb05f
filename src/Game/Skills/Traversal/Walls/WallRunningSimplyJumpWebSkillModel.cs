using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Webs;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Walls;

/// <summary>A jump on strands higher up the same wall.</summary>
public sealed class WallRunningSimplyJumpWebSkillModel : AbstractWallWebJumpSkillModel
{
    public float MinimalHeightOverTargetPoint { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new WallRunningSimplyJumpWebSkill(unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IWebSpawner>());
}
