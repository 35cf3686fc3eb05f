using System.Numerics;
using System.Runtime.InteropServices;
using Skyline.Engine.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Drawing;

/// <summary>
/// Thousands of things that never move, such as houses and lamps: drawn in batches of one mesh and material,
/// left out by cells that are out of sight. Their places are in the world, whatever the object's own.
/// </summary>
public sealed class InstanceSet : Component
{
    private readonly Dictionary<(MeshLevels, Material), InstanceBatch> _batches = [];
    private readonly List<InstanceBatch> _ordered = [];
    private readonly List<Bounds> _houses = [];

    /// <summary>All batches, in the order in which they were begun.</summary>
    public ReadOnlySpan<InstanceBatch> Batches => CollectionsMarshal.AsSpan(_ordered);

    /// <summary>The boxes that nobody sees through or under.</summary>
    public ReadOnlySpan<Bounds> Houses => CollectionsMarshal.AsSpan(_houses);

    public bool IsVisible { get; set; } = true;

    /// <summary>Grows with every addition, so that shadows drawn once are drawn anew.</summary>
    public int Version { get; private set; }

    public void Add(
        MeshLevels levels, Material material, Matrix4x4 place, Color tint, Vector4 parameters = default, bool castsShadow = true)
    {
        if (!_batches.TryGetValue((levels, material), out var batch))
        {
            batch = new InstanceBatch(levels, material, castsShadow);
            _batches.Add((levels, material), batch);
            _ordered.Add(batch);
        }

        batch.Add(new Instance(place, tint, parameters));
        Version++;
    }

    /// <summary>Tells that what was added fills a box which stands on the ground, so that nothing behind it need be drawn.</summary>
    public void AddHouse(Bounds box) => _houses.Add(box);

    public void Clear()
    {
        _batches.Clear();
        _ordered.Clear();
        _houses.Clear();
        Version++;
    }

    protected override void OnEnabled() => Runtime.Drawing.Add(this);

    protected override void OnDisabled() => Runtime.Drawing.Remove(this);
}
