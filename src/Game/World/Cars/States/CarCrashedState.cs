namespace Skyline.World.Cars.States;

/// <summary>The car stays where it is until it is placed anew.</summary>
public sealed class CarCrashedState(CarContext context) : AbstractCarState(context);
