/*
 * Takes one piece of a body from its distance field to UV charts for each level of detail, with
 * all the work started by the constructor. The surface is polygonized and bound to bones once,
 * then a single simplifier is reduced step by step; after each step Finish packs the surviving
 * vertices and Unwrap turns them into charts. The simplifier keeps the vertex numbers of the first
 * mesh, so the levels share points, bones and worths.
 */
using System.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Meshing;

/// <summary>Generates all LODs of one body piece.</summary>
internal sealed class PieceGenerator
{
    /// <summary>Weight of the piece's own normals against those of its normal proxy.</summary>
    private const float OwnNormalWeight = 0.22f;

    private readonly PieceSdf _field;
    private readonly PieceSdf? _normalProxy;
    private readonly SkinBinder _binder;
    private readonly BodyOcclusion _occlusion;
    private readonly float _voxelSize;
    private readonly float _normalSmoothing;

    public PieceGenerator(BodyDefinition plan, int number, BodyOcclusion surroundings)
    {
        var piece = plan.Pieces[number];
        _occlusion = surroundings;
        // number indexes both the plan and the occlusion fields, so both must list the pieces in
        // the same order.
        _field = surroundings[number];
        _normalProxy = piece.NormalProxy is { } volumes ? new PieceSdf(piece with { Volumes = volumes, Displacement = null }) : null;
        _voxelSize = piece.VoxelSize;
        _normalSmoothing = piece.NormalSmoothing;
        _binder = new SkinBinder(plan.Skeleton, _field);
        var (points, triangles) = SurfaceNet.Polygonize(_field, piece.VoxelSize);
        var bones = _binder.Bind(points, triangles, piece.VoxelSize);
        var worths = ComputeImportance(points, piece, number);
        // worths is copied because the simplifier raises importances while merging, and Finish
        // needs the initial ones.
        var reducer = new MeshSimplifier(points, triangles, bones, [.. worths]);
        var whole = plan.Pieces.Sum(p => p.Triangles * (p.IsMirrored ? 2 : 1));
        Charts = new List<UvChart>[plan.Levels.Count];
        for (var level = 0; level < Charts.Length; level++)
        {
            Charts[level] = [];
            if (level < piece.LodCount)
            {
                // The piece gets its share of the level's budget: 300 * 20000 / 12000 gives 500.
                // The product is widened to long against overflow. Levels must run from fine to
                // coarse, since the reducer can't restore triangles.
                reducer.ReduceTo((int)((long)piece.Triangles * plan.Levels[level].Triangles / whole));
                Charts[level] = UvUnwrapper.Unwrap(Finish(points, reducer.Triangles(), bones, worths));
            }
        }
    }

    /// <summary>The charts of each level of detail.</summary>
    public List<UvChart>[] Charts { get; }

    /// <summary>Areas covered by other pieces are never seen and may be coarse.</summary>
    private float[] ComputeImportance(Vector3[] points, BodyPiece piece, int number)
    {
        var worth = new float[points.Length];
        // Works in blocks of 256 points, so 600 points make 3, the last one shorter. A point is
        // written by one block only, so no lock is needed, but Importance may be called from
        // several threads at once.
        Parallel.For(0, (points.Length + 255) / 256, block =>
        {
            for (var i = block * 256; i < Math.Min(points.Length, block * 256 + 256); i++)
            {
                worth[i] = _occlusion.Hides(points[i], number) ? 0.01f : piece.Importance?.Invoke(points[i]) ?? 1f;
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
                // Numbers vertices by first use: 7, 2, 9, 9, 2, 4 becomes 0, 1, 2, 2, 1, 3.
                numbers.Add(triangles[i], number = kept.Count);
                kept.Add(triangles[i]);
            }

            triangles[i] = number;
        }

        var mesh = new PieceMesh(
            new Vector3[kept.Count], new Vector3[kept.Count], new BoneWeights[kept.Count],
            new float[kept.Count], new float[kept.Count], triangles)
        {
            HasHardEdges = _normalProxy is null,
        };
        for (var i = 0; i < kept.Count; i++)
        {
            var point = points[kept[i]];
            mesh.Importance[i] = worths[kept[i]];
            var normal = _field.Normal(point, _voxelSize * 0.4f);
            // Moves the vertex towards the surface along the normal, by at most half a voxel:
            // 0.005 for a 0.01 grid.
            mesh.Positions[i] = point - normal * Math.Clamp(_field.Distance(point), -_voxelSize * 0.5f, _voxelSize * 0.5f);
            mesh.Normals[i] = ShadingNormal(mesh.Positions[i]);
            mesh.Weights[i] = _binder.Strongest(bones.AsSpan(kept[i] * _binder.BoneCount, _binder.BoneCount));
            mesh.Shades[i] = _occlusion.AmbientOcclusion(mesh.Positions[i], normal);
        }

        return mesh;
    }

    private Vector3 ShadingNormal(Vector3 point)
    {
        var own = _field.Normal(point, _normalSmoothing);
        return _normalProxy is null
            ? own
            : Vector3.Normalize(Vector3.Lerp(_normalProxy.Normal(point, _normalSmoothing), own, OwnNormalWeight));
    }
}
