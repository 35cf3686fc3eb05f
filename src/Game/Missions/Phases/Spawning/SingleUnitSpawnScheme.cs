/*
 * Returns the point's position and rotation unchanged; index, count and the random offset flag
 * have no effect, so units overlap.
 */
using System.Numerics;

namespace Skyline.Missions.Phases.Spawning;

/// <summary>Puts every unit on the point itself.</summary>
public sealed class SingleUnitSpawnScheme : ISpawnScheme
{
    public (Vector3 Position, Quaternion Rotation) GetSpawnPosition(
        Vector3 missionSpawnPosition, Quaternion missionSpawnRotation, int unitIndex, int totalUnitsCount, bool addRandomOffset) =>
        (missionSpawnPosition, missionSpawnRotation);
}
