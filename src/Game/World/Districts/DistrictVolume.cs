/*
 * Registers a district's box in the storage on injection and passes the player's entry on to the
 * IDistrictIdUpdater. DistrictManager switches it on or off with the unlock state.
 */
using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units;

namespace Skyline.World.Districts;

/// <summary>A box trigger that makes its district the current one when the player enters.</summary>
public sealed class DistrictVolume(DistrictId districtId) : Component, IDistrictVolume
{
    private IDistrictIdUpdater _districtIdUpdater = null!;
    private Bounds _bounds;

    public DistrictId DistrictId => districtId;

    [Inject]
    public void Construct(IDistrictIdUpdater districtIdUpdater, IDistrictVolumesStorage storage)
    {
        _districtIdUpdater = districtIdUpdater;
        // Measured once, so the box stays where it was at injection even if the object moves
        // later.
        _bounds = Object.Require<BoxCollider>().Bounds;
        storage.Add(this);
    }

    /// <summary>
    /// Ignores whether the object is active, so a caller that cares about locked districts must
    /// check that itself, as DistrictManager.GetDistrictId does.
    /// </summary>
    public bool Contains(Vector3 position) => _bounds.Contains(position);

    public void Enable() => Object.IsActive = true;

    public void Disable() => Object.IsActive = false;

    protected override void OnTriggerEntered(Collider other)
    {
        // Other units and objects also enter the trigger; only the player's layer may change the
        // current district.
        if (other.Object.Layer == UnitUtils.PlayerLayer)
        {
            _districtIdUpdater.SetPlayerCurrentDistrictId(districtId);
        }
    }
}
