using Skyline.Metagame.Core.Identifiers;

namespace Skyline.World.Districts;

/// <summary>Records the district that the player has entered.</summary>
public interface IDistrictIdUpdater
{
    void SetPlayerCurrentDistrictId(DistrictId districtId);
}
