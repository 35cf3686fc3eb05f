using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Skills.Framework;

/// <summary>What a skill is aimed at.</summary>
public interface ISkillTarget
{
    Vector3 TargetPosition { get; }

    SceneObject? Target { get; }

    bool HasTarget { get; }

    bool IsCameraRotationBlocked { get; }
}
