using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Movement.States.Gliding;

/// <summary>The short run-out after a wing flight.</summary>
public sealed class ValdricLandingMovementState(IUnit unit, ValdricLandingMovementStateSettings settings) : AbstractMovementState(unit)
{
    private static readonly UnitAttribute[] AirAttributes =
        [UnitAttributesUtility.GlidingInAir, UnitAttributesUtility.FloatInAir, UnitAttributesUtility.BeginWallRunning];

    private double _exitTime;

    public override void Enter()
    {
        Attributes.TryRemove(AirAttributes);
        Body.Forward = Body.Forward.Flat();
        Attributes.TryApply(UnitAttributesUtility.Landing);
        _exitTime = Runtime.Current.Clock.GameTime + Animator.SetTrigger(settings.Landing);
        Body.Velocity *= settings.SpeedDecrease;
        Skills.InterruptAll();
        foreach (var skill in settings.SkillsToResetCooldown)
        {
            Skills.Get(skill).Reset();
        }
    }

    /// <summary>A dodge may cut the landing short; it must not be followed by a second one.</summary>
    public override void Exit() => Attributes.TryRemove(UnitAttributesUtility.Landing);

    public override void OnFixedUpdate() => Body.ApplyGravity(Runtime.Current.Clock.StepTime);

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        UnitUtils.ResetSkinLookDirection(Unit);
        Body.ApplyVelocity(FrameTime);
        if (Runtime.Current.Clock.GameTime > _exitTime)
        {
            Attributes.TryRemove(UnitAttributesUtility.Landing);
        }
    }
}
