/*
 * Sorts instances into square ground cells as they arrive: Add finds or opens the cell under an
 * instance's origin, and a list beside the dictionary offers the same cells in order of first use.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Drawing;

/// <summary>All instances of one mesh and material, grouped into the cells of a ground grid.</summary>
public sealed class InstanceBatch(MeshLevels levels, Material material, bool castsShadow)
{
    public const float CellSize = 60f;

    private readonly Dictionary<(int X, int Z), InstanceCell> _cells = [];
    private readonly List<InstanceCell> _ordered = [];

    public MeshLevels Levels { get; } = levels;

    public Material Material { get; } = material;

    public bool CastsShadow { get; } = castsShadow;

    public ReadOnlySpan<InstanceCell> Cells => CollectionsMarshal.AsSpan(_ordered);

    internal void Add(in Instance instance)
    {
        var center = instance.Place.Translation;
        // Floor, unlike a bare cast, rounds down below zero: x = -10 falls in cell -1 instead of
        // sharing cell 0 with x = 10.
        var key = ((int)MathF.Floor(center.X / CellSize), (int)MathF.Floor(center.Z / CellSize));
        if (!_cells.TryGetValue(key, out var cell))
        {
            cell = new InstanceCell();
            _cells.Add(key, cell);
            _ordered.Add(cell);
        }

        cell.Add(instance, Levels.Finest.Bounds);
    }
}
