/*
 * Chooses what stands on each building's roof by its kind, and puts cranes beside building sites.
 * For an ordinary roof, PlanRoof first has FindSlots divide the area inside the rim into cells,
 * then lets PlaceCenterpiece and TryPlace use them up, so that props do not share a cell. The list
 * of free cells is rebuilt for each such roof, while the list of props grows over all buildings.
 * Every choice draws from the one Random, so adding, removing or reordering a draw changes
 * everything planned after it.
 */
using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Places tanks, fans, stairs, gardens and signs on roofs, leaving room to run.</summary>
internal sealed class RoofPropPlanner(Random random)
{
    private const float Slot = 7f;

    /// <summary>Nothing stands where a hero comes over the edge.</summary>
    private const float Rim = 3f;

    /// <summary>
    /// Plan returns this very list, so a second call on the same planner would add to the first
    /// result.
    /// </summary>
    private readonly List<Prop> _props = [];
    private readonly List<Vector2> _free = [];

    public List<Prop> Plan(IEnumerable<Building> buildings)
    {
        foreach (var building in buildings)
        {
            if (building.Kind is BuildingKind.BuildingSite)
            {
                PlanCranes(building);
            }
            else if (building.Kind == BuildingKind.Pagoda)
            {
                // The last volume is taken as the topmost one here and below, with Height as the
                // level of its roof.
                _props.Add(new Prop(PropKind.Mast, building.Volumes[^1].Area.At(building.Height), 0f, 9f));
            }
            else
            {
                PlanRoof(building);
            }
        }

        return _props;
    }

    private void PlanRoof(Building building)
    {
        var roof = building.Volumes[^1].Area.Shrunk(Rim);
        var narrow = MathF.Min(roof.Width, roof.Depth);
        // Has to come before any placement: it drops the cells left from the previous building,
        // and centrepieces then remove those they cover.
        FindSlots(roof);
        switch (building.Kind)
        {
            case BuildingKind.TeaHouse or BuildingKind.ShopHouse:
                // The width may fill the long side, but not so far that the depth, PavilionDepth
                // times the width, exceeds the short one.
                var width = MathF.Min(MathF.Max(roof.Width, roof.Depth), narrow / PropCollider.PavilionDepth);
                PlaceCenterpiece(building, PropKind.Pavilion, MathF.Min(width, 14f), least: 4f);
                // Returning here leaves out the stairs, fans and billboard that the kinds ending
                // in break go on to.
                return;
            case BuildingKind.Landmark:
                PlaceCenterpiece(building, PropKind.Spire, narrow, least: 0f);
                return;
            case BuildingKind.StepTower:
                PlaceCenterpiece(building, PropKind.Spire, MathF.Min(narrow, 13f), least: 5f);
                break;
            case BuildingKind.GlassTower or BuildingKind.RibbedTower:
                // One draw decides between a helipad and the smaller props. The helipad needs 14
                // inside the rim; below that this branch adds nothing.
                if (random.NextSingle() < 0.35f)
                {
                    PlaceCenterpiece(building, PropKind.Helipad, MathF.Min(narrow, 15f), least: 14f);
                }
                else
                {
                    // The mast grows with the tower: a height of 100 gives 16.
                    TryPlace(building, PropKind.Mast, 0.8f, building.Height * 0.16f);
                    TryPlace(building, PropKind.RoofGarden, 0.6f);
                    TryPlace(building, PropKind.SolarPanels, 0.6f);
                }

                break;
            case BuildingKind.Hotel:
                // Cap and minimum are equal, so a pool is exactly 12 wide or absent.
                PlaceCenterpiece(building, PropKind.Pool, MathF.Min(narrow, 12f), least: 12f);
                TryPlace(building, PropKind.RoofGarden, 0.8f);
                break;
            case BuildingKind.Offices or BuildingKind.CarPark:
                TryPlace(building, PropKind.SolarPanels, 0.9f);
                TryPlace(building, PropKind.SolarPanels, 0.7f);
                TryPlace(building, PropKind.Skylight, 0.5f);
                break;
            default:
                TryPlace(building, PropKind.WaterTank, 0.75f);
                TryPlace(building, PropKind.RoofGarden, 0.5f);
                TryPlace(building, PropKind.Skylight, 0.5f);
                break;
        }

        TryPlace(building, PropKind.StairHouse, 0.9f);
        for (var i = 0; i < 3; i++)
        {
            TryPlace(building, PropKind.Fan, 0.6f);
        }

        // Hotels get a billboard without a draw; the chance is drawn only for business buildings
        // below 60.
        if (building.Kind is BuildingKind.Hotel
            || (building.Lot.Block.District == District.Business && building.Height < 60f && random.NextSingle() < 0.35f))
        {
            PlanBillboard(building);
        }
    }

