using System.Numerics;
using Skyline.Engine.Drawing;

namespace Skyline.Engine.Bodies;

/// <summary>Grows bodies from their plans; the same plan always gives the same body.</summary>
public static class BodyGrower
{
    public static Body Grow(BodyPlan plan)
    {
        var parts = new PartGrower[plan.Parts.Count];
        var surroundings = new Surroundings(plan.Parts);
        Parallel.For(0, parts.Length, i => parts[i] = new PartGrower(plan, i, surroundings));
        var charts = new List<(Chart Chart, int Part, float Sharpness)>();
        for (var level = 0; level < plan.Levels.Count; level++)
        {
            for (var part = 0; part < parts.Length; part++)
            {
                var sharpness = plan.Parts[part].Sharpness * MathF.Pow(0.4f, level);
                charts.AddRange(parts[part].Charts[level].Select(chart => (chart, part, sharpness * chart.Sharpness)));
            }
        }

        var sheet = new PaintSheet(plan.PictureSize, charts);
        var places = sheet.Places();
        var levels = plan.Levels.Select((level, i) => (Assemble(plan, parts, i, places), level.Until)).ToArray();
        return new Body(plan, new MeshLevels(levels), sheet);
    }

    private static Mesh Assemble(BodyPlan plan, PartGrower[] parts, int level, Dictionary<Chart, Vector2[]> places)
    {
        var builder = new BodyMeshBuilder();
        for (var i = 0; i < parts.Length; i++)
        {
            foreach (var chart in parts[i].Charts[level])
            {
                builder.Add(chart, places[chart], isMirrored: false);
                if (plan.Parts[i].IsPaired)
                {
                    builder.Add(chart, places[chart], isMirrored: true);
                }
            }
        }

        return builder.Build($"{plan.Name} {level}", plan.IsRigid);
    }
}
