using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>A GPU buffer that is rewritten and uploaded every frame.</summary>
internal sealed class StreamBuffer<T> : IDisposable where T : unmanaged
{
    /// <summary>Used in turn: a graphics card may still read those of the two frames before, and would be waited for.</summary>
    private readonly (uint Id, int Capacity)[] _buffers = new (uint, int)[3];
    private T[] _items = new T[1024];
    private int _current;

    public uint Id => _buffers[_current].Id;

    public int Count { get; private set; }

    public void Clear() => Count = 0;

    /// <summary>Appends items and returns their span, valid until the next call.</summary>
    public Span<T> Take(int count)
    {
        if (Count + count > _items.Length)
        {
            Array.Resize(ref _items, Math.Max(_items.Length * 2, Count + count));
        }

        Count += count;
        return _items.AsSpan(Count - count, count);
    }

    public unsafe void Upload()
    {
        _current = (_current + 1) % _buffers.Length;
        ref var buffer = ref _buffers[_current];
        if (buffer.Capacity < _items.Length)
        {
            if (buffer.Id != 0)
            {
                Rlgl.UnloadVertexBuffer(buffer.Id);
            }

            buffer = (Rlgl.LoadVertexBuffer(null, _items.Length * Unsafe.SizeOf<T>(), true), _items.Length);
        }

        if (Count > 0)
        {
            fixed (T* data = _items)
            {
                Rlgl.UpdateVertexBuffer(buffer.Id, data, Count * Unsafe.SizeOf<T>(), 0);
            }
        }
    }

    public void Dispose()
    {
        foreach (var (id, _) in _buffers)
        {
            Rlgl.UnloadVertexBuffer(id);
        }
    }
}
