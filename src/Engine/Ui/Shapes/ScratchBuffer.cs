using System.Buffers;

namespace Skyline.Engine.Ui.Shapes;

/// <summary>Zeroed working memory from the shared pool, so that rasterizing in the middle of play leaves no garbage.</summary>
internal readonly ref struct ScratchBuffer<T> where T : unmanaged
{
    private readonly T[] _array;

    public ScratchBuffer(int length)
    {
        _array = ArrayPool<T>.Shared.Rent(length);
        Span = _array.AsSpan(0, length);
        Span.Clear();
    }

    public Span<T> Span { get; }

    public void Dispose() => ArrayPool<T>.Shared.Return(_array);
}
