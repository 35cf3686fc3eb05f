namespace Skyline.World.Districts;

/// <summary>Makes the scene's volumes and lockers match which districts are unlocked.</summary>
public interface IDistrictManager
{
    void SetupDistricts();
}
