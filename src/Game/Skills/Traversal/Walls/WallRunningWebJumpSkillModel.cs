using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Webs;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Walls;

/// <summary>A jump on strands from a wall over its edge onto the roof.</summary>
public sealed class WallRunningWebJumpSkillModel : AbstractWallWebJumpSkillModel
{
    /// <summary>Metres a second toward the roof, added at the height of the edge.</summary>
    public float PushToRoofForce { get; init; }

    /// <summary>Seconds in which the hero turns to the roof.</summary>
    public float ResetForwardDuration { get; init; }

    public float MinimalHeightOverRoof { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => new WallRunningWebJumpSkill(
        unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IWebSpawner>(), container.Resolve<ICameraManager>());
}