    private void FindSlots(Area area)
    {
        _free.Clear();
        // Rounding down keeps cells at least Slot wide: a width of 20 gives 2 columns of 10, with
        // centres 5 and 15 from the edge. Below 7 there are no columns, hence no slots, and
        // TryPlace then adds nothing.
        var (columns, rows) = ((int)(area.Width / Slot), (int)(area.Depth / Slot));
        for (var x = 0; x < columns; x++)
        {
            for (var z = 0; z < rows; z++)
            {
                _free.Add(new Vector2(area.MinX + (x + 0.5f) * area.Width / columns, area.MinZ + (z + 0.5f) * area.Depth / rows));
            }
        }
    }

    /// <summary>Places one large prop in the middle of a roof, along its longer side, if the minimum size fits.</summary>
    private void PlaceCenterpiece(Building building, PropKind kind, float width, float least)
    {
        if (width < least)
        {
            return;
        }

        var roof = building.Volumes[^1].Area;
        _props.Add(new Prop(kind, roof.At(building.Height), roof.Width < roof.Depth ? 90f : 0f, width, random.Next(1000)));
        // Slot is added to the width because a cell whose centre lies just outside the centrepiece
        // would still let its prop reach into it.
        _free.RemoveAll(Area.Around(roof.Center, width + Slot, width + Slot).Contains);
    }

    /// <summary>With the given chance, places a prop in a random free slot.</summary>
    private void TryPlace(Building building, PropKind kind, float chance, float size = 1f)
    {
        // With no slot left, the check ends before the draw, so a full roof uses up no random
        // number here.
        if (_free.Count == 0 || random.NextSingle() > chance)
        {
            return;
        }

        var index = random.Next(_free.Count);
        _props.Add(new Prop(kind, new Vector3(_free[index].X, building.Height, _free[index].Y), random.Next(4) * 90f, size,
            random.Next(1000)));
        _free.RemoveAt(index);
    }

    /// <summary>A sign stands back from an edge and looks over it.</summary>
    private void PlanBillboard(Building building)
    {
        // Closer to the edge than Rim, so the sign stands in the strip that the slots leave out.
        var area = building.Volumes[^1].Area.Shrunk(1.6f);
        var heading = random.Next(4) * 90f;
        // Heading 0 leads to the edge at the largest Z, 90 to the one at the largest X. The cosine
        // is compared with 0.5 because rounding keeps it from being exactly 0 at 90 degrees.
        var (sin, cos) = MathF.SinCos(heading * MathF.PI / 180f);
        var width = MathF.Min(MathF.Abs(cos) > 0.5f ? area.Width : area.Depth, 14f);
        var edge = area.Center + new Vector2(sin * area.Width, cos * area.Depth) * 0.5f;
        _props.Add(new Prop(PropKind.Billboard, new Vector3(edge.X, building.Height, edge.Y), heading, width, random.Next(1000)));
    }

    private void PlanCranes(Building building)
    {
        // A negative shrink widens the lot by 4, which puts the cranes outside two opposite
        // corners, on the ground. Their last number is their height.
        var area = building.Lot.Area.Shrunk(-4f);
        _props.Add(new Prop(PropKind.Crane, new Vector3(area.MinX, 0f, area.MinZ), 90f, 78f));
        _props.Add(new Prop(PropKind.Crane, new Vector3(area.MaxX, 0f, area.MaxZ), 180f, 66f));
    }
}
