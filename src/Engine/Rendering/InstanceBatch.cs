using System.Runtime.InteropServices;

namespace Skyline.Engine.Rendering;

/// <summary>All instances of one mesh and material, grouped into the cells of a ground grid.</summary>
public sealed class InstanceBatch(MeshLods levels, Material material, bool castsShadow)
{
    public const float CellSize = 60f;

    private readonly Dictionary<(int X, int Z), InstanceCell> _cells = [];
    private readonly List<InstanceCell> _ordered = [];

    public MeshLods Lods { get; } = levels;

    public Material Material { get; } = material;

    public bool CastsShadow { get; } = castsShadow;

    public ReadOnlySpan<InstanceCell> Cells => CollectionsMarshal.AsSpan(_ordered);

    internal void Add(in Instance instance)
    {
        var center = instance.Transform.Translation;
        var key = ((int)MathF.Floor(center.X / CellSize), (int)MathF.Floor(center.Z / CellSize));
        if (!_cells.TryGetValue(key, out var cell))
        {
            cell = new InstanceCell();
            _cells.Add(key, cell);
            _ordered.Add(cell);
        }

        cell.Add(instance, Lods.Finest.Bounds);
    }
}
