using System.Runtime.InteropServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering;

/// <summary>The instances of a batch in one grid cell, with their combined bounds.</summary>
public sealed class InstanceCell
{
    private readonly List<Instance> _instances = [];
    private readonly List<Bounds> _bounds = [];

    public Bounds Bounds { get; private set; }

    public ReadOnlySpan<Instance> Instances => CollectionsMarshal.AsSpan(_instances);

    /// <summary>The world bounds of each instance.</summary>
    public ReadOnlySpan<Bounds> InstanceBounds => CollectionsMarshal.AsSpan(_bounds);

    internal void Add(in Instance instance, Bounds meshBounds)
    {
        var bounds = meshBounds.Transformed(instance.Transform);
        Bounds = _instances.Count == 0 ? bounds : Bounds.Union(bounds);
        _instances.Add(instance);
        _bounds.Add(bounds);
    }
}
