using Skyline.Guidance.QuickTimeEvents;
using Skyline.World.Cars;

namespace Skyline.Content.Missions.Chases;

/// <summary>A car that flees, and what it takes to stop it by hand.</summary>
public sealed record Getaway(CarConfiguration Car, float Length, IQuickTimeEventConfiguration StopEvent);
