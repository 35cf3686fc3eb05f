using System.Numerics;
using System.Runtime.InteropServices;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Meshing;

/// <summary>Splits a <see cref="PieceMesh"/> into UV charts by planar projection with little stretch.</summary>
internal sealed class UvUnwrapper
{
    private const float Steepest = 0.36f;
    private const int RotationSteps = 12;

    private static readonly Vector3[] Views =
        [Vector3.UnitZ, -Vector3.UnitZ, Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY];

    private readonly PieceMesh _mesh;
    private readonly Vector3[] _normals;
    private readonly float[] _areas;
    private readonly int[] _neighbours;
    private readonly bool[] _isTaken;
    private readonly List<UvChart> _charts = [];
    private readonly Stack<int> _open = new();

    private UvUnwrapper(PieceMesh mesh)
    {
        _mesh = mesh;
        var count = mesh.Triangles.Length / 3;
        _normals = new Vector3[count];
        _areas = new float[count];
        _isTaken = new bool[count];
        _neighbours = Neighbours(mesh.Triangles);
        for (var t = 0; t < count; t++)
        {
            var (a, b, c) = (Position(t, 0), Position(t, 1), Position(t, 2));
            _normals[t] = Triangle.Normal(a, b, c);
            _areas[t] = Triangle.Cross(a, b, c).Length();
        }
    }

    public static List<UvChart> Unwrap(PieceMesh mesh)
    {
        var unwrapper = new UvUnwrapper(mesh);
        unwrapper.CutAll();
        return unwrapper._charts;
    }

    private static int[] Neighbours(int[] triangles)
    {
        var neighbours = new int[triangles.Length];
        var edges = new Dictionary<(int, int), int>(triangles.Length);
        for (var corner = 0; corner < triangles.Length; corner++)
        {
            edges[(triangles[corner], triangles[Following(corner)])] = corner / 3;
        }

        for (var corner = 0; corner < triangles.Length; corner++)
        {
            neighbours[corner] = edges.GetValueOrDefault((triangles[Following(corner)], triangles[corner]), -1);
        }

        return neighbours;
        static int Following(int corner) => corner / 3 * 3 + (corner + 1) % 3;
    }

    private void CutAll()
    {
        var largestFirst = Enumerable.Range(0, _areas.Length).OrderByDescending(t => _areas[t]).ToArray();
        foreach (var view in Views)
        {
            foreach (var t in largestFirst)
            {
                if (!_isTaken[t] && Vector3.Dot(_normals[t], view) > 0.9f)
                {
                    Cut(t, view);
                }
            }
        }

        foreach (var t in largestFirst)
        {
            if (!_isTaken[t])
            {
                Cut(t, _normals[t] == Vector3.Zero ? Vector3.UnitY : _normals[t]);
            }
        }
    }

    private void Cut(int start, Vector3 view)
    {
        var limb = Limb(start);
        var taken = new List<int>();
        _isTaken[start] = true;
        _open.Push(start);
        while (_open.TryPop(out var t))
        {
            taken.Add(t);
            for (var i = 0; i < 3; i++)
            {
                var next = _neighbours[t * 3 + i];
                if (next >= 0 && !_isTaken[next] && Vector3.Dot(_normals[next], view) > Steepest && Limb(next) == limb)
                {
                    _isTaken[next] = true;
                    _open.Push(next);
                }
            }
        }

        _charts.Add(Flatten(taken, view));
    }

    /// <summary>Limbs get their own charts, which pack far better than a whole body; so do covered areas, which need few texels.</summary>
    private int Limb(int triangle)
    {
        var point = _mesh.Triangles[triangle * 3];
        var isCovered = _mesh.Importance[point]
            + _mesh.Importance[_mesh.Triangles[triangle * 3 + 1]]
            + _mesh.Importance[_mesh.Triangles[triangle * 3 + 2]] < 0.5f;
        return isCovered ? -1 : (HumanBone)_mesh.Weights[point].Bone0 switch
        {
            HumanBone.LeftUpperArm or HumanBone.LeftLowerArm => 1,
            HumanBone.RightUpperArm or HumanBone.RightLowerArm => 2,
            HumanBone.Neck or HumanBone.Chest => 3,
            _ => 0,
        };
    }

    private UvChart Flatten(List<int> taken, Vector3 view)
    {
        var right = Vector3.Cross(MathF.Abs(view.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY, view).Normalized();
        var up = Vector3.Cross(view, right);
        var numbers = new Dictionary<int, int>();
        var sources = new List<int>();
        var flat = new List<Vector2>();
        var triangles = new int[taken.Count * 3];
        for (var i = 0; i < triangles.Length; i++)
        {
            var source = _mesh.Triangles[taken[i / 3] * 3 + i % 3];
            ref var number = ref CollectionsMarshal.GetValueRefOrAddDefault(numbers, source, out var isKnown);
            if (!isKnown)
            {
                number = sources.Count;
                sources.Add(source);
                flat.Add(new Vector2(Vector3.Dot(_mesh.Positions[source], right), Vector3.Dot(_mesh.Positions[source], up)));
            }

            triangles[i] = number;
        }

        return new UvChart(_mesh, [.. sources], AlignToSmallestBounds(CollectionsMarshal.AsSpan(flat)), triangles);
    }

    /// <summary>Rotates the chart to its smallest bounding box and moves it to the origin.</summary>
    private static Vector2[] AlignToSmallestBounds(ReadOnlySpan<Vector2> flat)
    {
        var (best, bestArea) = (0f, float.MaxValue);
        for (var i = 0; i < RotationSteps; i++)
        {
            var angle = i * MathF.PI / 2f / RotationSteps;
            var (min, max) = Box(flat, angle);
            var area = (max.X - min.X + 0.002f) * (max.Y - min.Y + 0.002f);
            if (area < bestArea * 0.95f)
            {
                best = angle;
                bestArea = area;
            }
        }

        var origin = Box(flat, best).Min;
        var turned = new Vector2[flat.Length];
        for (var i = 0; i < flat.Length; i++)
        {
            turned[i] = Rotate(flat[i], best) - origin;
        }

        return turned;
    }

    private static (Vector2 Min, Vector2 Max) Box(ReadOnlySpan<Vector2> flat, float angle)
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var point in flat)
        {
            var turned = Rotate(point, angle);
            min = Vector2.Min(min, turned);
            max = Vector2.Max(max, turned);
        }

        return (min, max);
    }

    private static Vector2 Rotate(Vector2 point, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new Vector2(point.X * cos - point.Y * sin, point.X * sin + point.Y * cos);
    }

    private Vector3 Position(int triangle, int corner) => _mesh.Positions[_mesh.Triangles[triangle * 3 + corner]];
}
