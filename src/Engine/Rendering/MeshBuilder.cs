using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering;

/// <summary>Builds a mesh from primitives, each with its own transform and colour.</summary>
public sealed class MeshBuilder
{
    private static readonly Vector3[] Sides = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ];

    private readonly List<Vector3> _positions = [];
    private readonly List<Vector3> _normals = [];
    private readonly List<Color> _colors = [];
    private readonly List<Vector2> _uvs = [];
    private readonly List<ushort> _indices = [];

    /// <summary>The colour of what is added next.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>The transform of what is added next.</summary>
    public Matrix4x4 Transform { get; set; } = Matrix4x4.Identity;

    /// <summary>A box of unit size around the origin.</summary>
    public static Mesh UnitBox() => new MeshBuilder().Box(Vector3.Zero, Vector3.One).Build("Box");

    /// <summary>The four walls of a unit box, without floor and roof.</summary>
    public static Mesh UnitWalls() => new MeshBuilder().Walls(Vector3.Zero, Vector3.One).Build("Walls");

    public MeshBuilder Box(Vector3 center, Vector3 size)
    {
        foreach (var side in Sides)
        {
            Side(center, size, side);
        }

        return this;
    }

    public MeshBuilder Walls(Vector3 center, Vector3 size)
    {
        foreach (var side in Sides)
        {
            if (side.Y == 0f)
            {
                Side(center, size, side);
            }
        }

        return this;
    }

    /// <summary>A box that stands out from a wall behind it, and so has no back.</summary>
    public MeshBuilder Relief(Vector3 center, Vector3 size)
    {
        foreach (var side in Sides)
        {
            if (side.Z >= 0f)
            {
                Side(center, size, side);
            }
        }

        return this;
    }

    /// <summary>A quad that faces up.</summary>
    public MeshBuilder Floor(Vector3 center, float width, float depth)
    {
        Side(center, new Vector3(width, 0f, depth), Vector3.UnitY);
        return this;
    }

    /// <summary>A cylinder or cone standing on its base, with smooth sides and flat caps.</summary>
    public MeshBuilder Cylinder(Vector3 foot, float height, float lowerRadius, float upperRadius, int corners = 10)
    {
        var slope = (lowerRadius - upperRadius) / height;
        for (var i = 0; i <= corners; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners);
            var normal = Vector3.Normalize(new Vector3(cos, slope, sin));
            AddVertex(foot + new Vector3(cos * lowerRadius, 0f, sin * lowerRadius), normal, new Vector2((float)i / corners, 1f));
            AddVertex(foot + new Vector3(cos * upperRadius, height, sin * upperRadius), normal, new Vector2((float)i / corners, 0f));
            if (i > 0)
            {
                AddTriangle(-4, -3, -2);
                AddTriangle(-2, -3, -1);
            }
        }

        Disc(foot + new Vector3(0f, height, 0f), upperRadius, Vector3.UnitY, corners);
        Disc(foot, lowerRadius, -Vector3.UnitY, corners);
        return this;
    }

    /// <summary>A sphere or ellipsoid.</summary>
    public MeshBuilder Sphere(Vector3 center, Vector3 radii, int rings = 6, int corners = 10)
    {
        for (var ring = 0; ring <= rings; ring++)
        {
            var (sinHeight, cosHeight) = MathF.SinCos(MathF.PI * ring / rings);
            for (var i = 0; i <= corners; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners);
                var spot = new Vector3(cos * sinHeight, cosHeight, sin * sinHeight);
                AddVertex(center + spot * radii, Vector3.Normalize(spot / radii), new Vector2((float)i / corners, (float)ring / rings));
                if (ring > 0 && i > 0)
                {
                    var above = -corners - 1;
                    if (ring > 1)
                    {
                        AddTriangle(-2 + above, -1 + above, -1);
                    }

                    if (ring < rings)
                    {
                        AddTriangle(-2 + above, -1, -2);
                    }
                }
            }
        }

        return this;
    }

    /// <summary>A convex polygon whose corners are clockwise when seen from the front.</summary>
    public MeshBuilder Polygon(params ReadOnlySpan<Vector3> corners)
    {
        var normal = Vector3.Normalize(Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]));
        for (var i = 0; i < corners.Length; i++)
        {
            AddVertex(corners[i], normal, default);
        }

        for (var i = 2; i < corners.Length; i++)
        {
            AddTriangle(-corners.Length, i - 1 - corners.Length, i - corners.Length);
        }

        return this;
    }

    /// <summary>
    /// Extrudes a convex side profile, whose points run from the bottom rear over the top to the bottom front. The half width may vary per
    /// point, as a car narrows toward its roof.
    /// </summary>
    public MeshBuilder Prism(params ReadOnlySpan<(float Z, float Y, float HalfWidth)> outline)
    {
        var count = outline.Length;
        Span<Vector3> right = stackalloc Vector3[count];
        Span<Vector3> left = stackalloc Vector3[count];
        for (var i = 0; i < count; i++)
        {
            var (z, y, half) = outline[i];
            right[i] = new Vector3(half, y, z);
            left[count - 1 - i] = new Vector3(-half, y, z);
        }

        Polygon(right);
        Polygon(left);
        for (var i = 0; i < count; i++)
        {
            var next = (i + 1) % count;
            Polygon(left[count - 1 - i], left[count - 1 - next], right[next], right[i]);
        }

        return this;
    }

    public Mesh Build(string name) => new(name, [.. _positions], [.. _normals], [.. _indices])
    {
        Colors = [.. _colors],
        TextureCoordinates = [.. _uvs],
    };

    private void Side(Vector3 center, Vector3 size, Vector3 normal)
    {
        // Seen from outside, x runs right and y up on every side.
        var up = normal.Y == 0f ? Vector3.UnitY : Vector3.UnitZ * normal.Y;
        var right = Vector3.Cross(up, -normal);
        var half = size * 0.5f;
        var middle = center + normal * half;
        AddVertex(middle - right * half - up * half, normal, new Vector2(0f, 1f));
        AddVertex(middle - right * half + up * half, normal, new Vector2(0f, 0f));
        AddVertex(middle + right * half + up * half, normal, new Vector2(1f, 0f));
        AddVertex(middle + right * half - up * half, normal, new Vector2(1f, 1f));
        AddTriangle(-4, -3, -2);
        AddTriangle(-4, -2, -1);
    }

    private void Disc(Vector3 center, float radius, Vector3 normal, int corners)
    {
        if (radius <= 0f)
        {
            return;
        }

        for (var i = 0; i < corners; i++)
        {
            var (sin, cos) = MathF.SinCos(-i * normal.Y * MathF.Tau / corners);
            AddVertex(center + new Vector3(cos * radius, 0f, sin * radius), normal, new Vector2(cos * 0.5f + 0.5f, sin * 0.5f + 0.5f));
        }

        for (var i = 2; i < corners; i++)
        {
            AddTriangle(-corners, i - 1 - corners, i - corners);
        }
    }

    private void AddVertex(Vector3 position, Vector3 normal, Vector2 texel)
    {
        _positions.Add(Vector3.Transform(position, Transform));
        _normals.Add(Vector3.TransformNormal(normal, Transform).Normalized());
        _colors.Add(Color);
        _uvs.Add(texel);
    }

    /// <summary>The indices are negative offsets from the end of the vertex list.</summary>
    private void AddTriangle(int a, int b, int c)
    {
        _indices.Add((ushort)(_positions.Count + a));
        _indices.Add((ushort)(_positions.Count + b));
        _indices.Add((ushort)(_positions.Count + c));
    }
}
