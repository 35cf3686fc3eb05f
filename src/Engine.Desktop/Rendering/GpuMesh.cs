using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;
using Mesh = Skyline.Engine.Rendering.Mesh;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>A mesh in GPU memory, drawn instanced.</summary>
internal sealed class GpuMesh : IDisposable
{
    private const uint FirstInstanceSlot = 5;

    private readonly uint _array;
    private readonly uint _vertices;
    private readonly uint _indices;
    private readonly int _indexCount;

    public unsafe GpuMesh(Mesh mesh)
    {
        _indexCount = mesh.Indices.Length;
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        var points = Pack(mesh);
        fixed (Vertex* data = points)
        {
            _vertices = Rlgl.LoadVertexBuffer(data, points.Length * sizeof(Vertex), false);
        }

        Attribute(0, 3, Rlgl.FLOAT, 0);
        Attribute(1, 3, Rlgl.FLOAT, 12);
        Attribute(2, 4, Rlgl.UNSIGNED_BYTE, 24);
        Attribute(3, 2, Rlgl.FLOAT, 28);
        Attribute(4, 3, Rlgl.FLOAT, 36);
        fixed (ushort* data = mesh.Indices)
        {
            _indices = Rlgl.LoadVertexBufferElement(data, mesh.Indices.Length * sizeof(ushort), false);
        }

        for (var slot = FirstInstanceSlot; slot < FirstInstanceSlot + GpuInstance.Slots; slot++)
        {
            Rlgl.EnableVertexAttribute(slot);
            Rlgl.SetVertexAttributeDivisor(slot, 1);
        }

        Rlgl.DisableVertexArray();

        static void Attribute(uint slot, int size, int type, int offset)
        {
            Rlgl.SetVertexAttribute(slot, size, type, type == Rlgl.UNSIGNED_BYTE, sizeof(Vertex), offset);
            Rlgl.EnableVertexAttribute(slot);
        }
    }

    public int Triangles => _indexCount / 3;

    /// <summary>Draws a range of the instance buffer.</summary>
    public unsafe void Draw(StreamBuffer<GpuInstance> instances, int first, int count)
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.EnableVertexBuffer(instances.Id);
        for (var i = 0; i < GpuInstance.Slots; i++)
        {
            Rlgl.SetVertexAttribute(FirstInstanceSlot + (uint)i, 4, Rlgl.FLOAT, false, GpuInstance.Size, first * GpuInstance.Size + i * 16);
        }

        Rlgl.DrawVertexArrayElementsInstanced(0, _indexCount, null, count);
    }

    /// <summary>Draws one mesh from vertices that were skinned into world space.</summary>
    public void DrawSkinned(StreamBuffer<SkinnedVertex> points, int firstPoint, StreamBuffer<GpuInstance> instances)
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.EnableVertexBuffer(points.Id);
        Rlgl.SetVertexAttribute(0, 3, Rlgl.FLOAT, false, SkinnedVertex.Size, firstPoint * SkinnedVertex.Size);
        Rlgl.SetVertexAttribute(1, 3, Rlgl.FLOAT, false, SkinnedVertex.Size, firstPoint * SkinnedVertex.Size + 12);
        Rlgl.SetVertexAttribute(4, 3, Rlgl.FLOAT, false, SkinnedVertex.Size, firstPoint * SkinnedVertex.Size + 12);
        Draw(instances, GpuInstance.IdentityIndex, 1);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_vertices);
        Rlgl.UnloadVertexBuffer(_indices);
    }

    private static Vertex[] Pack(Mesh mesh)
    {
        var rims = SmoothNormals(mesh);
        var points = new Vertex[mesh.Positions.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var color = mesh.Colors is { } colors ? colors[i] : Skyline.Engine.Core.Numerics.Color.White;
            points[i] = new Vertex(mesh.Positions[i], mesh.Normals[i], Bytes(color), mesh.TextureCoordinates?[i] ?? default, rims[i]);
        }

        return points;
    }

    /// <summary>Outlines are extruded along these; with the mesh's own normals they would tear at hard edges.</summary>
    private static Vector3[] SmoothNormals(Mesh mesh)
    {
        var sums = new Dictionary<Vector3, Vector3>(mesh.Positions.Length);
        for (var i = 0; i < mesh.Positions.Length; i++)
        {
            CollectionsMarshal.GetValueRefOrAddDefault(sums, mesh.Positions[i], out _) += mesh.Normals[i];
        }

        return Array.ConvertAll(mesh.Positions, p => Skyline.Engine.Core.Numerics.Maths.Normalized(sums[p]));
    }

    private static uint Bytes(Skyline.Engine.Core.Numerics.Color color) =>
        Byte(color.R) | Byte(color.G) << 8 | Byte(color.B) << 16 | Byte(color.A) << 24;

    private static uint Byte(float value) => (uint)(Math.Clamp(value, 0f, 1f) * 255f + 0.5f);

    [StructLayout(LayoutKind.Sequential)]
    private readonly record struct Vertex(Vector3 Position, Vector3 Normal, uint Color, Vector2 Texture, Vector3 Rim);
}
