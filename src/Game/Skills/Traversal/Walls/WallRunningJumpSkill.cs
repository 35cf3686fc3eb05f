using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Traversal.Walls;

/// <summary>
/// Throws a hero off the wall; the fall then carries on. Its arguments: the direction, whether it is a backflip,
/// and, if wanted, either whether it leads onto a roof or the least speed.
/// </summary>
public sealed class WallRunningJumpSkill(IUnit unit, WallRunningJumpSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<WallRunningJumpSkillModel>(unit, data, configProviderService)
{
    private static readonly UnitAttribute[] JumpAttributes =
        [UnitAttributesUtility.Jump, UnitAttributesUtility.PlayingJumpAnimation, UnitAttributesUtility.BlockAirControls];

    private Vector3 _jumpDirection;
    private bool _isBackFlip;
    private bool _isJumpUp;
    private float _jumpForce;
    private Vector3 _cachedSpeed;

    protected override void InitializeParameters(object[] args)
    {
        if (args is not [Vector3 direction, ..])
        {
            return;
        }

        _jumpDirection = direction;
        _isBackFlip = (bool)args[1];
        _isJumpUp = args is [_, _, true, ..];
        _jumpForce = args is [_, _, float force, ..] ? force : Data.JumpForce;
    }

    protected override void OnBeforeUse(ButtonState buttonState) => _cachedSpeed = UnitBody.Velocity;

    protected override void OnUse(ButtonState buttonState)
    {
        UnitUtils.UseTransparentLayer(UnitBody);
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.WallRunning);
        Unit.State.Attributes.TryApply(JumpAttributes);
        if (_isBackFlip)
        {
            Unit.State.Attributes.TryApply(UnitAttributesUtility.BackflipStarted);
        }

        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        var angle = GetJumpAngle();
        Launch();
        if (GetAnimations(angle) is { Count: > 0 } animations)
        {
            yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(RandomUtility.GetRandom(animations)).Play();
        }

        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        UnitUtils.RestoreLayer(Unit);
        Unit.State.Attributes.TryRemove(JumpAttributes);
    }

    /// <summary>From straight up, above 0 to one side of the wall and below 0 to the other.</summary>
    private float GetJumpAngle()
    {
        var angle = Maths.Angle(Maths.Up, _jumpDirection);
        return Vector3.Dot(UnitBody.Forward, Vector3.Cross(Maths.Up, _jumpDirection)) >= 0f ? angle : -angle;
    }

    private void Launch()
    {
        var facing = (_isBackFlip ? UnitBody.Forward : _jumpDirection).Flat().Normalized();
        if (UnitBody.Transform is { } body && !facing.IsZero())
        {
            body.Rotation = Maths.LookRotation(facing);
        }

        var speed = _cachedSpeed.Length();
        speed = speed < _jumpForce ? _jumpForce : MathF.Min(speed, Data.MaxJumpForce);
        UnitBody.Velocity = _jumpDirection.Normalized() * speed;
    }

    private IReadOnlyList<AnimatorTriggerInfo>? GetAnimations(float angle)
    {
        if (_isBackFlip)
        {
            return Data.GetBackflipConfig(angle)?.Animations;
        }

        return Data.GetJumpConfig(_isJumpUp && Data.SimplifyJumpUpAngle ? 0f : angle)?.Animations;
    }
}
