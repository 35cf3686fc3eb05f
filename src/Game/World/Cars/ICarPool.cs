namespace Skyline.World.Cars;

/// <summary>The traffic cars that are not in use.</summary>
public interface ICarPool
{
    void PreCreate(int amount);

    ICar Retrieve();

    void Return(ICar car);
}
