using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Finds spawn locations: squares, parks and their arenas by name; corners, alleys, broad roofs and bridges by number.</summary>
internal static class SpawnLocationFinder
{
    /// <summary>Of an arch's spawn point above the bridge.</summary>
    public const float ArchPointHeight = 7f;

    private const float RoofSize = 24f;

    public static bool HasName(Block block) => block.Use is not (BlockUse.Buildings or BlockUse.Promenade);

    public static string IdOf(Block block) => block.Name.Replace(" ", "").Replace("'", "");

    public static string RoofIdOf(Block block) => $"{block.District}.Roof{block.Number}";

    /// <summary>Null if no roof is both low and broad enough.</summary>
    public static Building? BroadestRoof(IEnumerable<Building> buildings) =>
        buildings.Where(static b => b.Height < 70f && RoofWidthOf(b) > RoofSize).MaxBy(RoofWidthOf);

    /// <summary>The area kept clear at a named location: room for the camera behind the hero and a fight in front.</summary>
    public static Area ClearingOf(Block block) => Area.Around(EntranceOf(block) + new Vector2(0f, 9f), 13f, 36f);

    public static IEnumerable<SpawnLocation> Find(CityPlan plan)
    {
        foreach (var block in plan.Blocks.Where(HasName))
        {
            yield return At(IdOf(block), EntranceOf(block), 0f);
            yield return At($"{IdOf(block)}.Speaker", EntranceOf(block) + new Vector2(0f, 14f), 180f);
            yield return At($"{IdOf(block)}.Listener", EntranceOf(block) + new Vector2(0f, 12f), 0f);
        }

        foreach (var block in plan.Blocks.Where(static b => b.Use == BlockUse.Buildings))
        {
            yield return At($"{block.District}.Corner{block.Number}", new Vector2(block.Inner.MinX - 1.4f, block.Inner.MinZ - 1.4f), 225f);
            var alley = block.Lots.FirstOrDefault(static l => l.Use == LotUse.Alley);
            if (alley is not null)
            {
                yield return At($"{block.District}.Alley{block.Number}", alley.Area.Center, alley.Area.Width > alley.Area.Depth ? 90f : 0f);
            }

            if (BroadestRoof(block.Lots.Select(plan.BuildingOn).OfType<Building>()) is { } roof)
            {
                var corner = roof.Volumes[^1].Area.Shrunk(2f);
                yield return new SpawnLocation(RoofIdOf(block), new Vector3(corner.MinX, roof.Height, corner.MinZ), 45f);
            }
        }

        foreach (var arena in plan.Arenas)
        {
            yield return new SpawnLocation(arena.Id, arena.Area.At(arena.Height), 0f);
        }

        foreach (var (index, bridge) in plan.Bridges.OrderBy(static bridge => bridge.MinZ).Index())
        {
            yield return At($"Bridge{index}", bridge.Center, 90f);
        }
    }

    /// <summary>In the air below the crown of each bridge's southern arch, so nobody starts or walks there.</summary>
    public static IEnumerable<SpawnLocation> FindArches(CityPlan plan) => plan.Props
        .Where(static prop => prop.Kind == PropKind.Arch).OrderBy(static arch => arch.Position.Z).Chunk(2)
        .Select(static (arches, index) => new SpawnLocation(
            $"Bridge{index}.Arch", arches[0].Position + Vector3.UnitY * ArchPointHeight, Heading: 0f));

    private static float RoofWidthOf(Building building) => MathF.Min(building.Volumes[^1].Area.Width, building.Volumes[^1].Area.Depth);

    /// <summary>Inside the southern edge; where a house stands in the middle, beside it, so that nobody begins by facing a wall.</summary>
    private static Vector2 EntranceOf(Block block) => new(
        block.Use is BlockUse.Landmark or BlockUse.Construction ? block.Inner.MaxX - 4f : block.Inner.Center.X + 6f, block.Inner.MinZ + 1f);

    private static SpawnLocation At(string id, Vector2 position, float heading) =>
        new(id, new Vector3(position.X, 0f, position.Y), heading);
}
