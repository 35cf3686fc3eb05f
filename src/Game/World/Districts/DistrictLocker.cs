/*
 * Puts a district's locker in the storage when dependencies are injected, with a sphere measured
 * once from its collider, and leaves it off. DistrictManager.SetupDistricts then switches it on if
 * the district is locked.
 */
using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities.Geometry;

namespace Skyline.World.Districts;

/// <summary>A sphere that covers a locked district; the visible barrier and its damage surfaces are its children.</summary>
public sealed class DistrictLocker(DistrictId districtId) : Component, IDistrictLocker
{
    private Sphere _sphereBounds;

    public DistrictId DistrictId => districtId;

    [Inject]
    public void Construct(IDistrictLockersStorage storage)
    {
        storage.Add(this);
        var bounds = Object.Require<SphereCollider>().Bounds;
        // Half the X size serves as the radius on each axis: a collider 40 wide gives 20.
        _sphereBounds = new Sphere(bounds.Center, bounds.Size.X * 0.5f);
        Disable();
    }

    /// <summary>
    /// An inactive locker contains nothing, so callers need not check the lock state themselves.
    /// </summary>
    public bool Contains(Vector3 point) => Object.IsActiveInScene && _sphereBounds.Contains(point);

    public void Enable() => Object.IsActive = true;

    public void Disable() => Object.IsActive = false;
}
