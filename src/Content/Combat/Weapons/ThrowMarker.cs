using System.Numerics;
using Skyline.Content.Effects;
using Skyline.Engine.Scenes;
using Skyline.Skills.Combat.Throws;

namespace Skyline.Content.Combat.Weapons;

/// <summary>Shows on the ground where a thrown object will burst, for as long as it flies.</summary>
public sealed class ThrowMarker(ThrowController flight, SceneObject marker, float radius) : Component
{
    public SceneObject Marker => marker;

    protected override void OnCreated() => marker.Add(new OnGround());

    protected override void OnLateFrame()
    {
        if (flight.IsActive && !marker.IsActive)
        {
            // Detached, because the object spins.
            marker.SetParent(null);
            marker.SetPositionAndRotation(flight.Target, Quaternion.Identity);
            marker.LocalScale = new Vector3(radius, 1f, radius);
            marker.IsActive = true;
        }
    }

    protected override void OnDestroyed() => marker.Destroy();
}
