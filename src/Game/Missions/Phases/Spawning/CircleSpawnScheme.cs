using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Missions.Phases.Spawning;

/// <summary>Spreads units evenly over rings around the point, facing it.</summary>
public sealed class CircleSpawnScheme : ISpawnScheme
{
    /// <summary>Filled in order.</summary>
    public required IReadOnlyList<SpawnCircle> Circles { get; init; }

    /// <summary>The least random offset of a unit from its slot, in metres.</summary>
    public float MinRandomEnemyDistance { get; init; } = 0.1f;

    /// <summary>The greatest random offset of a unit from its slot, in metres.</summary>
    public float MaxRandomEnemyDistance { get; init; } = 0.5f;

    public (Vector3 Position, Quaternion Rotation) GetSpawnPosition(
        Vector3 missionSpawnPosition, Quaternion missionSpawnRotation, int unitIndex, int totalUnitsCount, bool addRandomOffset)
    {
        var first = 0;
        foreach (var circle in Circles)
        {
            if (unitIndex < first + circle.MaxEnemyAmount)
            {
                var angle = 360f / Math.Min(totalUnitsCount - first, circle.MaxEnemyAmount) * (unitIndex - first);
                var offset = circle.OffsetAt(angle, MinRandomEnemyDistance, MaxRandomEnemyDistance, addRandomOffset);
                return (missionSpawnPosition + offset, Maths.LookRotation(-offset));
            }

            first += circle.MaxEnemyAmount;
        }

        return (missionSpawnPosition, missionSpawnRotation);
    }
}
