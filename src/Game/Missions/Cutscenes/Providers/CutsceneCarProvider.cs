using Skyline.Engine.Core.Injection;
using Skyline.World.Cars;

namespace Skyline.Missions.Cutscenes.Providers;

/// <summary>A car of the mission: index 0 is the one that flees, any other a place in the list of mission cars.</summary>
public sealed class CutsceneCarProvider(int index = 0)
{
    private IMissionCarsRepository _cars = null!;

    public ICar? Car => index == 0 ? _cars.HidingFromChaseCar : _cars.MissionCars.ElementAtOrDefault(index);

    public void Prepare(Container container) => _cars = container.Resolve<IMissionCarsRepository>();
}
