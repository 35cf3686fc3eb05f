using Skyline.Guidance.QuickTimeEvents;
using Skyline.World.Cars;

namespace Skyline.Content.Missions.Chases;

/// <summary>A car that flees, what it takes to stop it by hand, and what is to be recovered then.</summary>
public sealed record Getaway(CarConfiguration Car, float Length, IQuickTimeEventConfiguration StopEvent, IReadOnlyList<LoosePart> Load);
