namespace Skyline.World.Cars;

/// <summary>Owns every car that drives in the city.</summary>
public interface ICarTrafficService
{
    void Destroy(ICar missionCar);
}
