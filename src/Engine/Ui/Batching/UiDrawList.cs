using System.Runtime.InteropServices;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Ui.Batching;

/// <summary>
/// A canvas as triangles in draw order. Anti-aliasing, shadows, clipping and opacity are baked in, so plain alpha blending is enough: no
/// scissor test, culling or multisampling.
/// </summary>
public sealed class UiDrawList
{
    private const int MostVertices = ushort.MaxValue;

    private readonly List<UiVertex> _vertices = [];
    private readonly List<ushort> _indices = [];
    private readonly List<UiBatch> _batches = [];
    private readonly List<UiBatch> _replaced = [];

    /// <summary>Incremented on every repaint, so unchanged lists can reuse their GPU buffers.</summary>
    public long Version { get; private set; }

    public ReadOnlySpan<UiVertex> Vertices => CollectionsMarshal.AsSpan(_vertices);

    public ReadOnlySpan<ushort> Indices => CollectionsMarshal.AsSpan(_indices);

    public ReadOnlySpan<UiBatch> Batches => CollectionsMarshal.AsSpan(_batches);

    public void Clear()
    {
        _replaced.Clear();
        Empty();
    }

    /// <summary>Empties the list for a repaint.</summary>
    public void Restart()
    {
        _replaced.Clear();
        _replaced.AddRange(_batches);
        Empty();
    }

    /// <summary>Whether a texture is drawn, or was before the last repaint began, which needs most of the same again.</summary>
    public bool Uses(Texture texture)
    {
        return Contains(_batches) || Contains(_replaced);

        bool Contains(List<UiBatch> batches)
        {
            foreach (ref readonly var batch in CollectionsMarshal.AsSpan(batches))
            {
                if (batch.Texture == texture)
                {
                    return true;
                }
            }

            return false;
        }
    }

    /// <summary>
    /// Reserves space for triangles of one texture and returns the spans to fill; indices start at <paramref name="offset"/>.
    /// </summary>
    public void Append(
        Texture texture, int vertexCount, int indexCount, out Span<UiVertex> vertices, out Span<ushort> indices, out ushort offset)
    {
        if (_batches.Count == 0 || _batches[^1].Texture != texture || _batches[^1].VertexCount + vertexCount > MostVertices)
        {
            _batches.Add(new UiBatch(texture, _vertices.Count, 0, _indices.Count, 0));
        }

        ref var batch = ref CollectionsMarshal.AsSpan(_batches)[^1];
        offset = (ushort)batch.VertexCount;
        batch = batch with { VertexCount = batch.VertexCount + vertexCount, IndexCount = batch.IndexCount + indexCount };
        vertices = Grow(_vertices, vertexCount);
        indices = Grow(_indices, indexCount);
    }

    private void Empty()
    {
        _vertices.Clear();
        _indices.Clear();
        _batches.Clear();
        Version++;
    }

    private static Span<T> Grow<T>(List<T> list, int count)
    {
        CollectionsMarshal.SetCount(list, list.Count + count);
        return CollectionsMarshal.AsSpan(list)[^count..];
    }
}
