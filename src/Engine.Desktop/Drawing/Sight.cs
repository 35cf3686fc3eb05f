using System.Numerics;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;
using Skyline.Engine.Physics;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>What one view sees of the world, gathered in batches from near to far.</summary>
internal sealed class Sight
{
    private readonly List<DrawBatch> _batches = [];
    private readonly Stack<DrawBatch> _free = new();
    private readonly Dictionary<(Mesh, Material), DrawBatch> _shared = [];
    private readonly List<(float Distance, InstanceCell Cell)> _cells = [];
    private Frustum _frustum;
    private Vector3 _eye;

    public IReadOnlyList<DrawBatch> Batches => _batches;

    /// <summary>Starts anew for a view; the distance that chooses levels of detail is measured from the eye.</summary>
    public void Begin(in Matrix4x4 viewProjection, Vector3 eye)
    {
        _frustum = new Frustum(viewProjection);
        _eye = eye;
        _batches.ForEach(_free.Push);
        _batches.Clear();
        _shared.Clear();
    }

    public void AddStandingThings(DrawLists lists, bool shadowsOnly)
    {
        foreach (var set in lists.InstanceSets)
        {
            if (!set.IsVisible)
            {
                continue;
            }

            foreach (var batch in set.Batches)
            {
                if (!shadowsOnly || batch.CastsShadow)
                {
                    AddInstances(batch);
                }
            }
        }
    }

    public void AddMovingThings(DrawLists lists, LayerMask layers, bool shadowsOnly)
    {
        foreach (var renderer in lists.Meshes)
        {
            if (!renderer.IsVisible || !layers.Contains(renderer.Object.Layer) || (shadowsOnly && !renderer.CastsShadow))
            {
                continue;
            }

            var place = renderer.Object.World;
            var bounds = renderer.Levels.Finest.Bounds.Transformed(place);
            var distance = DistanceTo(bounds);
            var level = renderer.Levels.At(distance);
            if (level < 0 || !_frustum.Sees(bounds))
            {
                continue;
            }

            var mesh = renderer.Levels[level];
            var batch = renderer.HasValues ? Begin(mesh, renderer.Material, renderer.Values) : Shared(mesh, renderer.Material);
            batch.Outline = MathF.Max(batch.Outline, renderer.Outline);
            batch.Add(new GpuInstance(place, Color.White, Vector4.Zero), distance);
        }
    }

    /// <summary>Sorts from near to far, so that what is hidden costs little, and puts all copies into the frame's buffer.</summary>
    public void Finish(StreamBuffer<GpuInstance> instances)
    {
        _batches.Sort(static (a, b) => a.Nearest.CompareTo(b.Nearest));
        foreach (var batch in _batches)
        {
            batch.CopyTo(instances);
        }
    }

    public bool Sees(in Bounds bounds) => _frustum.Sees(bounds);

    public float DistanceTo(in Bounds bounds) => Vector3.Distance(_eye, Vector3.Clamp(_eye, bounds.Min, bounds.Max));

    private void AddInstances(InstanceBatch source)
    {
        _cells.Clear();
        foreach (var cell in source.Cells)
        {
            var distance = DistanceTo(cell.Bounds);
            if (distance <= source.Levels.Reach && _frustum.Sees(cell.Bounds))
            {
                _cells.Add((distance, cell));
            }
        }

        _cells.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        foreach (var (_, cell) in _cells)
        {
            AddCell(source, cell);
        }
    }

    private void AddCell(InstanceBatch source, InstanceCell cell)
    {
        var instances = cell.Instances;
        var bounds = cell.InstanceBounds;
        for (var i = 0; i < instances.Length; i++)
        {
            var distance = DistanceTo(bounds[i]);
            var level = source.Levels.At(distance);
            if (level >= 0 && _frustum.Sees(bounds[i]))
            {
                ref readonly var instance = ref instances[i];
                Shared(source.Levels[level], source.Material).Add(new GpuInstance(instance.Place, instance.Tint, instance.Parameters), distance);
            }
        }
    }

    private DrawBatch Shared(Mesh mesh, Material material)
    {
        if (!_shared.TryGetValue((mesh, material), out var batch))
        {
            batch = Begin(mesh, material, null);
            _shared.Add((mesh, material), batch);
        }

        return batch;
    }

    private DrawBatch Begin(Mesh mesh, Material material, MaterialValues? own)
    {
        var batch = _free.TryPop(out var free) ? free : new DrawBatch();
        batch.Begin(mesh, material, own);
        _batches.Add(batch);
        return batch;
    }
}
