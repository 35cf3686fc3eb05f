using System.Numerics;
using Skyline.Engine.Physics;
using Skyline.Utilities.Scenes;

namespace Skyline.Movement.Anchors;

/// <summary>Volumes in which a strand attaches without geometry; one per child object.</summary>
public sealed class WebSwingVolumeProvider : Singletone<WebSwingVolumeProvider>
{
    private readonly List<Collider> _colliders = [];

    public bool Contains(Vector3 point)
    {
        foreach (var collider in _colliders)
        {
            if (collider.Bounds.Contains(point))
            {
                return true;
            }
        }

        return false;
    }

    protected override void OnCreated()
    {
        foreach (var child in Object.Children)
        {
            if (child.Get<Collider>() is { } collider)
            {
                _colliders.Add(collider);
            }
        }
    }
}
