using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Traversal.Climbing;

/// <summary>A skill that carries a climber from one surface to the next.</summary>
public abstract class AbstractClimbSkill<T>(IUnit unit, T data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<T>(unit, data, configProviderService)
    where T : ActiveSkillModel
{
    /// <summary>Keeps the body clear of the surface or the edge that it arrives at.</summary>
    protected const float Clearance = 0.2f;

    protected IEnumerator MoveBody(Vector3 position, Quaternion rotation, float duration)
    {
        var body = UnitBody.Transform!;
        var (startPosition, startRotation) = (body.Position, body.Rotation);
        for (var time = 0f; time < duration;)
        {
            time += Runtime.Current.Clock.FrameTime;
            var t = MathF.Min(time / duration, 1f);
            body.SetPositionAndRotation(Vector3.Lerp(startPosition, position, t), Quaternion.Lerp(startRotation, rotation, t));
            yield return null;
        }
    }

    /// <summary>Gives the body back to gravity and to its ordinary animations.</summary>
    protected void LetGo()
    {
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.Climbing);
        Unit.Animator.IsClimbing = false;
        Unit.Animator.IK?.FreeAllPositions();
        Unit.Animator.IK?.Enable = false;
        UnitBody.Gravity = true;
    }
}
