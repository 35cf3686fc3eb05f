using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Skills.Framework;

namespace Skyline.Units.Events;

/// <summary>The unit zips to a position or an object.</summary>
public readonly record struct WebZipStartedSignal(IActiveSkill Skill, Vector3 TargetPosition, SceneObject? TargetTransform);
