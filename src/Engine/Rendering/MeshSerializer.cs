/*
 * Turns a list of meshes into one byte array and back. The data is a mesh count, then for each
 * mesh its name and seven arrays, each a length followed by the raw memory of its elements.
 * Nothing in the data names a field, so Write and Read must keep the same order and element types.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering;

/// <summary>Serializes meshes in their memory layout, so the data is only valid for the same build.</summary>
public static class MeshSerializer
{
    public static byte[] Write(IReadOnlyList<Mesh> meshes)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write(meshes.Count);
        foreach (var mesh in meshes)
        {
            writer.Write(mesh.Name);
            Write(writer, [mesh.Bounds]);
            Write(writer, mesh.Positions);
            Write(writer, mesh.Normals);
            Write(writer, mesh.Indices);
            Write(writer, mesh.Colors);
            Write(writer, mesh.TextureCoordinates);
            Write(writer, mesh.Weights);
        }

        writer.Flush();
        return stream.ToArray();
    }

    /// <exception cref="ArgumentException">The data is not a list of meshes.</exception>
    public static Mesh[] Read(ReadOnlyMemory<byte> bytes)
    {
        try
        {
            using var reader = new BinaryReader(new MemoryStream(bytes.ToArray()));
            var meshes = new Mesh[reader.ReadInt32()];
            for (var i = 0; i < meshes.Length; i++)
            {
                var name = reader.ReadString();
                var bounds = Read<Bounds>(reader)![0];
                // Arguments and initializers run in the order written here, which is what matches
                // the reads to the stream. The stored bounds replace those that the constructor
                // computes from the positions.
                meshes[i] = new Mesh(name, Read<Vector3>(reader)!, Read<Vector3>(reader)!, Read<ushort>(reader)!)
                {
                    Bounds = bounds,
                    Colors = Read<Color>(reader),
                    TextureCoordinates = Read<Vector2>(reader),
                    Weights = Read<BoneWeights>(reader),
                };
            }

            return meshes;
        }
        catch (Exception error) when (error is EndOfStreamException or OverflowException or IndexOutOfRangeException)
        {
            // A negative mesh count arrives here as an OverflowException, an empty bounds array as
            // an IndexOutOfRangeException.
            throw new ArgumentException("These bytes are no meshes.", nameof(bytes), error);
        }
    }

    private static void Write<T>(BinaryWriter writer, T[]? values) where T : unmanaged
    {
        // Null is stored as -1 with no data after it, so that it stays distinct from an empty
        // array, stored as 0.
        writer.Write(values?.Length ?? -1);
        writer.Write(MemoryMarshal.AsBytes(values.AsSpan()));
    }

    private static T[]? Read<T>(BinaryReader reader) where T : unmanaged
    {
        var count = reader.ReadInt32();
        if (count < 0)
        {
            return null;
        }

        // Checked before allocating, so a corrupt length can't demand a huge array; as a long, the
        // product can't overflow.
        if ((long)count * Unsafe.SizeOf<T>() > reader.BaseStream.Length - reader.BaseStream.Position)
        {
            throw new EndOfStreamException();
        }

        var values = new T[count];
        reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(values.AsSpan()));
        return values;
    }
}
