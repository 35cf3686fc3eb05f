using Skyline.Engine.Scenes;

namespace Skyline.Units.Events;

/// <summary>A projectile flies at a car.</summary>
public readonly record struct ProjectileToCarStartedSignal(SceneObject TargetTransform);
