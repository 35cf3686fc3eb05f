using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Finds the volumes where a swinging hero has no wall within reach and the strand attaches to the air instead.</summary>
internal sealed class SwingVolumeFinder(CityPlan plan, BuildingIndex index)
{
    private const float Lowest = 4f;

    /// <summary>About how far above the hero's feet the ideal anchor lies.</summary>
    private const float StrandHeight = 20f;

    /// <summary>Less than the longest strand, since a hero is already past a wall when he looks for the next.</summary>
    private const float Reach = 34f;

    /// <summary>Below this height a swing attaches in every street, with or without a wall.</summary>
    private const float LowFlight = 13f;

    /// <summary>Extra margin: a hero swinging close to buildings or around a corner aims slightly over them.</summary>
    private const float Overhang = 6f;

    public IEnumerable<Bounds> Find()
    {
        var canal = new Area(plan.Land[0].MaxX, plan.FullArea.MinZ, plan.Land[^1].MinX, plan.FullArea.MaxZ)
            .Shrunk(-CityLayout.PromenadeWidth);
        yield return Over(canal, 25f);
        foreach (var block in plan.Blocks)
        {
            if (block.Use != BlockUse.Buildings)
            {
                yield return Over(block.Area.Shrunk(-6f), 25f);
            }
        }

        foreach (var street in plan.Streets)
        {
            var withCrossings = new Area(street.From.Area.MinX, street.From.Area.MinZ, street.To.Area.MaxX, street.To.Area.MaxZ);
            yield return Over(withCrossings.Shrunk(-street.Profile.PavementWidth - Overhang), LowFlight);
            if (HasGap(street, out var height))
            {
                yield return Over(street.Roadway.Shrunk(-street.Profile.PavementWidth), height);
            }
        }
    }

    private static Bounds Over(Area area, float height) =>
        new(new Vector3(area.MinX, Lowest, area.MinZ), new Vector3(area.MaxX, height + StrandHeight, area.MaxZ));

    /// <summary>Looks along the street both ways for a wall that rises well above a hero at two thirds of the roofs.</summary>
    private bool HasGap(StreetSection street, out float height)
    {
        var roadway = street.Roadway;
        var start = street.IsAlongX ? new Vector2(roadway.MinX, roadway.Center.Y) : new Vector2(roadway.Center.X, roadway.MinZ);
        var roofs = index.Near(roadway.Center, street.Length * 0.5f + 10f).Select(static b => b.Height).DefaultIfEmpty(0f).Average();
        height = MathF.Max(10f, roofs * 2f / 3f);
        for (var distance = 0f; distance <= street.Length; distance += 5f)
        {
            var point = start + street.Direction * distance;
            if (!HasWall(point, street.Direction, height + 5f) || !HasWall(point, -street.Direction, height + 5f))
            {
                return true;
            }
        }

        return false;
    }

    private bool HasWall(Vector2 point, Vector2 ahead, float height)
    {
        foreach (var building in index.Near(point, Reach))
        {
            foreach (var volume in building.Volumes)
            {
                var nearest = Vector2.Clamp(point + ahead * Reach * 0.5f, new Vector2(volume.Area.MinX, volume.Area.MinZ),
                    new Vector2(volume.Area.MaxX, volume.Area.MaxZ));
                if (volume.Top >= height && Vector2.Dot(nearest - point, ahead) > 2f && Vector2.Distance(nearest, point) <= Reach)
                {
                    return true;
                }
            }
        }

        return false;
    }
}
