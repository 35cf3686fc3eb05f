/*
 * Dresses the walls of buildings that face a street. Plan finds these walls by comparing each
 * lot's edges with the block's inner area, and hands each one to PlanFront as a corner, a vector
 * along the whole wall and an outward heading. PlanFront picks props by the facade of the first
 * volume and by the building's kind, placing them by their share of the wall's length. All props
 * gather in one list, and all chances come from the one Random, so the order of draws shapes the
 * result.
 */
using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Places awnings, signs and fire escapes on street-facing walls.</summary>
internal sealed class StorefrontPlanner(Random random)
{
    private readonly List<Prop> _props = [];

    public List<Prop> Plan(IEnumerable<Building> buildings)
    {
        foreach (var building in buildings)
        {
            var area = building.Lot.Area;
            // The landmark stands free, with a front on every side.
            var inner = building.Kind == BuildingKind.Landmark ? area : building.Lot.Block.Inner;
            // The edges must match exactly: a lot edge that differs by mere rounding counts as
            // facing no street. A lot at a block's corner matches twice and gets two fronts.
            if (area.MinX == inner.MinX)
            {
                PlanFront(building, new Vector2(area.MinX, area.MinZ), new Vector2(0f, area.Depth), -90f);
            }

            if (area.MaxX == inner.MaxX)
            {
                PlanFront(building, new Vector2(area.MaxX, area.MinZ), new Vector2(0f, area.Depth), 90f);
            }

            if (area.MinZ == inner.MinZ)
            {
                PlanFront(building, new Vector2(area.MinX, area.MinZ), new Vector2(area.Width, 0f), 180f);
            }

            if (area.MaxZ == inner.MaxZ)
            {
                PlanFront(building, new Vector2(area.MinX, area.MaxZ), new Vector2(area.Width, 0f), 0f);
            }
        }

        return _props;
    }

    private void PlanFront(Building building, Vector2 corner, Vector2 along, float heading)
    {
        var length = along.Length();
        var groundFloor = building.Volumes[0].Facade;
        // A wall of 20 has 4 bays of 5, which makes each awning 4.2 wide. Short walls still have
        // one bay.
        var bays = Math.Max(1, (int)MathF.Round(length / 4.8f));
        for (var i = 0; i < bays && groundFloor is Facade.Shops or Facade.OldShops; i++)
        {
            if (random.NextSingle() < (groundFloor == Facade.Shops ? 0.45f : 0.25f))
            {
                Add(PropKind.Awning, (i + 0.53f) / bays, 3.55f, length / bays * 0.84f);
            }
        }

        if (groundFloor == Facade.Lobby)
        {
            // Whole-number division picks the middle bay: of 5 the third, at 0.5; of 4 also the
            // third, at 0.625.
            Add(PropKind.Entrance, (bays / 2 + 0.5f) / bays, 0f);
        }

        // Possible places lie 3.4 apart whatever the wall's length: on 20, the shares are 0.12,
        // 0.29, 0.46, 0.63 and 0.8.
        for (var fraction = 0.12f; groundFloor == Facade.Shops && fraction < 0.9f; fraction += 3.4f / length)
        {
            // Tables stand in rows, with room behind them for walkers.
            if (random.NextSingle() < 0.3f)
            {
                var outward = new Vector2(MathF.Sin(heading * MathF.PI / 180f), MathF.Cos(heading * MathF.PI / 180f));
                var position = corner + along * fraction + outward * 1.3f;
                _props.Add(new Prop(PropKind.Cafe, new Vector3(position.X, 0f, position.Y), random.Next(360), 1f,
                    building.Lot.Block.Number));
            }
        }

        if (groundFloor == Facade.OldShops)
        {
            // Gaps of 0.35 to 0.55 of the wall give two or three signs.
            for (var fraction = 0.15f + random.NextSingle() * 0.2f; fraction < 0.95f; fraction += 0.35f + random.NextSingle() * 0.2f)
            {
                Add(PropKind.WallSign, fraction, 5.6f + random.NextSingle() * 2f);
            }
        }

        // The chance applies to both kinds, since the pattern binds tighter than the condition
        // after it.
        if (building.Kind is BuildingKind.Tenement or BuildingKind.Loft && random.NextSingle() < 0.8f)
        {
            // Only as high as the wall behind them: above a lower wing or a terrace they would hang in the air.
            var (middle, side) = (corner + along * 0.5f, along / length * 2.5f);
            // Both ends of the stairs are checked, 2.5 to each side of the middle, and the lower
            // wall wins: 30 and 12 give 12.
            var top = MathF.Min(WallTop(building, middle - side), WallTop(building, middle + side));
            Add(PropKind.FireStairs, 0.5f, BuildingPlanner.GroundFloor, top - BuildingPlanner.GroundFloor);
        }

        void Add(PropKind kind, float share, float height, float size = 1f)
        {
            var position = corner + along * share;
            _props.Add(new Prop(kind, new Vector3(position.X, height, position.Y), heading, size, random.Next(1000)));
        }
    }

    /// <summary>
    /// Takes the highest volume that touches the point. At least one has to, as Max throws on an
    /// empty sequence.
    /// </summary>
    private static float WallTop(Building building, Vector2 point) =>
        building.Volumes.Where(volume => volume.Area.DistanceTo(point) < 0.01f).Max(static volume => volume.Top);
}
