using System.Numerics;
using System.Runtime.InteropServices;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Frustum and occlusion culling for one view; gathers what is visible into batches, front to back.</summary>
internal sealed class ViewCuller
{
    /// <summary>What is smaller than this share of its distance covers hardly a pixel.</summary>
    private const float Smallest = 0.002f;

    /// <summary>Objects up to this radius scale in over the last part of their draw distance, instead of popping up.</summary>
    private const float GrowingRadius = 3f;
    private const float GrowingShare = 0.25f;

    /// <summary>Any flatter, a relief would flicker with the wall behind it.</summary>
    private const float FlattestRelief = 0.1f;

    /// <summary>Farther away, nothing opens because the camera is in it.</summary>
    private const float LensReach = 6f;

    private readonly List<DrawBatch> _batches = [];
    private readonly Stack<DrawBatch> _free = new();
    private readonly Dictionary<BatchKey, DrawBatch> _shared = [];
    private readonly VisibleInstances _instances = new();
    private readonly List<Bounds> _movingBounds = [];
    private readonly List<Bounds> _occluders = [];
    private int _solids;
    private Frustum _frustum;
    private Vector3 _eye;

    /// <summary>Multiplies the LOD distances.</summary>
    public float LodBias { get; set; } = 1f;

    /// <summary>How many LODs to skip; shadows show no more than a silhouette.</summary>
    public int LodOffset { get; set; }

    /// <inheritdoc cref="RenderQuality.FinestLod"/>
    public int FinestLod { get; set; }

    /// <summary>Static objects up to this radius are culled.</summary>
    public float MinRadius { get; init; }

    /// <summary>Culls what lies behind buildings; null for shadow views.</summary>
    public OcclusionCuller? Occlusion { get; init; }

    /// <summary>Null for a view without a subject that people may cover.</summary>
    public SightLine? SightLine { get; set; }

    public ReadOnlySpan<DrawBatch> Batches => CollectionsMarshal.AsSpan(_batches);

    /// <summary>The batches that nothing shows through, if their material is solid.</summary>
    public ReadOnlySpan<DrawBatch> Solids => Batches[.._solids];

    /// <summary>The people who may cover the subject, and what they hold.</summary>
    public ReadOnlySpan<DrawBatch> Covers => Batches[_solids..];

    /// <summary>The bounds of all visible moving objects.</summary>
    public ReadOnlySpan<Bounds> MovingBounds => CollectionsMarshal.AsSpan(_movingBounds);

    public long Triangles => _batches.Sum(static b => b.Triangles);

    /// <summary>Resets for a view; LOD distances are measured from the eye.</summary>
    public void Begin(in Matrix4x4 viewProjection, Vector3 eye)
    {
        _frustum = new Frustum(viewProjection);
        _eye = eye;
        foreach (var batch in _batches)
        {
            _free.Push(batch);
        }

        _batches.Clear();
        _shared.Clear();
        _instances.Clear();
        _movingBounds.Clear();
    }

    /// <summary>Collects the occluders; must come before anything is added.</summary>
    public void FindOccluders(RenderScene lists, Camera camera)
    {
        _occluders.Clear();

        // Seen from behind a wall, the houses before the subject open and hide nothing.
        var opening = camera is { IsBehindWall: true, Subject: { } subject } ? Vector3.Distance(_eye, subject) : 0f;
        foreach (var set in lists.InstanceSets)
        {
            if (set.IsVisible && camera.Layers.Contains(set.Object.Layer) && camera.OrthographicHalfHeight <= 0f)
            {
                foreach (var house in set.Occluders)
                {
                    if (DistanceTo(house) >= opening)
                    {
                        _occluders.Add(house);
                    }
                }
            }
        }

        Occlusion?.Update(_eye, _frustum, CollectionsMarshal.AsSpan(_occluders));
    }

