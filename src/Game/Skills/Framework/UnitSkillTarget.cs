/*
 * Presents a unit as a skill's target: position, object and existence are read from the unit at
 * each access, so they stay current, while the camera flag is merely stored here.
 */
using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Skills.Framework;

/// <summary>A skill aimed at a unit.</summary>
public sealed class UnitSkillTarget(IUnit unit) : ISkillTarget
{
    public IUnit Unit { get; } = unit;

    public Vector3 TargetPosition => Unit.Body.ColliderCenter;

    public SceneObject? Target => Unit.Body.Transform;

    public bool HasTarget => Unit.IsExist;

    public bool IsCameraRotationBlocked { get; private set; }

    public void SetBlockCameraRotation(bool isBlocked) => IsCameraRotationBlocked = isBlocked;
}
