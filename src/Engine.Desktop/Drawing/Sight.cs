/*
 * Sorts out what a view can see and packs it into batches that share a mesh and a material. A
 * round starts with Begin, goes on with standing and moving things in any order, and ends with
 * Finish, which sorts the batches and writes their copies to the frame's buffer. Each thing is
 * tested against the frustum and gets a level of detail by its distance from the eye. Batches are
 * recycled from one round to the next, so results hold only until the next Begin.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;
using Skyline.Engine.Physics;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>What one view sees of the world, gathered in batches from near to far.</summary>
internal sealed class Sight
{
    /// <summary>What is smaller than this share of its distance covers hardly a pixel.</summary>
    private const float Smallest = 0.002f;

    private readonly List<DrawBatch> _batches = [];
    /// <summary>
    /// Batches from earlier rounds, waiting to be filled again instead of being allocated anew.
    /// </summary>
    private readonly Stack<DrawBatch> _free = new();
    /// <summary>
    /// Finds the batch that plain things with the same mesh, material and side of the near place
    /// join. Batches made for one renderer are never entered here.
    /// </summary>
    private readonly Dictionary<(Mesh, Material, bool IsFar), DrawBatch> _shared = [];
    /// <summary>
    /// Scratch space for AddInstances, which empties it before each use.
    /// </summary>
    private readonly List<(float Distance, InstanceCell Cell)> _cells = [];
    private Frustum _frustum;
    private Vector3 _eye;
    private Vector3 _nearCenter;
    private float _nearReach;

    /// <summary>Multiplies the distances at which things lose detail.</summary>
    public float DetailBias { get; set; } = 1f;

    /// <summary>How many levels of detail are skipped, for shadows, which show no more than an outline.</summary>
    public int LevelsCoarser { get; init; }

    /// <summary>Standing things whose radius is no larger are left out.</summary>
    public float LeastRadius { get; init; }

    /// <summary>
    /// Looks straight into the list's storage, so it must not be kept across a call that adds or
    /// clears batches.
    /// </summary>
    public ReadOnlySpan<DrawBatch> Batches => CollectionsMarshal.AsSpan(_batches);

    /// <summary>
    /// Adds up the batches at each call; callers that only want it for measuring should ask only
    /// then.
    /// </summary>
    public long Triangles => _batches.Sum(static b => b.Triangles);

    /// <summary>
    /// Starts anew for a view; the distance that chooses levels of detail is measured from the eye.
    /// What reaches beyond the near place goes into batches of its own.
    /// </summary>
    public void Begin(in Matrix4x4 viewProjection, Vector3 eye, Vector3 nearCenter = default, float nearReach = float.PositiveInfinity)
    {
        (_nearCenter, _nearReach) = (nearCenter, nearReach);
        _frustum = new Frustum(viewProjection);
        _eye = eye;
        // Hands the last round's batches back for reuse, which is why nobody may still be drawing
        // from them.
        foreach (var batch in _batches)
        {
            _free.Push(batch);
        }

        _batches.Clear();
        // Has to be emptied together with the batches, or a key would lead to a batch that already
        // serves something else.
        _shared.Clear();
    }

    public void AddStandingThings(DrawLists lists, LayerMask layers, bool shadowsOnly)
    {
        foreach (var set in lists.InstanceSets)
        {
            if (!set.IsVisible || !layers.Contains(set.Object.Layer))
            {
                continue;
            }

            foreach (var batch in set.Batches)
            {
                // Shadow views leave out batches that cast none; other views take all.
                if (!shadowsOnly || batch.CastsShadow)
                {
                    AddInstances(batch);
                }
            }
        }
    }

    public void AddMovingThings(DrawLists lists, LayerMask layers, ThingDrawer things, bool shadowsOnly)
    {
        foreach (var renderer in lists.Bodies)
        {
            if (!renderer.IsVisible || !layers.Contains(renderer.Object.Layer) || (shadowsOnly && !renderer.CastsShadow))
            {
                continue;
            }

            var center = renderer.Object.Position;
            // A bent body has no fixed box, so a point at its position is grown by its reach on
            // all sides.
            var bounds = new Bounds(center, center).Grown(renderer.Reach);
            var distance = DistanceTo(bounds);
            var level = renderer.Levels.At(distance / DetailBias);
            // A negative level means too far away to show. Readiness is asked last, only for
            // bodies in view, and one that is not ready is left out of this round.
            if (level >= 0 && _frustum.Sees(bounds) && things.Workshop.IsReady(renderer.Levels, renderer.Material))
            {
                // Bending happens only after all tests are passed, so unseen bodies cost none of
                // it.
                var body = things.Bodies.Bend(renderer, renderer.Levels[Coarser(renderer.Levels, level)]);
                var batch = Begin(body.Mesh, renderer.Material, renderer, isFar: false);
                batch.Show(body, distance);
                batch.Outline = renderer.Outline;
            }
        }

        foreach (var renderer in lists.Meshes)
        {
            if (!renderer.IsVisible || !layers.Contains(renderer.Object.Layer) || (shadowsOnly && !renderer.CastsShadow))
            {
                continue;
            }

            var place = renderer.Object.World;
            var bounds = renderer.Levels.Finest.Bounds.Transformed(place);
            var distance = DistanceTo(bounds);
            var level = renderer.Levels.At(distance / DetailBias);
            if (level < 0 || !_frustum.Sees(bounds))
            {
                continue;
            }

            var mesh = renderer.Levels[Coarser(renderer.Levels, level)];
            // Own values, overlays and highlights belong to one renderer, so such a thing needs a
            // batch that names it. Shared batches carry no renderer.
            var isSpecial = renderer.HasValues || renderer.Overlays.Count > 0 || renderer.Highlight is { IsOn: true };
            var batch = isSpecial ? Begin(mesh, renderer.Material, renderer, IsFar(bounds)) : Shared(mesh, renderer.Material, IsFar(bounds));
            // Renderers with different outlines can meet in a shared batch, and the widest wins:
            // 0.02 and 0.05 give 0.05.
            batch.Outline = MathF.Max(batch.Outline, renderer.Outline);
            batch.Add(new GpuInstance(place, Color.White, Vector4.Zero), distance);
        }
    }

    /// <summary>Sorts from near to far, so that what is hidden costs little, and puts all copies into the frame's buffer.</summary>
    public void Finish(StreamBuffer<GpuInstance> instances)
    {
        // Sorting comes before copying, so that the buffer holds the copies in the order of
        // drawing.
        _batches.Sort(static (a, b) => a.Nearest.CompareTo(b.Nearest));
        foreach (var batch in _batches)
        {
            batch.CopyTo(instances);
        }
    }

    /// <summary>
    /// Measures to the nearest point of the box, which gives 0 when the eye is inside it.
    /// </summary>
    private float DistanceTo(in Bounds bounds) => Vector3.Distance(_eye, Vector3.Clamp(_eye, bounds.Min, bounds.Max));

    private void AddInstances(InstanceBatch source)
    {
        _cells.Clear();
        foreach (var cell in source.Cells)
        {
            var distance = DistanceTo(cell.Bounds);
            // Drops whole cells before their instances are looked at. The reach stretches with the
            // bias: a reach of 100 and a bias of 2 keep cells up to 200 away.
            if (distance <= source.Levels.Reach * DetailBias && _frustum.Sees(cell.Bounds))
            {
                _cells.Add((distance, cell));
            }
        }

        // Near cells go first, so that the copies within a batch also run roughly from near to
        // far.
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
            var level = source.Levels.At(distance / DetailBias);
            var radius = bounds[i].Radius;
            // The cell may be only partly in view, so each instance is tested again. At a bias of
            // 1 and a distance of 500, a radius must exceed 500 * 0.002 = 1 to be kept.
            if (level >= 0 && radius > LeastRadius && radius * DetailBias > distance * Smallest && _frustum.Sees(bounds[i]))
            {
                ref readonly var instance = ref instances[i];
                Shared(source.Levels[Coarser(source.Levels, level)], source.Material, IsFar(bounds[i])).Add(new GpuInstance(instance.Place, instance.Tint, instance.Parameters), distance);
            }
        }
    }

    /// <summary>
    /// Stops at the coarsest level there is: with 4 levels, level 1 and 9 skipped give Min(10, 3) =
    /// 3.
    /// </summary>
    private int Coarser(MeshLevels levels, int level) => Math.Min(level + LevelsCoarser, levels.Count - 1);

    /// <summary>
    /// Compares squares to spare a root. With the default infinite reach nothing is far, and the
    /// split into near and far batches falls away.
    /// </summary>
    private bool IsFar(in Bounds bounds) =>
        Vector3.DistanceSquared(_nearCenter, Vector3.Clamp(_nearCenter, bounds.Min, bounds.Max)) > _nearReach * _nearReach;

    private DrawBatch Shared(Mesh mesh, Material material, bool isFar)
    {
        if (!_shared.TryGetValue((mesh, material, isFar), out var batch))
        {
            batch = Begin(mesh, material, null, isFar);
            _shared.Add((mesh, material, isFar), batch);
        }

        return batch;
    }

    /// <summary>
    /// Takes a used batch if one is free and enters it in the list of this round, but not among the
    /// shared ones; Shared does that itself.
    /// </summary>
    private DrawBatch Begin(Mesh mesh, Material material, Renderer? renderer, bool isFar)
    {
        var batch = _free.TryPop(out var free) ? free : new DrawBatch();
        batch.Begin(mesh, material, renderer, isFar);
        _batches.Add(batch);
        return batch;
    }
}
