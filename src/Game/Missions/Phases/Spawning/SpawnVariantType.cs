namespace Skyline.Missions.Phases.Spawning;

/// <summary>The formation in which an action point places its units.</summary>
public enum SpawnVariantType
{
    Circle = 0,
    Crowd = 1,
    Line = 2,
    Single = 3,
}
