namespace Skyline.World.Cars.States;

/// <summary>The mask of the car's type has changed.</summary>
public sealed class RoadAvailabilityChangedState(CarContext context) : AbstractCarState(context)
{
    /// <summary>The mask can change again before the state is left, which no transition would survive.</summary>
    public override void OnUpdate()
    {
        if (State.MaskWasUpdated)
        {
            CheckRoadAvailability();
            State.MaskWasUpdated = false;
        }

        RollOn();
    }
}
