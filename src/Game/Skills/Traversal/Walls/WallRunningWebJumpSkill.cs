using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Webs;
using Skyline.Skills.Traversal.Zipping;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Traversal.Walls;

/// <summary>Takes a hero off the wall over its edge, and lets him face the roof.</summary>
public sealed class WallRunningWebJumpSkill(
    IUnit unit,
    WallRunningWebJumpSkillModel data,
    IConfigProviderService configProviderService,
    IWebSpawner webSpawner,
    ICameraManager cameraManager)
    : AbstractWallWebJumpSkill<WallRunningWebJumpSkillModel>(unit, data, configProviderService, webSpawner)
{
    protected override void OnTakeOff()
    {
        if (!Data.ZipConfig.HasShootAnimation)
        {
            ShootWebs();
        }
    }

    protected override IEnumerator ShowFlight()
    {
        ZipAnimation.Fly(Unit.Animator, Data.ZipConfig);
        yield return null;
    }

    protected override IEnumerator Arrive()
    {
        var push = -WallNormal * Data.PushToRoofForce;
        UnitBody.Velocity += push;
        Unit.State.Attributes.TryApply(UnitAttributesUtility.PlayingWebJumpAnimation);
        var (from, to) = (UnitBody.Forward, push.Flat().Normalized());
        return CoroutineExtention.StartLerp(Data.ResetForwardDuration, t => Turn(Vector3.Lerp(from, to, t)));
    }

    protected override Vector3 GetLaunchVelocity()
    {
        var offset = TargetPoint + WallNormal * UnitBody.Radius - UnitBody.Position;
        return offset.Normalized() * GetLaunchSpeed(Data.MinimalHeightOverRoof);
    }

    protected override void FinalizeSkill()
    {
        cameraManager.SetCamera(CameraType.Air);
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.WallRunning);
        base.FinalizeSkill();
    }

    private void Turn(Vector3 forward)
    {
        if (!forward.IsZero())
        {
            UnitBody.Forward = forward.Normalized();
        }
    }
}
