using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Places lamps, trees, parked cars and other props along kerbs.</summary>
internal sealed class StreetPropPlanner(Random random)
{
    /// <summary>Free of everything before a crossing, so that drivers and walkers see each other.</summary>
    private const float CornerMargin = 9f;

    private readonly List<Prop> _props = [];

    public List<Prop> Plan(IEnumerable<StreetSection> streets)
    {
        foreach (var street in streets)
        {
            if (street.IsBridge)
            {
                PlanBridge(street);
            }
            else
            {
                PlanSide(street, 1f);
                PlanSide(street, -1f);
                PlanLanterns(street);
            }

            PlanLights(street);
        }

        return _props;
    }

    /// <summary>Masts from corner to corner of each street of the old quarter, staggered on both sides, one for each hand.</summary>
    public static IEnumerable<Prop> PlanMasts(IEnumerable<StreetSection> streets, BuildingIndex houses)
    {
        const float spacing = 21f, behindEdge = 1.4f;
        foreach (var street in streets.Where(IsOldTown))
        {
            var across = street.Profile.RoadWidth * 0.5f + street.Profile.PavementWidth + behindEdge;
            var count = (int)MathF.Round(street.Length / spacing);
            for (var i = 0; i < count; i++)
            {
                foreach (var (side, offset) in new[] { (-across, 0.25f), (across, 0.75f) })
                {
                    var distance = street.Length * (i + offset) / count;
                    if (FindMastFoot(PositionOn(street, distance, side), street.Direction, houses) is { } foot)
                    {
                        var toStreet = PositionOn(street, distance, 0f) - PositionOn(street, distance, side);
                        yield return new Prop(PropKind.LanternMast, foot, Maths.Heading(toStreet.Flat()));
                    }
                }
            }
        }
    }

    /// <summary>
    /// A mast that would stand in an alley moves to the lower roof beside it. Without one, a strand would catch the flank of the higher
    /// house and pull the hero into the gap.
    /// </summary>
    private static Vector3? FindMastFoot(Vector3 position, Vector2 along, BuildingIndex houses)
    {
        const float shift = 7f;
        return RoofAt(0f) ?? new[] { RoofAt(-shift), RoofAt(shift) }.MinBy(static roof => roof?.Y ?? float.MaxValue);

        Vector3? RoofAt(float offset)
        {
            var point = new Vector2(position.X, position.Z) + along * offset;
            return houses.HeightAt(point) is > 0f and var height ? new Vector3(point.X, height, point.Y) : null;
        }
    }

    private static bool IsOldTown(StreetSection street) => street.From.Position.X > CityLayout.Columns[CityLayout.WestQuay].X;

    /// <summary>Everything on one side; the sign tells right from left of the street's direction.</summary>
    private void PlanSide(StreetSection street, float side)
    {
        var isOld = IsOldTown(street);
        var kerb = street.Profile.RoadWidth * 0.5f;
        var toRoad = street.IsAlongX ? 90f - side * 90f : -side * 90f;
        var isBroad = street.Profile.PavementWidth > 4f;
        for (var distance = CornerMargin; distance < street.Length - CornerMargin; distance += 6f)
        {
            var number = (int)(distance / 6f);
            if (random.NextSingle() < 0.55f)
            {
                var isVan = random.NextSingle() < 0.14f;
                var heading = (street.IsAlongX ? 90f : 0f) + (side > 0f ? 0f : 180f);
                Add(isVan ? PropKind.Van : PropKind.Car, distance + 3f, kerb - street.Profile.ParkingWidth * 0.5f - 0.05f, heading);
            }

            if (number % 5 == 2)
            {
                // Far enough from a parked van for a runner to pass between them.
                Add(PropKind.Lamp, distance, kerb + 0.85f, toRoad);
                if (street.Profile == StreetProfile.Avenue)
                {
                    _props.Add(_props[^1] with { Kind = PropKind.Banners, Variant = street.Number });
                }
            }
            else if (!isOld && number % 5 is 0 or 4 && random.NextSingle() < 0.8f)
            {
                Add(PropKind.Tree, distance + 1f, kerb + 1f, random.Next(360), 0.8f + random.NextSingle() * 0.35f);
            }
            else if (random.NextSingle() < 0.3f && isBroad)
            {
                PropKind[] kinds = [PropKind.Bench, PropKind.Bin, PropKind.Hydrant, PropKind.Bench, PropKind.Bin, PropKind.Planter,
                    isOld ? PropKind.Bin : PropKind.Kiosk];
                var kind = kinds[random.Next(kinds.Length)];
                Add(kind, distance, kerb + (kind == PropKind.Kiosk ? 1.4f : 0.9f), kind == PropKind.Bench ? toRoad + 180f : toRoad);
            }
        }

        void Add(PropKind kind, float distance, float across, float heading, float size = 1f) =>
            _props.Add(new Prop(kind, PositionOn(street, distance, across * side), heading, size, random.Next(1000)));
    }

    private void PlanLanterns(StreetSection street)
    {
        if (!IsOldTown(street))
        {
            return;
        }

        // The gates of the old quarter stand where the bridges lead in.
        if (street.IsAlongX && street.From.Arms.Any(static a => a.IsBridge))
        {
            _props.Add(new Prop(PropKind.Gate, PositionOn(street, 8f, 0f), 90f));
        }

        var width = street.Profile.RoadWidth + 2f * StreetProfile.Narrow.PavementWidth;
        for (var distance = 12f; distance < street.Length - 8f; distance += 15f)
        {
            _props.Add(new Prop(PropKind.Lanterns, PositionOn(street, distance, 0f) with { Y = 7.4f }, street.IsAlongX ? 90f : 0f, width));
        }
    }

    private void PlanLights(StreetSection street)
    {
        var side = street.Profile.RoadWidth * 0.5f + 0.5f;
        var heading = street.IsAlongX ? 0f : -90f;
        if (street.To.HasTrafficLights)
        {
            _props.Add(new Prop(PropKind.TrafficLight, PositionOn(street, street.Length - 4.6f, side), heading));
        }

        if (street.From.HasTrafficLights)
        {
            _props.Add(new Prop(PropKind.TrafficLight, PositionOn(street, 4.6f, -side), heading + 180f));
        }
    }

    private void PlanBridge(StreetSection street)
    {
        var edge = street.Profile.RoadWidth * 0.5f + CityPlan.BridgePavement - 0.2f;
        var span = street.Length - 2f * CityLayout.PromenadeWidth;
        foreach (var side in new[] { -1f, 1f })
        {
            _props.Add(new Prop(PropKind.Railing, PositionOn(street, street.Length * 0.5f, edge * side), 0f, span));
            _props.Add(new Prop(PropKind.Arch, PositionOn(street, street.Length * 0.5f, (edge - 1.2f) * side),
                side > 0f ? 0f : 180f, span));
            foreach (var fraction in new[] { 0.3f, 0.7f })
            {
                _props.Add(new Prop(PropKind.Lamp, PositionOn(street, street.Length * fraction, (edge - 2.2f) * side),
                    side > 0f ? 0f : 180f));
            }
        }
    }

    /// <summary>The position at a distance along a street and an offset to the right of its centre line.</summary>
    private static Vector3 PositionOn(StreetSection street, float distance, float right)
    {
        var roadway = street.Roadway;
        return street.IsAlongX
            ? new Vector3(roadway.MinX + distance, 0f, roadway.Center.Y - right)
            : new Vector3(roadway.Center.X + right, 0f, roadway.MinZ + distance);
    }
}
