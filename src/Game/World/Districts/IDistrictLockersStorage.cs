using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.World.Districts;

/// <summary>The district lockers of the loaded scene, at most one per district.</summary>
public interface IDistrictLockersStorage
{
    void Add(IDistrictLocker locker);

    void Clear();

    bool TryGet(DistrictId districtId, [NotNullWhen(true)] out IDistrictLocker? locker);

    /// <summary>Whether the point lies in a locked district.</summary>
    bool IsInsideAnyLocker(Vector3 point);
}
