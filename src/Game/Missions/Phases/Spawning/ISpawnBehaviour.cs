using Skyline.Units;

namespace Skyline.Missions.Phases.Spawning;

/// <summary>Something done to a unit right after it is spawned and activated.</summary>
public interface ISpawnBehaviour
{
    void Apply(IUnit unit);
}
