using System.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Meshing;

/// <summary>Generates skinned meshes from signed distance fields, deterministically.</summary>
public static class BodyGenerator
{
    public static BodyModel Generate(BodyDefinition plan)
    {
        var pieces = new PieceGenerator[plan.Pieces.Count];
        var surroundings = new BodyOcclusion(plan.Pieces);
        Parallel.For(0, pieces.Length, i => pieces[i] = new PieceGenerator(plan, i, surroundings));
        var charts = new List<(UvChart Chart, int Piece, float Sharpness)>();
        for (var level = 0; level < plan.Levels.Count; level++)
        {
            for (var piece = 0; piece < pieces.Length; piece++)
            {
                var sharpness = plan.Pieces[piece].TexelDensity * MathF.Pow(0.4f, level);
                charts.AddRange(pieces[piece].Charts[level].Select(chart => (chart, piece, sharpness * chart.TexelDensity)));
            }
        }

        var sheet = new BodyAtlas(plan.TextureSize, charts);
        var coordinates = sheet.ComputeUvs();
        var levels = plan.Levels.Select((level, i) => (Assemble(plan, pieces, i, coordinates), level.Until)).ToArray();
        return new BodyModel(plan, new MeshLods(levels), sheet);
    }

    private static Mesh Assemble(BodyDefinition plan, PieceGenerator[] pieces, int level, Dictionary<UvChart, Vector2[]> coordinates)
    {
        var builder = new BodyMeshBuilder();
        for (var i = 0; i < pieces.Length; i++)
        {
            foreach (var chart in pieces[i].Charts[level])
            {
                builder.Add(chart, coordinates[chart], isMirrored: false);
                if (plan.Pieces[i].IsMirrored)
                {
                    builder.Add(chart, coordinates[chart], isMirrored: true);
                }
            }
        }

        return builder.Build($"{plan.Name} {level}", plan.IsRigid);
    }
}
