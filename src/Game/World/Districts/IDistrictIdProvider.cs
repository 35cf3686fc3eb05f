using System.Numerics;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.World.Districts;

/// <summary>Tells which district the player or a position is in.</summary>
public interface IDistrictIdProvider
{
    /// <summary>The district the player last entered; the first district before any.</summary>
    DistrictId PlayerCurrentDistrictId { get; }

    /// <summary>The first district for a position in a locked district or outside all.</summary>
    DistrictId GetDistrictId(Vector3 position);
}
