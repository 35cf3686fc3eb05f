using System.Numerics;

namespace Skyline.Missions.Phases.Spawning;

/// <summary>A formation: where each unit of a group stands and faces around an action point.</summary>
public interface ISpawnScheme
{
    (Vector3 Position, Quaternion Rotation) GetSpawnPosition(
        Vector3 missionSpawnPosition, Quaternion missionSpawnRotation, int unitIndex, int totalUnitsCount, bool addRandomOffset);
}
