using System.Numerics;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.World.Districts;

/// <summary>The area of a district; enabled while the district is unlocked.</summary>
public interface IDistrictVolume
{
    DistrictId DistrictId { get; }

    /// <summary>Also answers while disabled.</summary>
    bool Contains(Vector3 position);

    void Enable();

    void Disable();
}
