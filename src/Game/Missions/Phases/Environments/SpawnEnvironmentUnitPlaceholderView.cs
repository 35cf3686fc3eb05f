using Skyline.Engine.Scenes;
using Skyline.Missions.Phases.Spawning;

namespace Skyline.Missions.Phases.Environments;

/// <summary>Marks where a unit stands in a mission's environment.</summary>
public abstract class SpawnEnvironmentUnitPlaceholderView : Component
{
    /// <summary>Applied to the unit once it is spawned.</summary>
    public IReadOnlyList<ISpawnBehaviour> SpawnBehaviours { get; init; } = [];
}
