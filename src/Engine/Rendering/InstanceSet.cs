using System.Numerics;
using System.Runtime.InteropServices;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Rendering;

/// <summary>
/// Static instanced geometry, such as buildings and lamps: batched by mesh and material and culled per grid cell. Instance transforms are
/// in world space, regardless of the object's own.
/// </summary>
public sealed class InstanceSet : Component
{
    private readonly Dictionary<(MeshLods, Material), InstanceBatch> _batches = [];
    private readonly List<InstanceBatch> _ordered = [];
    private readonly List<Bounds> _occluders = [];

    /// <summary>In order of creation.</summary>
    public ReadOnlySpan<InstanceBatch> Batches => CollectionsMarshal.AsSpan(_ordered);

    /// <summary>Solid boxes for occlusion culling.</summary>
    public ReadOnlySpan<Bounds> Occluders => CollectionsMarshal.AsSpan(_occluders);

    public bool IsVisible { get; set; } = true;

    /// <summary>Incremented on every change, which invalidates the cached shadow map.</summary>
    public int Version { get; private set; }

    public void Add(
        MeshLods levels, Material material, Matrix4x4 transform, Color tint, Vector4 parameters = default, bool castsShadow = true)
    {
        if (!_batches.TryGetValue((levels, material), out var batch))
        {
            batch = new InstanceBatch(levels, material, castsShadow);
            _batches.Add((levels, material), batch);
            _ordered.Add(batch);
        }

        batch.Add(new Instance(transform, tint, parameters));
        Version++;
    }

    /// <summary>Registers a solid box that stands on the ground as an occluder.</summary>
    public void AddOccluder(Bounds box) => _occluders.Add(box);

    public void Clear()
    {
        _batches.Clear();
        _ordered.Clear();
        _occluders.Clear();
        Version++;
    }

    protected override void OnEnabled() => Runtime.Rendering.Add(this);

    protected override void OnDisabled() => Runtime.Rendering.Remove(this);
}
