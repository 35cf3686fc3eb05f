using Skyline.Missions.Phases.Spawning;

namespace Skyline.Content.Missions.Shared;

/// <summary>The measures of the formations that enemies stand in.</summary>
public static class SpawnFormations
{
    public static SpawnVariantsConfig Create() => new()
    {
        CircleSpawnScheme = new() { Circles = [new(2.2f, 5), new(4.2f, 9)] },
        CrowdSpawnScheme = new() { Circles = [new(2.6f, 9), new(4.4f, 15)], SectorAngle = 120f },
        LineSpawnScheme = new() { Lines = [new(2f, 4), new(2f, 5)], EnemyLineDistance = 2f, DistanceBetweenLines = 2f, CenterLines = true },
    };
}
