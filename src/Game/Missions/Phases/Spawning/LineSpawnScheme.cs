using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Missions.Phases.Spawning;

/// <summary>Puts a leader on the point and the others in rows in front of him, each filled from the middle outward.</summary>
public sealed class LineSpawnScheme : ISpawnScheme
{
    /// <summary>Filled in order, nearest first.</summary>
    public required IReadOnlyList<SpawnLine> Lines { get; init; }

    /// <summary>Metres from the leader to the first row.</summary>
    public float EnemyLineDistance { get; init; }

    /// <summary>Metres from one row to the next.</summary>
    public float DistanceBetweenLines { get; init; }

    /// <summary>Shifts a row with an even count by half a gap, so that it is symmetric.</summary>
    public bool CenterLines { get; init; }

    public (Vector3 Position, Quaternion Rotation) GetSpawnPosition(
        Vector3 missionSpawnPosition, Quaternion missionSpawnRotation, int unitIndex, int totalUnitsCount, bool addRandomOffset)
    {
        var (slot, remaining) = (unitIndex - 1, totalUnitsCount - 1);
        for (var row = 0; row < Lines.Count && slot >= 0; row++)
        {
            var line = Lines[row];
            if (slot < line.MaxEnemyAmount)
            {
                var isCentered = CenterLines && int.IsEvenInteger(Math.Min(remaining, line.MaxEnemyAmount));
                var gaps = (isCentered ? slot / 2 + 0.5f : (slot + 1) / 2) * (int.IsOddInteger(slot) ? -1 : 1);
                var forward = Vector3.Transform(Maths.Forward, missionSpawnRotation);
                var right = Vector3.Cross(Maths.Up, forward);
                var offset = forward * (EnemyLineDistance + DistanceBetweenLines * row) + right * (line.LineWidthGaps * gaps);
                return (missionSpawnPosition + offset, Quaternion.Inverse(missionSpawnRotation));
            }

            slot -= line.MaxEnemyAmount;
            remaining -= line.MaxEnemyAmount;
        }

        return (missionSpawnPosition, missionSpawnRotation);
    }

    /// <summary>A row: the metres between neighbours and how many units it holds.</summary>
    public sealed record SpawnLine(float LineWidthGaps, int MaxEnemyAmount);
}
