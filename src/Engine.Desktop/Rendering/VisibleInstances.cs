using System.Runtime.InteropServices;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>The visible instances of all batches of one view, in the order in which they were found.</summary>
internal sealed class VisibleInstances
{
    private const int IndexBits = 24;

    private readonly List<(DrawBatch Batch, GpuInstance Instance)> _copies = [];

    /// <summary>Distance in the high bits, index in the low ones: plain integers sort quickly.</summary>
    private readonly List<long> _order = [];

    public void Clear()
    {
        _copies.Clear();
        _order.Clear();
    }

    public void Add(DrawBatch batch, in GpuInstance instance, float distance)
    {
        batch.AddInstance(distance);
        _order.Add((long)BitConverter.SingleToInt32Bits(distance) << IndexBits | (long)_copies.Count);
        _copies.Add((batch, instance));
    }

    /// <summary>Writes the instances into the frame's buffer, batch by batch, front to back.</summary>
    public void CopyTo(StreamBuffer<GpuInstance> stream, ReadOnlySpan<DrawBatch> batches)
    {
        var start = stream.Count;
        var next = start;
        foreach (var batch in batches)
        {
            next = batch.Reserve(next);
        }

        _order.Sort();
        var slots = stream.Take(_copies.Count);
        var copies = CollectionsMarshal.AsSpan(_copies);
        foreach (var entry in _order)
        {
            ref readonly var copy = ref copies[(int)(entry & ((1 << IndexBits) - 1))];
            slots[copy.Batch.NextIndex() - start] = copy.Instance;
        }
    }
}
