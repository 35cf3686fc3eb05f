using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Ai.Behaviour;

/// <summary>Line-of-sight tests of enemy perception.</summary>
public static class EnemyBehaviourUtility
{
    public static readonly IReadOnlyList<UnitAttribute> DisallowedTargetAttributes =
        [UnitAttributesUtility.CinematicPlaying, UnitAttributesUtility.JustSpawned];

    public static bool IsValidTargetState([NotNullWhen(true)] IUnit? target) =>
        target is not null && !UnitUtils.HasAnyAttribute(target, DisallowedTargetAttributes);

    /// <summary>Whether a unit is inside the view cone with all the given bones unobstructed.</summary>
    public static bool IsWithinSight(
        SceneObject transform, Vector3 positionOffset, float fieldOfViewAngle, float viewDistance, IUnit? targetUnit,
        LayerMask ignoreLayerMask, IReadOnlyList<HumanBone> targetBones)
    {
        if (targetUnit?.Body.Transform is not { } target)
        {
            return false;
        }

        var offset = target.Position - transform.Position;
        if (offset.Flat().LengthSquared() >= viewDistance * viewDistance
            || Maths.Angle(offset, transform.Forward) >= fieldOfViewAngle * 0.5f)
        {
            return false;
        }

        for (var i = 0; i < targetBones.Count; i++)
        {
            if (targetUnit.Animator.GetBone(targetBones[i]) is { } bone
                && LineOfSight(transform, positionOffset, bone, ignoreLayerMask) is { } hit
                && !IsAncestor(target, hit))
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>The first object between a local eye point and a target, or null.</summary>
    public static SceneObject? LineOfSight(
        SceneObject transform, Vector3 positionOffset, SceneObject targetTransform, LayerMask ignoreLayerMask)
    {
        var eye = transform.ToWorld(positionOffset);
        var line = targetTransform.Position - eye;
        return Runtime.Current.Physics.Raycast(eye, line, line.Length(), ~ignoreLayerMask, out var hit, withTriggers: false)
            ? hit.Object
            : null;
    }

    /// <summary>Whether the two objects are the same or one is a descendant of the other.</summary>
    public static bool IsAncestor(SceneObject target, SceneObject hitTransform) =>
        hitTransform == target || hitTransform.IsDescendantOf(target) || target.IsDescendantOf(hitTransform);
}
