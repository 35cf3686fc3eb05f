using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;
using Skyline.Units.States;

namespace Skyline.Movement;

/// <summary>Movement helpers shared by states, skills and bodies.</summary>
public static class MovementUtility
{
    /// <summary>Applies the animator's root motion to the body.</summary>
    public static void ApplyRootMotion(IUnitAnimator unitAnimator, IUnitBody unitBody)
    {
        if (!unitAnimator.ApplyRootMotion || unitAnimator.SkinTransform is not { } skin || skin.LocalPosition.IsZero())
        {
            return;
        }

        var offset = skin.LocalPosition;
        skin.LocalPosition = Vector3.Zero;
        unitBody.Move(Vector3.Transform(offset, Maths.LookRotation(unitBody.Forward.Flat())));
    }

    /// <summary>Rotates toward an object unless it was destroyed.</summary>
    public static void LookAtTarget(IUnitMovement movement, SceneObject? target, bool ignoreState)
    {
        if (target.Exists())
        {
            movement.LookAtTarget(target.Position, ignoreState);
        }
    }

    public static void AddMovingAttribute(IUnitState unitState) => unitState.Attributes.TryApply(UnitAttributesUtility.Moving);

    public static void RemoveMovingAttribute(IUnitState unitState) => unitState.Attributes.TryRemove(UnitAttributesUtility.Moving);
}
