using System.Numerics;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.World.Districts;

/// <summary>The barrier around a district; enabled while the district is locked.</summary>
public interface IDistrictLocker
{
    DistrictId DistrictId { get; }

    /// <summary>False while disabled.</summary>
    bool Contains(Vector3 point);

    void Enable();

    void Disable();
}
