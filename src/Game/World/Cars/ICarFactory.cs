namespace Skyline.World.Cars;

/// <summary>Makes a car, which outlives scenes.</summary>
public interface ICarFactory
{
    ICar Spawn(CarConfiguration carConfiguration);
}
