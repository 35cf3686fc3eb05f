using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Combat.Projectiles.Targets;

/// <summary>A scene object, for as long as it exists.</summary>
public sealed class TransformProjectileTarget(SceneObject? target = null, Vector3 offset = default) : IProjectileTarget
{
    public bool HasTarget => target.Exists();

    public Vector3 Position => target is null ? Vector3.Zero : target.Position + offset;
}
