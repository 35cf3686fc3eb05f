using System.Numerics;
using Skyline.Engine.Drawing;

namespace Skyline.Engine.Bodies;

/// <summary>Generates all LODs of one body piece.</summary>
internal sealed class PieceGrower
{
    /// <summary>Weight of the piece's own normals against those of its normal proxy.</summary>
    private const float OwnLight = 0.22f;

    private readonly PieceField _field;
    private readonly PieceField? _lit;
    private readonly SkinBinder _binder;
    private readonly Surroundings _surroundings;
    private readonly float _grain;
    private readonly float _calm;

    public PieceGrower(BodyPlan plan, int number, Surroundings surroundings)
    {
        var piece = plan.Pieces[number];
        _surroundings = surroundings;
        _field = surroundings[number];
        _lit = piece.LitAs is { } volumes ? new PieceField(piece with { Volumes = volumes, Relief = null }) : null;
        _grain = piece.Grain;
        _calm = piece.Calm;
        _binder = new SkinBinder(plan.Skeleton, _field);
        var (points, triangles) = SurfaceNet.Grow(_field, piece.Grain);
        var bones = _binder.Bind(points, triangles, piece.Grain);
        var worths = Worths(points, piece, number);
        var reducer = new MeshReducer(points, triangles, bones, [.. worths]);
        var whole = plan.Pieces.Sum(p => p.Triangles * (p.IsPaired ? 2 : 1));
        Charts = new List<Chart>[plan.Levels.Count];
        for (var level = 0; level < Charts.Length; level++)
        {
            Charts[level] = [];
            if (level < piece.Levels)
            {
                reducer.ReduceTo((int)((long)piece.Triangles * plan.Levels[level].Triangles / whole));
                Charts[level] = Unwrapper.Unwrap(Finish(points, reducer.Triangles(), bones, worths));
            }
        }
    }

    /// <summary>The charts of each level of detail.</summary>
    public List<Chart>[] Charts { get; }

    /// <summary>Areas covered by other pieces are never seen and may be coarse.</summary>
    private float[] Worths(Vector3[] points, BodyPiece piece, int number)
    {
        var worth = new float[points.Length];
        Parallel.For(0, (points.Length + 255) / 256, block =>
        {
            for (var i = block * 256; i < Math.Min(points.Length, block * 256 + 256); i++)
            {
                worth[i] = _surroundings.Hides(points[i], number) ? 0.01f : piece.Worth?.Invoke(points[i]) ?? 1f;
            }
        });
        return worth;
    }

    private PieceMesh Finish(Vector3[] points, int[] triangles, float[] bones, float[] worths)
    {
        var numbers = new Dictionary<int, int>();
        var kept = new List<int>();
        for (var i = 0; i < triangles.Length; i++)
        {
            if (!numbers.TryGetValue(triangles[i], out var number))
            {
                numbers.Add(triangles[i], number = kept.Count);
                kept.Add(triangles[i]);
            }

            triangles[i] = number;
        }

        var mesh = new PieceMesh(
            new Vector3[kept.Count], new Vector3[kept.Count], new BoneWeights[kept.Count],
            new float[kept.Count], new float[kept.Count], triangles)
        {
            HasEdges = _lit is null,
        };
        for (var i = 0; i < kept.Count; i++)
        {
            var point = points[kept[i]];
            mesh.Worths[i] = worths[kept[i]];
            var normal = _field.Normal(point, _grain * 0.4f);
            mesh.Positions[i] = point - normal * Math.Clamp(_field.Distance(point), -_grain * 0.5f, _grain * 0.5f);
            mesh.Normals[i] = Light(mesh.Positions[i]);
            mesh.Weights[i] = _binder.Strongest(bones.AsSpan(kept[i] * _binder.BoneCount, _binder.BoneCount));
            mesh.Shades[i] = _surroundings.Shade(mesh.Positions[i], normal);
        }

        return mesh;
    }

    private Vector3 Light(Vector3 point)
    {
        var own = _field.Normal(point, _calm);
        return _lit is null ? own : Vector3.Normalize(Vector3.Lerp(_lit.Normal(point, _calm), own, OwnLight));
    }
}
