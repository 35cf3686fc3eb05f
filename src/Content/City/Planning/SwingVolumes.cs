using System.Numerics;
using Skyline.Engine.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Finds the open places and streets: where a swinging hero has no wall within reach there, strands hold in the air.</summary>
internal sealed class SwingVolumes(CityPlan plan)
{
    private const float Lowest = 4f;

    /// <summary>A strand's end lies this much above the hero at most.</summary>
    private const float StrandHeight = 35f;

    /// <summary>Higher above a street only houses hold a strand, so that a hero comes down between them.</summary>
    private const float StreetHeight = 5f;

    /// <summary>Who swings close to the houses or around a corner aims a little over them.</summary>
    private const float Overhang = 6f;

    public IEnumerable<Bounds> Find()
    {
        var canal = new Area(plan.Land[0].MaxX, plan.Whole.MinZ, plan.Land[^1].MinX, plan.Whole.MaxZ).Shrunk(-CityLayout.PromenadeWidth);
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
            var area = new Area(street.From.Area.MinX, street.From.Area.MinZ, street.To.Area.MaxX, street.To.Area.MaxZ);
            yield return Over(area.Shrunk(-street.Profile.PavementWidth - Overhang), StreetHeight);
        }
    }

    private static Bounds Over(Area area, float height) =>
        new(new Vector3(area.MinX, Lowest, area.MinZ), new Vector3(area.MaxX, height + StrandHeight, area.MaxZ));
}
