using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.World.Districts;

/// <summary>The district volumes of the loaded scene, at most one per district.</summary>
public interface IDistrictVolumesStorage
{
    void Add(IDistrictVolume volume);

    void Clear();

    bool TryGet(DistrictId districtId, [NotNullWhen(true)] out IDistrictVolume? volume);

    /// <summary>The first registered volume that contains the position, or null.</summary>
    IDistrictVolume? FindByPosition(Vector3 position);
}
