/*
 * Maps each district to its volume, which adds itself when injected, and finds volumes by id or by
 * position.
 */
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.World.Districts;

/// <inheritdoc cref="IDistrictVolumesStorage"/>
public sealed class DistrictVolumesStorage : IDistrictVolumesStorage
{
    private readonly Dictionary<DistrictId, IDistrictVolume> _volumes = [];

    /// <summary>
    /// Throws if the district already has a volume, so old entries must be cleared before the same
    /// ids are registered again.
    /// </summary>
    public void Add(IDistrictVolume volume) => _volumes.Add(volume.DistrictId, volume);

    public void Clear() => _volumes.Clear();

    public bool TryGet(DistrictId districtId, [NotNullWhen(true)] out IDistrictVolume? volume) =>
        _volumes.TryGetValue(districtId, out volume);

    /// <summary>
    /// Disabled volumes are searched too. Where two boxes overlap, only one of them is returned, so
    /// overlapping districts would make the answer depend on enumeration order.
    /// </summary>
    public IDistrictVolume? FindByPosition(Vector3 position)
    {
        foreach (var volume in _volumes.Values)
        {
            if (volume.Contains(position))
            {
                return volume;
            }
        }

        return null;
    }
}
