using System.Numerics;

namespace Skyline.Debugging.Missions;

/// <summary>Builds a fight against chosen enemies, who face the hero.</summary>
public interface IDebugMissionGenerator
{
    DebugMissionData CreateMission(Vector3 spawnPosition, IReadOnlyList<DebugMissionUnitGroup> unitGroups);
}
