/*
 * Files each building under every 50 m ground cell its lot touches, so that lookups by position
 * read a few cells instead of the whole list. The constructor fills the cells, and nothing changes
 * them afterwards. HeightAt reads the one cell under its point, while Near scans a square of cells
 * and filters by distance.
 */
using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>A spatial index of buildings.</summary>
internal sealed class BuildingIndex
{
    private const float CellSize = 50f;

    private readonly Dictionary<(int X, int Z), List<Building>> _cells = [];

    public BuildingIndex(IEnumerable<Building> buildings)
    {
        foreach (var building in buildings)
        {
            var area = building.Lot.Area;
            // Both ends count: a lot from x = 10 to 100 goes into cells 0, 1 and 2.
            for (var x = Cell(area.MinX); x <= Cell(area.MaxX); x++)
            {
                for (var z = Cell(area.MinZ); z <= Cell(area.MaxZ); z++)
                {
                    if (!_cells.TryGetValue((x, z), out var cell))
                    {
                        _cells.Add((x, z), cell = []);
                    }

                    cell.Add(building);
                }
            }
        }
    }

    /// <summary>The roof height at a point; 0 on open ground.</summary>
    public float HeightAt(Vector2 point)
    {
        var height = 0f;
        if (_cells.TryGetValue((Cell(point.X), Cell(point.Y)), out var cell))
        {
            foreach (var building in cell)
            {
                if (building.Lot.Area.Contains(point))
                {
                    foreach (var volume in building.Volumes)
                    {
                        height = volume.Area.Contains(point) ? MathF.Max(height, volume.Top) : height;
                    }
                }
            }
        }

        return height;
    }

    /// <summary>All buildings within a distance, each once.</summary>
    public IEnumerable<Building> Near(Vector2 point, float distance)
    {
        // A building on several cells turns up several times; it is matched by reference, as
        // records otherwise compare by value.
        var seen = new HashSet<Building>(ReferenceEqualityComparer.Instance);
        for (var x = Cell(point.X - distance); x <= Cell(point.X + distance); x++)
        {
            for (var z = Cell(point.Y - distance); z <= Cell(point.Y + distance); z++)
            {
                foreach (var building in _cells.GetValueOrDefault((x, z), []))
                {
                    if (building.Lot.Area.DistanceTo(point) <= distance && seen.Add(building))
                    {
                        yield return building;
                    }
                }
            }
        }
    }

    /// <summary>
    /// Rounds down rather than toward zero: -10 falls in cell -1, not in 0 together with 10.
    /// </summary>
    private static int Cell(float at) => (int)MathF.Floor(at / CellSize);
}
