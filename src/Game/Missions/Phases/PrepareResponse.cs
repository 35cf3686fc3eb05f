namespace Skyline.Missions.Phases;

/// <summary>A step of a phase's preparation; yielding it waits one frame.</summary>
public readonly record struct PrepareResponse(PrepareResponseType ResponseType);

/// <summary>What a step of a preparation has done.</summary>
public enum PrepareResponseType
{
    Default = 0,
    UnitsSpawned = 1,
}
