using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Combat.Weapons;

/// <summary>Points a projectile's model along its flight, for movements that don't turn the projectile itself.</summary>
internal sealed class FaceMotion : Component
{
    private Vector3? _lastPosition;

    protected override void OnEnabled()
    {
        _lastPosition = null;
        Object.LocalRotation = Quaternion.Identity;
    }

    protected override void OnLateFrame()
    {
        if (Object.Position - _lastPosition is { } offset && !offset.IsZero())
        {
            Object.Rotation = Maths.LookRotation(offset);
        }

        _lastPosition = Object.Position;
    }
}
