using System.Numerics;
using Skyline.Engine.Drawing;

namespace Skyline.Engine.Bodies;

/// <summary>Generates skinned meshes from signed distance fields, deterministically.</summary>
public static class BodyGrower
{
    public static Body Grow(BodyPlan plan)
    {
        var pieces = new PieceGrower[plan.Pieces.Count];
        var surroundings = new Surroundings(plan.Pieces);
        Parallel.For(0, pieces.Length, i => pieces[i] = new PieceGrower(plan, i, surroundings));
        var charts = new List<(Chart Chart, int Piece, float Sharpness)>();
        for (var level = 0; level < plan.Levels.Count; level++)
        {
            for (var piece = 0; piece < pieces.Length; piece++)
            {
                var sharpness = plan.Pieces[piece].Sharpness * MathF.Pow(0.4f, level);
                charts.AddRange(pieces[piece].Charts[level].Select(chart => (chart, piece, sharpness * chart.Sharpness)));
            }
        }

        var sheet = new PaintSheet(plan.PictureSize, charts);
        var places = sheet.Places();
        var levels = plan.Levels.Select((level, i) => (Assemble(plan, pieces, i, places), level.Until)).ToArray();
        return new Body(plan, new MeshLevels(levels), sheet);
    }

    private static Mesh Assemble(BodyPlan plan, PieceGrower[] pieces, int level, Dictionary<Chart, Vector2[]> places)
    {
        var builder = new BodyMeshBuilder();
        for (var i = 0; i < pieces.Length; i++)
        {
            foreach (var chart in pieces[i].Charts[level])
            {
                builder.Add(chart, places[chart], isMirrored: false);
                if (plan.Pieces[i].IsPaired)
                {
                    builder.Add(chart, places[chart], isMirrored: true);
                }
            }
        }

        return builder.Build($"{plan.Name} {level}", plan.IsRigid);
    }
}
