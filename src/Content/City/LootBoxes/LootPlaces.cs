using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.LootBoxes;

/// <summary>Finds the places of chests and graffiti in the city's plan. Saved games know a box by its place in these lists.</summary>
internal static class LootPlaces
{
    private const int GraffitiPerDistrict = 8;
    private const float GraffitiHalfWidth = 2f;

    public static IEnumerable<Place> Chests(CityPlan plan) =>
        [.. Chests(plan, District.Business, 14), .. Chests(plan, District.Chinatown, 10)];

    public static IEnumerable<Place> Graffiti(CityPlan plan) =>
        Enum.GetValues<District>().SelectMany(district => Spread([], [.. AlleyWalls(plan, district)], GraffitiPerDistrict));

    private static List<Place> Chests(CityPlan plan, District district, int count)
    {
        var buildings = plan.Buildings.Where(building => building.Lot.Block.District == district).ToList();
        List<Place> landmarks =
        [
            .. plan.Props.Where(prop => plan.AreaOf(district).DistanceTo(new Vector2(prop.Position.X, prop.Position.Z)) < 5f)
                .SelectMany(OnLandmark),
            .. buildings.Where(static building => building.Kind == BuildingKind.Pagoda).Select(static pagoda => OnRoof(pagoda, 0.8f)),
        ];
        var roofs = buildings
            .Where(static building => building is { Height: < 90f, Kind: not (BuildingKind.Pagoda or BuildingKind.BuildingSite) })
            .Where(static building => building.Volumes[^1].Area is { Width: > 9f, Depth: > 9f })
            .Select(static building => OnRoof(building, 2.5f));
        return Spread(landmarks, [.. roofs.Where(place => IsClear(plan, place, 5f))], count);
    }

    private static IEnumerable<Place> OnLandmark(Prop prop)
    {
        Vector3? local = prop.Kind switch
        {
            PropKind.Crane => new Vector3(0f, prop.Size + 1.1f, 20f),
            PropKind.Wheel => FerrisWheel.Cabins[1] + Maths.Up * FerrisWheel.CabinSize.Y,
            PropKind.Lighthouse => new Vector3(0f, 22.6f, 2.2f),
            _ => null,
        };
        return local is null ? [] : [new(prop.Position + Vector3.Transform(local.Value, Maths.Euler(0f, prop.Heading, 0f)), prop.Heading)];
    }

    private static Place OnRoof(Building building, float margin)
    {
        var roof = building.Volumes[^1].Area.Shrunk(margin);
        return new Place(new Vector3(roof.MaxX, building.Height, roof.MaxZ), 225f);
    }

    private static IEnumerable<Place> AlleyWalls(CityPlan plan, District district) =>
        from block in plan.Blocks
        where block.District == district
        from alley in block.Lots
        where alley.Use == LotUse.Alley
        from building in block.Lots.Select(plan.BuildingOn).OfType<Building>()
        let walls = building.Volumes[0].Area
        let center = alley.Area.Center
        let inner = walls.Shrunk(GraffitiHalfWidth)
        let facesAcross = alley.Area.Width < alley.Area.Depth
        let spot = facesAcross
            ? new Vector2(Math.Clamp(center.X, walls.MinX, walls.MaxX), Math.Clamp(center.Y, inner.MinZ, inner.MaxZ))
            : new Vector2(Math.Clamp(center.X, inner.MinX, inner.MaxX), Math.Clamp(center.Y, walls.MinZ, walls.MaxZ))
        where alley.Area.DistanceTo(spot) < 1f && !walls.Shrunk(0.01f).Contains(spot)
        let outward = facesAcross ? new Vector3(center.X - spot.X, 0f, 0f) : new Vector3(0f, 0f, center.Y - spot.Y)
        let place = new Place(new Vector3(spot.X, 0f, spot.Y), Maths.Heading(outward))
        where IsClear(plan, place, 4f)
        select place;

    private static bool IsClear(CityPlan plan, Place place, float room) =>
        plan.Props.All(prop => Vector3.DistanceSquared(prop.Position, place.Position) > room * room);

    /// <summary>Fills the list up, each time with the candidate that lies farthest from all chosen so far.</summary>
    private static List<Place> Spread(List<Place> chosen, List<Place> candidates, int count)
    {
        if (chosen.Count + candidates.Count < count)
        {
            throw new InvalidOperationException($"The city has only {chosen.Count + candidates.Count} of {count} places for loot.");
        }

        while (chosen.Count < count)
        {
            var next = candidates.MaxBy(place => chosen.Min(other => (float?)(other.Position - place.Position).Flat().Length()) ?? 0f);
            candidates.Remove(next);
            chosen.Add(next);
        }

        return chosen;
    }

    /// <summary>Where a box stands, and the direction that it faces.</summary>
    public readonly record struct Place(Vector3 Position, float Heading);
}
