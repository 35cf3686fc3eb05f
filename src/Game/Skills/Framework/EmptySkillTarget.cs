using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Skills.Framework;

/// <summary>A target without a unit: the point one metre ahead of the user.</summary>
public sealed class EmptySkillTarget(IUnit unit) : ISkillTarget
{
    public Vector3 TargetPosition => unit.Body.Position + unit.Body.Forward;

    public SceneObject? Target => null;

    public bool HasTarget => false;

    public bool IsCameraRotationBlocked => true;
}
