/*
 * Maps each district to its locker, which adds itself when injected, and answers point queries by
 * asking the lockers in turn.
 */
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.World.Districts;

/// <inheritdoc cref="IDistrictLockersStorage"/>
public sealed class DistrictLockersStorage : IDistrictLockersStorage
{
    private readonly Dictionary<DistrictId, IDistrictLocker> _districtLockers = [];

    /// <summary>
    /// A second locker for the same district throws, so Clear must come before lockers with the
    /// same ids are added again.
    /// </summary>
    public void Add(IDistrictLocker locker) => _districtLockers.Add(locker.DistrictId, locker);

    public void Clear() => _districtLockers.Clear();

    public bool TryGet(DistrictId districtId, [NotNullWhen(true)] out IDistrictLocker? locker) =>
        _districtLockers.TryGetValue(districtId, out locker);

    public bool IsInsideAnyLocker(Vector3 point)
    {
        foreach (var locker in _districtLockers.Values)
        {
            // A DistrictLocker answers false while switched off, so unlocked districts drop out
            // here without a look at the saved state.
            if (locker.Contains(point))
            {
                return true;
            }
        }

        return false;
    }
}
