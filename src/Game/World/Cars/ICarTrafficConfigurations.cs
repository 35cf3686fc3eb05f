using Skyline.Utilities.Randomness;

namespace Skyline.World.Cars;

/// <summary>The models that traffic cars are picked from.</summary>
public interface ICarTrafficConfigurations
{
    IReadOnlyList<CarConfiguration> Cars { get; }

    CarConfiguration PickCar() => Cars[RandomServiceProvider.GetDefault().Range(0, Cars.Count)];
}
