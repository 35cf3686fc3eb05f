using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Traversal.Dashing;

/// <summary>A dash up or ahead, which goes on as a glide if it ends in the air.</summary>
public sealed class ValdricVerticalDashSkill(IUnit unit, ValdricVerticalDashSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<ValdricVerticalDashSkillModel>(unit, data, configProviderService)
{
    private Vector3 _cachedSpeed;

    private static float FrameTime => Runtime.Current.Clock.FrameTime;

    protected override void OnBeforeUse(ButtonState buttonState) => _cachedSpeed = UnitBody.Velocity;

    protected override void OnUse(ButtonState buttonState) => StartSkillSequence();

    protected override IEnumerator SkillSequence()
    {
        var duration = Unit.Animator.SetTrigger(Data.DashAnimation);
        yield return Data.UseHeight ? Rise(duration) : DashForward(duration);
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        if (Data.UseHeight)
        {
            UnitBody.Velocity = _cachedSpeed;
        }

        if (!Unit.State.IsOnGround)
        {
            Unit.State.Attributes.TryApply(UnitAttributesUtility.GlidingInAir);
        }
    }

    private IEnumerator DashForward(float duration)
    {
        var start = UnitBody.Forward * MathF.Max(_cachedSpeed.Length(), Data.MinimalVelocityToDash);
        for (var elapsed = 0f; elapsed < duration; elapsed += FrameTime)
        {
            UnitBody.Velocity = start * Maths.Lerp(1f, Data.VelocityScale, elapsed / duration);
            UnitBody.ApplyVelocity(FrameTime);
            yield return null;
        }
    }

    private IEnumerator Rise(float duration)
    {
        var position = UnitBody.Position;
        var startHeight = position.Y;
        var drift = _cachedSpeed.Flat() * Data.PreservedHorizontalVelocity;
        for (var elapsed = 0f; elapsed < duration; elapsed += FrameTime)
        {
            position += drift * FrameTime;
            position.Y = startHeight + Data.Height * Math.Clamp(Data.MovementCurve.Evaluate(elapsed / duration), 0f, 1f);
            UnitBody.ForceMoveTo(position);
            yield return null;
        }
    }
}
