using System.Numerics;
using Skyline.Engine.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>Chooses what stands on a lot: tall glass around the middle of the business quarter, low houses in the old town.</summary>
internal sealed class BuildingPlanner(Random random)
{
    public const float GroundFloor = 4.8f;

    /// <summary>The towers rise toward this place.</summary>
    private static readonly Vector2 Peak = new(-150f, -90f);

    private static readonly Color[] StoneTints = [Color.Hex(0xD9CDB6), Color.Hex(0xC9B697), Color.Hex(0xE2D6C2), Color.Hex(0xBFB4A4)];
    private static readonly Color[] GlassTints = [Color.Hex(0x9FB6C6), Color.Hex(0x8FA7AE), Color.Hex(0xB6C3CB), Color.Hex(0x7E97AB)];
    private static readonly Color[] BrickTints = [Color.Hex(0xA9604A), Color.Hex(0x93503F), Color.Hex(0xB5775A), Color.Hex(0x8A5B4B)];
    private static readonly Color[] PaleTints = [Color.Hex(0xCBC7BE), Color.Hex(0xB7BDBF), Color.Hex(0xD8D2C6), Color.Hex(0xA9ADB0)];
    private static readonly Color[] PlasterTints = [Color.Hex(0xD9A35B), Color.Hex(0xC8664C), Color.Hex(0x7FA08C), Color.Hex(0xDCC18C),
        Color.Hex(0xB8564B), Color.Hex(0x8DA9A8)];
    private static readonly Color[] WoodTints = [Color.Hex(0x9C3B2C), Color.Hex(0x7E4632), Color.Hex(0xA8472F)];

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
        var rise = MathF.Exp(-distance * distance / (230f * 230f));
        var height = 20f + 150f * rise * (0.4f + 0.75f * random.NextSingle()) + random.NextSingle() * 26f;
        var isSlender = MathF.Min(lot.Area.Width, lot.Area.Depth) < 26f;
        var roll = random.NextSingle();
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
        var storeys = 3 + random.Next(4);
        var roll = random.NextSingle();
        return roll switch
        {
            < 0.5f => OnGroundFloor(lot, BuildingKind.ShopHouse, storeys * 3.3f, Facade.Plaster, PlasterTints, Facade.OldShops),
            < 0.8f => OnGroundFloor(lot, BuildingKind.Tenement, (storeys + 1) * 3.3f, Facade.Tenement, BrickTints, Facade.OldShops),
            _ => OnGroundFloor(lot, BuildingKind.TeaHouse, 2 * 3.3f, Facade.Lattice, WoodTints, Facade.OldShops),
        };
    }

    private Building OnGroundFloor(Lot lot, BuildingKind kind, float height, Facade facade, Color[] tints, Facade groundFloor)
    {
        var tint = Pick(tints);
        List<Volume> volumes = [new Volume(lot.Area, 0f, GroundFloor, groundFloor, tint)];
        var (top, area) = (GroundFloor + height, lot.Area);
        var roll = lot.Block.District == District.Business && MathF.Min(area.Width, area.Depth) > 24f ? random.NextSingle() : 1f;
        if (roll < 0.3f)
        {
            // Two wings of different height.
            var (first, second) = area.Cut(0.42f + random.NextSingle() * 0.16f);
            var (low, high) = random.Next(2) == 0 ? (first, second) : (second, first);
            volumes.Add(new Volume(low, GroundFloor, GroundFloor + height * (0.6f + random.NextSingle() * 0.2f), facade, tint));
            volumes.Add(new Volume(high, GroundFloor, top, facade, tint));
        }
        else
        {
            volumes.Add(new Volume(area, GroundFloor, top, facade, tint));
        }

        if (roll is >= 0.3f and < 0.65f)
        {
            // A recessed top with a terrace around it.
            volumes.Add(new Volume(area.Shrunk(4f + random.NextSingle() * 2f), top, top + 3.5f * (1 + random.Next(3)), facade, tint));
        }

        return new Building(lot, kind, volumes);
    }

    private Building Glass(Lot lot, float height)
    {
        var tint = Pick(GlassTints);
        var base_ = 9f + random.Next(3) * 4f;
        return new Building(lot, BuildingKind.GlassTower,
        [
            new Volume(lot.Area, 0f, GroundFloor, random.NextSingle() < 0.4f ? Facade.Shops : Facade.Lobby, tint),
            new Volume(lot.Area, GroundFloor, base_, Facade.Bands, tint),
            new Volume(lot.Area.Shrunk(4f), base_, height * 1.1f, Facade.Glass, tint),
        ]);
    }

    private Building Steps(Lot lot, float height)
    {
        var tint = Pick(StoneTints);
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
        var tint = Pick(PaleTints);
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

    private static Building Landmark(Lot lot)
    {
        var tint = Color.Hex(0xC7D3D6);
        var area = lot.Area;
        return new Building(lot, BuildingKind.Landmark,
        [
            new Volume(area, 0f, 5.4f, Facade.Lobby, tint),
            new Volume(area, 5.4f, 110f, Facade.Ribs, tint),
            new Volume(area.Shrunk(3.5f), 110f, 178f, Facade.Ribs, tint),
            new Volume(area.Shrunk(7f), 178f, 222f, Facade.Ribs, tint),
            new Volume(area.Shrunk(10.5f), 222f, 246f, Facade.Glass, tint),
        ]);
    }

    private static Building Pagoda(Lot lot)
    {
        var tint = Color.Hex(0xA5372A);
        return new Building(lot, BuildingKind.Pagoda,
            [.. Enumerable.Range(0, 7)
                .Select(i => new Volume(lot.Area.Shrunk(i * 0.85f), i * 6.5f, (i + 1) * 6.5f, Facade.Lattice, tint))]);
    }

    private Color Pick(Color[] colors) => colors[random.Next(colors.Length)];
}
