using System.Numerics;
using Skyline.Engine.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;
using Skyline.Units.States;

namespace Skyline.Movement;

/// <summary>What movement, skills and clips share about moving a unit.</summary>
public static class MovementUtility
{
    /// <summary>Lets the body go where its animation has carried the figure.</summary>
    public static void ApplyRootMotion(IUnitAnimator unitAnimator, IUnitBody unitBody)
    {
        if (!unitAnimator.ApplyRootMotion || unitAnimator.SkinTransform is not { } skin || skin.LocalPosition.IsZero())
        {
            return;
        }

        var way = skin.LocalPosition;
        skin.LocalPosition = Vector3.Zero;
        unitBody.Move(Vector3.Transform(way, Maths.LookRotation(unitBody.Forward.Flat())));
    }

    /// <summary>Turns to a thing that still exists.</summary>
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
