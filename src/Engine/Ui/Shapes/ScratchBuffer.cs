using System.Buffers;

namespace Skyline.Engine.Ui.Shapes;

/// <summary>Zeroed working memory from the shared pool, so that rasterizing in the middle of play leaves no garbage.</summary>
internal readonly ref struct ScratchBuffer<T> where T : unmanaged
{
    public ScratchBuffer(int length)
    {
        Array = ArrayPool<T>.Shared.Rent(length);
        Span = Array.AsSpan(0, length);
        Span.Clear();
    }

    /// <summary>May be longer than what was asked for.</summary>
    public T[] Array { get; }

    public Span<T> Span { get; }

    public void Dispose() => ArrayPool<T>.Shared.Return(Array);
}
