using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Missions.Phases.Spawning;

/// <summary>Puts a leader on the point and the others on arcs in front of him, facing him.</summary>
public sealed class CrowdSpawnScheme : ISpawnScheme
{
    /// <summary>Filled in order; only the slots within the sector are used.</summary>
    public required IReadOnlyList<SpawnCircle> Circles { get; init; }

    /// <summary>The least random offset of a unit from its slot, in metres.</summary>
    public float MinRandomEnemyDistance { get; init; } = 0.1f;

    /// <summary>The greatest random offset of a unit from its slot, in metres.</summary>
    public float MaxRandomEnemyDistance { get; init; } = 0.5f;

    /// <summary>The width of the arcs, in degrees.</summary>
    public float SectorAngle { get; init; } = 60f;

    public (Vector3 Position, Quaternion Rotation) GetSpawnPosition(
        Vector3 missionSpawnPosition, Quaternion missionSpawnRotation, int unitIndex, int totalUnitsCount, bool addRandomOffset)
    {
        var slot = unitIndex - 1;
        for (var i = 0; i < Circles.Count && slot >= 0; i++)
        {
            var circle = Circles[i];
            var slots = (int)MathF.Round(SectorAngle * circle.MaxEnemyAmount / 360f);
            if (slot < slots)
            {
                var steps = (slot + 1) / 2 * (int.IsOddInteger(slot) ? -1 : 1);
                var angle = steps * (360f / circle.MaxEnemyAmount);
                var local = circle.OffsetAt(angle, MinRandomEnemyDistance, MaxRandomEnemyDistance, addRandomOffset);
                var offset = Vector3.Transform(local, missionSpawnRotation);
                return (missionSpawnPosition + offset, Maths.LookRotation(-offset));
            }

            slot -= slots;
        }

        return (missionSpawnPosition, missionSpawnRotation);
    }
}
