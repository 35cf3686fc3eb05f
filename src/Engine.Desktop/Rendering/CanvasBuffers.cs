using System.Runtime.CompilerServices;
using Raylib_cs;
using Skyline.Engine.Ui.Batching;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>The GPU buffers of one canvas, uploaded again only when the canvas was repainted.</summary>
internal sealed class CanvasBuffers : IDisposable
{
    private readonly uint _array = Rlgl.LoadVertexArray();
    private uint _vertices;
    private uint _indices;
    private int _vertexCapacity;
    private int _indexCapacity;
    private long _version = -1;

    public unsafe void Update(UiDrawList list)
    {
        Rlgl.EnableVertexArray(_array);
        if (_version == list.Version || list.Indices.IsEmpty)
        {
            return;
        }

        _version = list.Version;
        if (_vertexCapacity < list.Vertices.Length || _indexCapacity < list.Indices.Length)
        {
            Unload();
            _vertexCapacity = Math.Max(list.Vertices.Length * 3 / 2, 1024);
            _indexCapacity = Math.Max(list.Indices.Length * 3 / 2, 4096);
            _vertices = Rlgl.LoadVertexBuffer(null, _vertexCapacity * Unsafe.SizeOf<UiVertex>(), true);
            _indices = Rlgl.LoadVertexBufferElement(null, _indexCapacity * sizeof(ushort), true);
        }

        fixed (UiVertex* vertices = list.Vertices)
        fixed (ushort* indices = list.Indices)
        {
            Rlgl.UpdateVertexBuffer(_vertices, vertices, list.Vertices.Length * sizeof(UiVertex), 0);
            Rlgl.UpdateVertexBufferElements(_indices, indices, list.Indices.Length * sizeof(ushort), 0);
        }
    }

    public unsafe void Draw(in UiBatch batch)
    {
        var start = batch.FirstVertex * sizeof(UiVertex);
        Rlgl.EnableVertexBuffer(_vertices);
        Attribute(0, 2, Rlgl.FLOAT, 0);
        Attribute(1, 2, Rlgl.FLOAT, 8);
        Attribute(2, 4, Rlgl.UNSIGNED_BYTE, 16);
        Attribute(3, 4, Rlgl.UNSIGNED_BYTE, 20);
        Rlgl.EnableVertexBufferElement(_indices);
        Rlgl.DrawVertexArrayElements(batch.FirstIndex, batch.IndexCount, null);

        void Attribute(uint slot, int size, int type, int offset)
        {
            Rlgl.SetVertexAttribute(slot, size, type, type == Rlgl.UNSIGNED_BYTE, sizeof(UiVertex), start + offset);
            Rlgl.EnableVertexAttribute(slot);
        }
    }

    public void Dispose()
    {
        Unload();
        Rlgl.UnloadVertexArray(_array);
    }

    private void Unload()
    {
        if (_vertices != 0)
        {
            Rlgl.UnloadVertexBuffer(_vertices);
            Rlgl.UnloadVertexBuffer(_indices);
        }
    }
}
