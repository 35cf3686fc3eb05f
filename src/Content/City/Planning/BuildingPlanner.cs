/*
 * Turns a lot into a building, a stack of boxes with facades and tints. Plan goes by the block's
 * use first and its district second; Downtown and OldTown then roll a height and a kind and hand
 * over to a method for that kind, several of which share OnGroundFloor. Volumes are listed so that
 * the highest roof comes last, because Building.Height reads the last one. Random choices draw
 * from one shared Random, so an added or reordered draw changes the buildings planned after it.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Chooses what stands on a lot: tall glass around the middle of the business quarter, low houses in the old town.</summary>
internal sealed class BuildingPlanner(Random random)
{
    public const float GroundFloor = 4.8f;

    /// <summary>Towers get taller toward this point.</summary>
    private static readonly Vector2 Peak = new(-150f, -90f);

    private static readonly Color[] StoneTints = Tints(0xF0DDB8, 0xDCC2C0, 0xE9AE92, 0xF3E8D4, 0xD08C6C, 0xF4CC94);
    /// <summary>
    /// Shares its indices with Glazings, so the two must keep the same length and order.
    /// </summary>
    private static readonly Color[] GlassTints = Tints(0xC9DCEA, 0xB7D9D0, 0x8A6A52, 0x4F6F9A);
    private static readonly Color[] BrickTints = Tints(0xC4684A, 0xA9553F, 0xD48C5C, 0x9A5A50);
    private static readonly Color[] RibTints = Tints(0xF2E9D8, 0xD9805E, 0x5F8C94, 0xE8C48A);
    private static readonly Color[] PaleTints = Tints(0xF2EDE0, 0xA9CFC4, 0xF0B49A, 0x9DBBDA, 0xF6D8A4);
    private static readonly Color[] PlasterTints = Tints(0xEDB45E, 0xDC7454, 0x86B59A, 0xF0D9A4, 0xF2E6D0, 0x8DB9BC);
    private static readonly Color[] WoodTints = Tints(0xB8432F, 0xE8CFA0, 0xC4562F);

    /// <summary>The glass that goes with each of the tints for its frames.</summary>
    private static readonly Facade[] Glazings = [Facade.Glass, Facade.GreenGlass, Facade.AmberGlass, Facade.Glass];

    /// <summary>
    /// The special uses are matched before the district, so a temple block gets its pagoda on
    /// either side of the canal.
    /// </summary>
    public Building Plan(Lot lot) => lot.Block.Use switch
    {
        BlockUse.Landmark => Landmark(lot),
        BlockUse.Construction => new Building(lot, BuildingKind.BuildingSite,
            [new Volume(lot.Area, 0f, 52f, Facade.Frame, Color.Hex(0xB9B4AA))]),
        BlockUse.Temple => Pagoda(lot),
        _ when lot.Block.District == District.Business => Downtown(lot),
        _ => OldTown(lot),
    };

    private Building Downtown(Lot lot)
    {
        var distance = Vector2.Distance(lot.Area.Center, Peak);
        // A bell curve: 1 at the peak, about 0.37 at 230 m, near 0 far out. Heights thus range
        // from 80 to 218 m at the peak, from 42 to 110 m at 230 m, and from 20 to 46 m at the
        // edge.
        var rise = MathF.Exp(-distance * distance / (230f * 230f));
        var height = 20f + 150f * rise * (0.4f + 0.75f * random.NextSingle()) + random.NextSingle() * 26f;
        var isSlender = MathF.Min(lot.Area.Width, lot.Area.Depth) < 26f;
        var roll = random.NextSingle();
        // A slender lot with a height above 95 falls through to the next case, which adds hotels
        // and offices to the mix but keeps the height.
        return height switch
        {
            > 95f when !isSlender => roll < 0.4f ? Glass(lot, height) : roll < 0.75f ? Steps(lot, height) : Ribs(lot, height),
            > 60f => roll switch
            {
                < 0.25f => Glass(lot, height),
                < 0.5f => Steps(lot, height),
                < 0.7f => Ribs(lot, height),
                < 0.85f => Hotel(lot, height),
                _ => Offices(lot, height),
            },
            > 38f => roll switch
            {
                < 0.3f => Offices(lot, height),
                < 0.55f => Apartments(lot, height),
                < 0.75f => Loft(lot, height * 0.8f),
                _ => Hotel(lot, height),
            },
            _ => roll switch
            {
                < 0.35f => Loft(lot, height),
                < 0.65f => Apartments(lot, height),
                < 0.92f => Offices(lot, height),
                _ => CarPark(lot),
            },
        };
    }

    private Building OldTown(Lot lot)
    {
        // Three to six storeys. Shop houses get 9.9 to 19.8 m above the ground floor and tenements
        // one storey more; tea houses ignore the number and get two.
        var storeys = 3 + random.Next(4);
        var roll = random.NextSingle();
        return roll switch
        {
            < 0.5f => OnGroundFloor(lot, BuildingKind.ShopHouse, storeys * 3.3f, Facade.Plaster, PlasterTints, Facade.OldShops),
            < 0.8f => OnGroundFloor(lot, BuildingKind.Tenement, (storeys + 1) * 3.3f, Facade.Tenement, BrickTints, Facade.OldShops),
            _ => OnGroundFloor(lot, BuildingKind.TeaHouse, 2 * 3.3f, Facade.Lattice, WoodTints, Facade.OldShops),
        };
    }

    /// <summary>
    /// Here the height counts from the top of the ground floor, so 30 gives a roof at 34.8 m;
    /// Glass, Steps and Ribs measure theirs from the ground.
    /// </summary>
    private Building OnGroundFloor(Lot lot, BuildingKind kind, float height, Facade facade, Color[] tints, Facade groundFloor)
    {
        var tint = Pick(tints);
        List<Volume> volumes = [new Volume(lot.Area, 0f, GroundFloor, groundFloor, tint)];
        var (top, area) = (GroundFloor + height, lot.Area);
        // Only business lots more than 24 m across vary in shape; the others get 1, which matches
        // neither variant below and uses up no draw.
        var roll = lot.Block.District == District.Business && MathF.Min(area.Width, area.Depth) > 24f ? random.NextSingle() : 1f;
        if (roll < 0.3f)
        {
            // Two wings of different height.
            var (first, second) = area.Split(0.42f + random.NextSingle() * 0.16f);
            // The wings touch, as the split leaves no gap. The lower one, with 60 to 80% of the
            // height, must be added first to keep the highest roof last.
            var (low, high) = random.Next(2) == 0 ? (first, second) : (second, first);
            volumes.Add(new Volume(low, GroundFloor, GroundFloor + height * (0.6f + random.NextSingle() * 0.2f), facade, tint));
            volumes.Add(new Volume(high, GroundFloor, top, facade, tint));
        }
        else
        {
            volumes.Add(new Volume(area, GroundFloor, top, facade, tint));
        }

        // The recess takes at most 6 m off each side, which leaves at least 12 m of a lot this
        // wide. It adds 3.5, 7 or 10.5 m.
        if (roll is >= 0.3f and < 0.65f)
        {
            // A recessed top with a terrace around it.
            volumes.Add(new Volume(area.Shrunk(4f + random.NextSingle() * 2f), top, top + 3.5f * (1 + random.Next(3)), facade, tint));
        }

        return new Building(lot, kind, volumes);
    }

    private Building Glass(Lot lot, float height)
    {
        var scheme = random.Next(GlassTints.Length);
        var (tint, glazing) = (GlassTints[scheme], Glazings[scheme]);
        // The podium ends at 9, 13 or 17 m, well below the tower's top, since Downtown asks for
        // glass only above 60 m.
        var podium = 9f + random.Next(3) * 4f;
        return new Building(lot, BuildingKind.GlassTower,
        [
            new Volume(lot.Area, 0f, GroundFloor, random.NextSingle() < 0.4f ? Facade.Shops : Facade.Lobby, tint),
            new Volume(lot.Area, GroundFloor, podium, Facade.Bands, tint),
            new Volume(lot.Area.Shrunk(4f), podium, height * 1.1f, glazing, tint),
        ]);
    }

    private Building Steps(Lot lot, float height)
    {
        var tint = Pick(StoneTints);
        // The shares cannot overlap, so the steps stay in order: a height of 100 gives setbacks at
        // 35 to 50 m and at 70 to 80 m.
        var (first, second) = (height * (0.35f + 0.15f * random.NextSingle()), height * (0.7f + 0.1f * random.NextSingle()));
        return new Building(lot, BuildingKind.StepTower,
        [
            new Volume(lot.Area, 0f, GroundFloor, random.NextSingle() < 0.4f ? Facade.Shops : Facade.Lobby, tint),
            new Volume(lot.Area, GroundFloor, first, Facade.Stone, tint),
            new Volume(lot.Area.Shrunk(4f), first, second, Facade.Stone, tint),
            new Volume(lot.Area.Shrunk(8f), second, height, Facade.Stone, tint),
        ]);
    }

    private Building Ribs(Lot lot, float height)
    {
        var tint = Pick(RibTints);
        return new Building(lot, BuildingKind.RibbedTower,
        [
            new Volume(lot.Area, 0f, GroundFloor, random.NextSingle() < 0.4f ? Facade.Shops : Facade.Lobby, tint),
            new Volume(lot.Area, GroundFloor, 17f, Facade.Ribs, tint),
            new Volume(lot.Area.Shrunk(5f), 17f, height, Facade.Ribs, tint),
        ]);
    }

    private Building Offices(Lot lot, float height) =>
        OnGroundFloor(lot, BuildingKind.Offices, height, Facade.Bands, PaleTints, Facade.Shops);

    private Building Loft(Lot lot, float height) => OnGroundFloor(lot, BuildingKind.Loft, height, Facade.Brick, BrickTints, Facade.Shops);

    private Building Apartments(Lot lot, float height) =>
        OnGroundFloor(lot, BuildingKind.Apartments, height, Facade.Balconies, StoneTints, Facade.Shops);

    private Building Hotel(Lot lot, float height) => OnGroundFloor(lot, BuildingKind.Hotel, height, Facade.Stone, StoneTints, Facade.Lobby);

    private Building CarPark(Lot lot) => new(lot, BuildingKind.CarPark, [new Volume(lot.Area, 0f, 19.2f, Facade.Decks, Pick(PaleTints))]);

    /// <summary>
    /// Fixed sizes, without a draw. Its 246 m stay above the tallest that Downtown can roll, about
    /// 240 m for a glass tower stretched by 1.1.
    /// </summary>
    private static Building Landmark(Lot lot)
    {
        var tint = Color.Hex(0xFADCBE);
        var area = lot.Area;
        return new Building(lot, BuildingKind.Landmark,
        [
            new Volume(area, 0f, 5.4f, Facade.Lobby, tint),
            new Volume(area, 5.4f, 110f, Facade.Ribs, tint),
            new Volume(area.Shrunk(3.5f), 110f, 178f, Facade.Ribs, tint),
            new Volume(area.Shrunk(7f), 178f, 222f, Facade.Ribs, tint),
            new Volume(area.Shrunk(10.5f), 222f, 246f, Facade.AmberGlass, tint),
        ]);
    }

    private static Building Pagoda(Lot lot)
    {
        var tint = Color.Hex(0xA5372A);
        // Seven tiers of 6.5 m, each set in 0.85 m further than the one below: the last spans 39
        // to 45.5 m, 5.1 m inside the lot's edge.
        return new Building(lot, BuildingKind.Pagoda,
            [.. Enumerable.Range(0, 7)
                .Select(i => new Volume(lot.Area.Shrunk(i * 0.85f), i * 6.5f, (i + 1) * 6.5f, Facade.Lattice, tint))]);
    }

    private static Color[] Tints(params uint[] colors) => [.. colors.Select(static c => Color.Hex(c))];

    private Color Pick(Color[] colors) => colors[random.Next(colors.Length)];
}
