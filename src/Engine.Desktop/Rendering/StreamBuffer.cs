using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>A GPU buffer that is rewritten and uploaded every frame.</summary>
internal sealed class StreamBuffer<T> : IDisposable where T : unmanaged
{
    private T[] _items = new T[1024];
    private uint _id;
    private int _capacity;

    public uint Id => _id;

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
        if (_capacity < _items.Length)
        {
            if (_id != 0)
            {
                Rlgl.UnloadVertexBuffer(_id);
            }

            _capacity = _items.Length;
            _id = Rlgl.LoadVertexBuffer(null, _capacity * Unsafe.SizeOf<T>(), true);
        }

        if (Count > 0)
        {
            fixed (T* data = _items)
            {
                Rlgl.UpdateVertexBuffer(_id, data, Count * Unsafe.SizeOf<T>(), 0);
            }
        }
    }

    public void Dispose() => Rlgl.UnloadVertexBuffer(_id);
}
