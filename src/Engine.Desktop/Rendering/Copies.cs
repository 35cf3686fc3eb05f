using System.Runtime.InteropServices;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>The copies of all batches of one view, in the order in which they were found.</summary>
internal sealed class Copies
{
    private const int NumberBits = 24;

    private readonly List<(DrawBatch Batch, GpuInstance Instance)> _copies = [];

    /// <summary>Each holds a copy's distance above its number: plain numbers sort quickly.</summary>
    private readonly List<long> _order = [];

    public void Clear()
    {
        _copies.Clear();
        _order.Clear();
    }

    public void Add(DrawBatch batch, in GpuInstance instance, float distance)
    {
        batch.Expect(distance);
        _order.Add((long)BitConverter.SingleToInt32Bits(distance) << NumberBits | (long)_copies.Count);
        _copies.Add((batch, instance));
    }

    /// <summary>Puts the copies into the frame's buffer: batch by batch, and in each the near ones first.</summary>
    public void CopyTo(StreamBuffer<GpuInstance> stream, ReadOnlySpan<DrawBatch> batches)
    {
        var start = stream.Count;
        var next = start;
        foreach (var batch in batches)
        {
            next = batch.Reserve(next);
        }

        _order.Sort();
        var places = stream.Take(_copies.Count);
        var copies = CollectionsMarshal.AsSpan(_copies);
        foreach (var entry in _order)
        {
            ref readonly var copy = ref copies[(int)(entry & ((1 << NumberBits) - 1))];
            places[copy.Batch.TakePlace() - start] = copy.Instance;
        }
    }
}
