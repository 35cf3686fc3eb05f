using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Input;
using Skyline.Presentation.Webs;
using Skyline.Skills.Traversal.Zipping;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Traversal.Walls;

/// <summary>Takes a hero higher up the wall, flat against it, and lets him run on.</summary>
public sealed class WallRunningSimplyJumpWebSkill(
    IUnit unit, WallRunningSimplyJumpWebSkillModel data, IConfigProviderService configProviderService, IWebSpawner webSpawner)
    : AbstractWallWebJumpSkill<WallRunningSimplyJumpWebSkillModel>(unit, data, configProviderService, webSpawner)
{
    protected override void OnUse(ButtonState buttonState)
    {
        // The next start of a wall run takes it away.
        Unit.State.Attributes.TryApply(UnitAttributesUtility.WallRunningJump);
        base.OnUse(buttonState);
    }

    protected override IEnumerator ShowFlight()
    {
        ZipAnimation.ShowFlyStyle(Unit.Animator, Data.ZipConfig);
        yield break;
    }

    protected override IEnumerator Arrive()
    {
        Unit.State.Attributes.TryApply(UnitAttributesUtility.WallRunning);
        yield break;
    }

    protected override Vector3 GetLaunchVelocity() => Maths.Up * GetLaunchSpeed(Data.MinimalHeightOverTargetPoint);

    protected override Vector3 Guide(Vector3 velocity) => Maths.ProjectOnPlane(velocity, WallNormal);
}
