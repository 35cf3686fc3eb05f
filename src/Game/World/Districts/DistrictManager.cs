/*
 * Applies the saved unlock state to the volumes and lockers that have registered themselves, so
 * SetupDistricts has to run after their injection. It also holds the player's current district,
 * which volumes report on entry, and resolves positions to districts, falling back to the first
 * configured one.
 */
using System.Numerics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Districts;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.World.Districts;

/// <summary>Joins the scene's district volumes and lockers with the saved unlock state.</summary>
public sealed class DistrictManager(
    IDistrictVolumesStorage volumes,
    IDistrictLockersStorage lockers,
    IDistrictProvider districtProvider,
    ISignalObserver signalObserver) : IDistrictManager, IDistrictIdProvider, IDistrictIdUpdater
{
    /// <summary>
    /// Null until the player enters a district other than the default.
    /// </summary>
    private DistrictId? _playerCurrentDistrictId;

    public DistrictId PlayerCurrentDistrictId => _playerCurrentDistrictId ?? DefaultDistrictId;

    private DistrictId DefaultDistrictId => districtProvider.GetAllDistricts() is [var first, ..]
        ? first.DistrictId
        : throw new InvalidOperationException("No district is configured.");

    /// <summary>
    /// A volume can be found while disabled, so the unlock state is checked here as well.
    /// </summary>
    public DistrictId GetDistrictId(Vector3 position) =>
        volumes.FindByPosition(position) is { } volume && districtProvider.GetDistrict(volume.DistrictId).IsUnlocked
            ? volume.DistrictId
            : DefaultDistrictId;

    public void SetPlayerCurrentDistrictId(DistrictId districtId)
    {
        AssertUtils.NotEmpty(districtId, nameof(districtId));
        // Compares with the property, not the field: entering the first district at the start
        // changes nothing and fires no signal.
        if (districtId != PlayerCurrentDistrictId)
        {
            // Stored before the signal, so that its listeners already read the new district.
            _playerCurrentDistrictId = districtId;
            signalObserver.Fire(new PlayerDistrictChangedSignal(districtId));
        }
    }

    public void SetupDistricts()
    {
        foreach (var district in districtProvider.GetAllDistricts())
        {
            // The result is ignored because a district may lack a volume or locker in this scene;
            // the null is skipped below.
            volumes.TryGet(district.DistrictId, out var volume);
            lockers.TryGet(district.DistrictId, out var locker);
            if (district.IsUnlocked)
            {
                volume?.Enable();
                locker?.Disable();
            }
            else
            {
                volume?.Disable();
                locker?.Enable();
            }
        }
    }
}
