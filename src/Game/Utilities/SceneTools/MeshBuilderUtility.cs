using System.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Utilities.SceneTools;

/// <summary>Meshes whose faces each show a whole texture.</summary>
public static class MeshBuilderUtility
{
    private static readonly (int[] Corners, Vector3 Normal)[] Faces =
    [
        ([0, 1, 2, 3], -Vector3.UnitY), ([7, 4, 0, 3], -Vector3.UnitX), ([4, 5, 1, 0], Vector3.UnitZ),
        ([6, 7, 3, 2], -Vector3.UnitZ), ([5, 6, 2, 1], Vector3.UnitX), ([7, 6, 5, 4], Vector3.UnitY),
    ];

    /// <summary>A box centred on the origin, with the three extents along x, y and z.</summary>
    public static Mesh CreateCube(float length, float width, float height)
    {
        var (x, y, z) = (length / 2f, width / 2f, height / 2f);
        Vector3[] corners =
            [new(-x, -y, z), new(x, -y, z), new(x, -y, -z), new(-x, -y, -z), new(-x, y, z), new(x, y, z), new(x, y, -z), new(-x, y, -z)];
        Vector2[] coordinates = [Vector2.One, Vector2.UnitY, Vector2.Zero, Vector2.UnitX];
        int[] triangles = [3, 1, 0, 3, 2, 1];
        return new Mesh(
            "Cube",
            [.. Faces.SelectMany(face => face.Corners.Select(corner => corners[corner]))],
            [.. Faces.SelectMany(static face => Enumerable.Repeat(face.Normal, 4))],
            [.. Faces.SelectMany((_, face) => triangles.Select(index => (ushort)(face * 4 + index)))])
        {
            TextureCoordinates = [.. Faces.SelectMany(_ => coordinates)],
        };
    }
}