    public void AddStatic(RenderScene lists, LayerMask layers, bool shadowsOnly)
    {
        foreach (var set in lists.InstanceSets)
        {
            if (!set.IsVisible || !layers.Contains(set.Object.Layer))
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

    public void AddDynamic(RenderScene lists, LayerMask layers, FrameGeometry geometry, bool shadowsOnly)
    {
        foreach (var renderer in lists.SkinnedMeshes)
        {
            if (!renderer.IsVisible || !layers.Contains(renderer.Object.Layer) || (shadowsOnly && !renderer.CastsShadow))
            {
                continue;
            }

            var center = renderer.Object.Position;
            var bounds = new Bounds(center, center).Expanded(renderer.BoundingRadius);
            var distance = DistanceTo(bounds);
            var level = renderer.Lods.LevelAt(distance / LodBias);
            if (level >= 0 && IsVisible(renderer, bounds) && geometry.Builder.IsReady(renderer.Lods, renderer.Material))
            {
                var body = geometry.Skinner.Skin(renderer, renderer.Lods[Coarser(renderer.Lods, level)]);
                var batch = Begin(body.Mesh, renderer.Material, renderer);
                batch.SetSkinned(body, distance);
                batch.Outline = renderer.OutlineWidth;
                batch.Cover = CoverBy(renderer, center + Maths.Up);
                batch.Include(body.Bounds);
                _movingBounds.Add(body.Bounds);
            }
        }

        foreach (var renderer in lists.Meshes)
        {
            if (!renderer.IsVisible || !layers.Contains(renderer.Object.Layer) || (shadowsOnly && !renderer.CastsShadow))
            {
                continue;
            }

            var transform = renderer.Object.WorldMatrix;
            var bounds = renderer.Lods.Finest.Bounds.Transformed(transform);
            var distance = DistanceTo(bounds);
            var level = renderer.Lods.LevelAt(distance / LodBias);
            if (level < 0 || !IsVisible(renderer, bounds))
            {
                continue;
            }

            var mesh = renderer.Lods[Coarser(renderer.Lods, level)];
            var cover = CoverBy(renderer, bounds.Center);
            var isSpecial = renderer.HasValues || renderer.Overlays.Count > 0 || renderer.Highlight is { IsOn: true } || cover != Cover.None;
            var batch = isSpecial ? Begin(mesh, renderer.Material, renderer) : Shared(mesh, renderer.Material, distance);
            batch.Outline = MathF.Max(batch.Outline, renderer.OutlineWidth);
            batch.Cover = cover;
            batch.Include(bounds);
            _instances.Add(batch, new GpuInstance(transform, Color.White, Vector4.Zero, PlaceOfWhole(renderer, distance)), distance);
            _movingBounds.Add(bounds);
        }
    }

    /// <summary>Sorts front to back, against overdraw, with the covers last, and writes all instances into the frame's buffer.</summary>
    public void Finish(StreamBuffer<GpuInstance> instances)
    {
        _batches.Sort(static (a, b) => (IsCover(a), a.Nearest).CompareTo((IsCover(b), b.Nearest)));
        _solids = _batches.FindIndex(IsCover) is >= 0 and var first ? first : _batches.Count;
        _instances.CopyTo(instances, Batches);
    }

    /// <summary>The wheels and lamps of a car open with it when the camera is in it.</summary>
    private static Vector3 PlaceOfWhole(Renderer renderer, float distance)
    {
        var whole = renderer.Object;
        for (var parent = whole.Parent; parent is not null && distance < LensReach; parent = parent.Parent)
        {
            whole = parent.Get<MeshRenderer>() is null ? whole : parent;
        }

        return whole.Position;
    }

    private static bool IsCover(DrawBatch batch) => batch.Cover != Cover.None;

    /// <summary>The ground begins near but hides little: it waits for what stands on it, and what lies below it waits for all.</summary>
    private static float Delay(in Bounds bounds) => bounds.Max.Y switch
    {
        > 0.01f => 0f,
        > -0.01f => 40f,
        var top => 10_000f * (1f - top),
    };

    /// <summary>Instances share a batch only within a distance ring, or far ones would be drawn and then covered.</summary>
    private static int RingOf(float distance) => distance < 40f ? 0 : distance < 120f ? 1 : distance < 360f ? 2 : 3;

    private float DistanceTo(in Bounds bounds) => Vector3.Distance(_eye, Vector3.ClampNative(_eye, bounds.Min, bounds.Max));

    private bool IsVisible(in Bounds bounds) => _frustum.Intersects(bounds) && Occlusion?.IsOccluded(bounds) != true;

    /// <summary>A highlight shows through walls.</summary>
    private bool IsVisible(Renderer renderer, in Bounds bounds) =>
        renderer.Highlight is { IsOn: true } ? _frustum.Intersects(bounds) : IsVisible(bounds);

    private Cover CoverBy(Renderer renderer, Vector3 middle) =>
        SightLine is { } line && renderer.Material is { Shader: ShaderKind.Character, IsTransparent: false } material
            ? line.CoverBy(middle, material.Values.GetFloat("Trail"))
            : Cover.None;

    private void AddInstances(InstanceBatch source)
    {
        var reach = source.Lods.DrawDistance * LodBias;
        foreach (var cell in source.Cells)
        {
            if (DistanceTo(cell.Bounds) <= reach && IsVisible(cell.Bounds))
            {
                AddCell(source, cell, reach);
            }
        }
    }

    private void AddCell(InstanceBatch source, InstanceCell cell, float reach)
    {
        var instances = cell.Instances;
        var bounds = cell.InstanceBounds;
        for (var i = 0; i < instances.Length; i++)
        {
            var distance = DistanceTo(bounds[i]);
            var level = source.Lods.LevelAt(distance / LodBias);
            var radius = bounds[i].Radius;
            if (level >= 0 && radius > MinRadius && radius * LodBias > distance * Smallest && IsVisible(bounds[i]))
            {
                ref readonly var instance = ref instances[i];
                var order = distance + Delay(bounds[i]);
                var batch = Shared(source.Lods[Coarser(source.Lods, level)], source.Material, order);
                var size = MathF.Max((1f - distance / reach) / GrowingShare, 0.01f);
                var transform = instance.Transform;
                var tint = instance.Tint;
                if (size < 1f && source.Lods.FlatTone is { } tone)
                {
                    tint *= Maths.Lerp(tone, 1f, size);
                    transform = Matrix4x4.CreateScale(1f, 1f, MathF.Max(size, FlattestRelief)) * transform;
                }
                else if (size < 1f && radius < GrowingRadius)
                {
                    transform = Matrix4x4.CreateScale(size) * transform;
                }

                var opening = SightLine?.OpeningOf(bounds[i], distance) ?? 0f;
                _instances.Add(batch, new GpuInstance(transform, tint, instance.Parameters, transform.Translation, opening), order);
            }
        }
    }

    private int Coarser(MeshLods levels, int level) => Math.Min(Math.Max(level + LodOffset, FinestLod), levels.Count - 1);

    private DrawBatch Shared(Mesh mesh, Material material, float distance)
    {
        var key = new BatchKey(mesh, material, RingOf(distance));
        if (!_shared.TryGetValue(key, out var batch))
        {
            _shared.Add(key, batch = Begin(mesh, material, null));
        }

        return batch;
    }

    private DrawBatch Begin(Mesh mesh, Material material, Renderer? renderer)
    {
        var batch = _free.TryPop(out var free) ? free : new DrawBatch();
        batch.Begin(mesh, material, renderer);
        _batches.Add(batch);
        return batch;
    }

    private readonly record struct BatchKey(Mesh Mesh, Material Material, int Ring);
}
