using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks.Grounds;

/// <summary>Generates ground textures. Street textures span from kerb to kerb.</summary>
internal static class GroundTextures
{
    /// <summary>The metres after which a street's markings and a pavement's slabs repeat.</summary>
    public const float StreetPeriod = 12f;

    public const float SlabPeriod = 4f;

    public const float PlazaPeriod = 7f;

    public const float LawnPeriod = 9f;

    public const float RoofPeriod = 8f;

    /// <summary>Length of the stretch before a crossing that holds the crosswalk.</summary>
    public const float CrossWalk = 6f;

    public static readonly Color Kerb = new(0.76f, 0.72f, 0.65f);

    private const float AsphaltTone = 0.41f;

    private static readonly Color Paint = new(0.86f, 0.85f, 0.8f);
    private static readonly Color Yellow = new(0.98f, 0.76f, 0.24f);

    public static Texture Street(StreetProfile profile)
    {
        var (painter, scale) = Roadway("Street", profile, StreetPeriod);
        var (width, middle) = (profile.RoadWidth, profile.RoadWidth * 0.5f);
        for (var side = -1; side <= 1; side += 2)
        {
            var parking = middle - profile.ParkingWidth;
            if (profile.Lanes > 1)
            {
                // The outer lane of an avenue is the buses'.
                Stripe(middle + side * (parking - profile.LaneWidth * 0.5f), StreetPeriod * 0.5f, profile.LaneWidth - 0.4f, StreetPeriod,
                    new Color(0.6f, 0.39f, 0.33f));
            }

            for (var z = 0f; z < StreetPeriod; z += 6f)
            {
                Stripe(middle + side * (parking + profile.ParkingWidth * 0.5f - 0.1f), z + 0.05f, profile.ParkingWidth - 0.3f, 0.1f,
                    Paint * 0.85f);
            }

            Stripe(middle + side * parking, StreetPeriod * 0.5f, 0.09f, StreetPeriod, Paint * 0.7f);
            for (var lane = 1; lane < profile.Lanes; lane++)
            {
                Stripe(middle + side * (parking - lane * profile.LaneWidth), 1.5f, 0.13f, 3f, Paint);
                Stripe(middle + side * (parking - lane * profile.LaneWidth), 7.5f, 0.13f, 3f, Paint);
            }

            Stripe(middle + side * MathF.Max(0.14f, profile.MedianWidth * 0.5f), StreetPeriod * 0.5f, 0.11f, StreetPeriod, Yellow);
        }

        for (var z = 0.5f; profile.MedianWidth > 0f && z < StreetPeriod; z += 1.5f)
        {
            painter.Line(new Vector2(middle - 0.55f, z + 0.4f) * scale, new Vector2(middle + 0.55f, z - 0.3f) * scale, 0.12f * scale.X,
                Yellow * 0.9f);
        }

        return painter.Texture;

        void Stripe(float x, float z, float across, float along, Color color) =>
            painter.Rectangle((x - across * 0.5f) * scale.X, (z - along * 0.5f) * scale.Y, across * scale.X, along * scale.Y, color);
    }

    /// <summary>The end of a street, with the crossing at the top of the texture; cars approach on the right.</summary>
    public static Texture StreetEnd(StreetProfile profile)
    {
        var (painter, scale) = Roadway("Street end", profile, CrossWalk);
        for (var x = 0.55f; x < profile.RoadWidth - 0.5f; x += 1f)
        {
            painter.Rectangle(x * scale.X, 0.5f * scale.Y, 0.52f * scale.X, 3.4f * scale.Y, Paint);
        }

        var lid = new Vector2(profile.RoadWidth * 0.36f, 5f) * scale;
        painter.Ellipse(lid.X, lid.Y, 0.5f * scale.X, 0.5f * scale.Y, Color.Hex(0x45434A))
            .Ellipse(lid.X, lid.Y, 0.42f * scale.X, 0.42f * scale.Y, Color.Hex(0x6E625C));
        painter.Rectangle(profile.RoadWidth * 0.5f * scale.X, 4.7f * scale.Y, (profile.RoadWidth * 0.5f - 0.4f) * scale.X, 0.45f * scale.Y,
            Paint);
        return painter.Texture;
    }

    public static Texture Asphalt() => NoisePainter("Asphalt", 256, 256, AsphaltTone, 0.035f).Texture;

    /// <summary>Square slabs, four metres of them.</summary>
    public static Texture Slabs(string name, int across, Color light, Color dark, float variety)
    {
        const int size = 512;
        var painter = new TexturePainter(new Texture(name, size, size)).Fill(dark);
        var slab = (float)size / across;
        for (var x = 0; x < across; x++)
        {
            for (var y = 0; y < across; y++)
            {
                var color = light * (1f - variety * HashNoise.At(x, y));
                painter.Rectangle(x * slab + 1.5f, y * slab + 1.5f, slab - 2f, slab - 2f, color);
                painter.Rectangle(x * slab + 1.5f, y * slab + 1.5f, slab - 2f, 2f, color * 1.06f);
            }
        }

        return painter.Texture;
    }

    /// <summary>The pavement of squares: fields of pale slabs between red bands, with an inlay where those cross.</summary>
    public static Texture Plaza()
    {
        const float size = 512f;
        const float band = size / 10f;
        var painter = new TexturePainter(Slabs("Plaza", 10, Color.Hex(0xC4B4A6), Color.Hex(0xA69486), 0.08f));
        for (var i = 0; i < 20; i++)
        {
            for (var k = 0; k < 2; k++)
            {
                var brick = Color.Hex(0xB87E6C) * (1f - 0.1f * HashNoise.At(i, k));
                painter.Rectangle(i * band * 0.5f + 1f, k * band * 0.5f + 1f, band * 0.5f - 1f, band * 0.5f - 1f, brick)
                    .Rectangle(k * band * 0.5f + 1f, i * band * 0.5f + 1f, band * 0.5f - 1f, band * 0.5f - 1f, brick);
            }
        }

        painter.Rectangle(1f, 1f, band - 1f, band - 1f, Color.Hex(0x4F8884));
        return painter.Ellipse(band * 0.5f, band * 0.5f, band * 0.26f, band * 0.26f, Color.Hex(0xD9C8A4)).Texture;
    }

    /// <summary>Bricks laid in a weave.</summary>
    public static Texture Weave(string name, Color light, Color dark)
    {
        const int size = 512;
        const int brick = 32;
        var painter = new TexturePainter(new Texture(name, size, size)).Fill(dark);
        for (var x = 0; x < size / brick; x++)
        {
            for (var y = 0; y < size / brick; y++)
            {
                var color = light * (1f - 0.24f * HashNoise.At(x, y));
                var isFlat = (x + y) % 2 == 0;
                for (var half = 0; half < 2; half++)
                {
                    var (dx, dy) = isFlat ? (0, half * brick / 2) : (half * brick / 2, 0);
                    painter.Rectangle(x * brick + dx + 1, y * brick + dy + 1, (isFlat ? brick : brick / 2) - 2,
                        (isFlat ? brick / 2 : brick) - 2, color * (1f - 0.08f * half));
                }
            }
        }

        return painter.Texture;
    }

    /// <summary>A lawn, mown in stripes.</summary>
    public static Texture Grass()
    {
        const int size = 512;
        var painter = new TexturePainter(new Texture("Grass", size, size)).Fill(Color.Hex(0x6E9C46));
        painter.Rectangle(0f, 0f, size * 0.5f, size, Color.Hex(0x659342));
        for (var i = 0; i < 2400; i++)
        {
            var (x, y) = (HashNoise.At(i, 1) * size, HashNoise.At(i, 2) * size);
            var blade = Color.Lerp(Color.Hex(0x5A8A3E), Color.Hex(0x7FAA50), HashNoise.At(i, 3));
            var isFlower = i % 40 == 0;
            painter.Rectangle(x, y, 2f, isFlower ? 2f : 3f + HashNoise.At(i, 4) * 5f, isFlower ? Color.Hex(0xEFE6B0) : blade);
        }

        return painter.Texture;
    }

    /// <summary>Strips of roofing felt with their seams, mended here and there.</summary>
    public static Texture Roofing()
    {
        const int size = 512;
        const int strip = 128;
        var painter = NoisePainter("Roofing", size, size, 0.78f, 0.05f);
        for (var i = 0; i < size / strip; i++)
        {
            painter.Rectangle(i * strip, 0f, 3f, size, Color.Hex(0x9C9894)).Rectangle(i * strip + 3f, 0f, 3f, size, Color.Hex(0xDAD6D0));
            painter.Rectangle(i * strip + 6f, i * 190 % size, strip - 6f, 3f, Color.Hex(0xA5A19D));
        }

        painter.Rectangle(150f, 300f, 70f, 54f, Color.Hex(0xB8B4B2)).Rectangle(400f, 90f, 52f, 90f, Color.Hex(0xD0CCC6));
        return painter.Texture;
    }

    /// <summary>Rows of rounded tiles that take a glaze as their tint.</summary>
    public static Texture Tiles()
    {
        const int size = 256;
        const int tile = 16;
        var painter = new TexturePainter(new Texture("Tiles", size, size)).Fill(Color.White * 0.6f);
        for (var x = 0; x < size; x += tile)
        {
            for (var y = 0; y < size; y += tile)
            {
                var tone = Color.White * (1f - 0.14f * HashNoise.At(x, y));
                painter.Gradient(x + 1f, y, tile - 3f, tile - 1f, tone * 0.8f, tone);
            }
        }

        return painter.Texture;
    }

    /// <summary>A stone slope with courses of blocks and a green foot where the water reaches it.</summary>
    public static Texture Revetment()
    {
        const int size = 256;
        var painter = new TexturePainter(new Texture("Revetment", size, size)).Fill(Color.Hex(0x85755F));
        for (var y = 0; y < 8; y++)
        {
            for (var x = 0; x < 4; x++)
            {
                var left = (x + y % 2 * 0.5f) * 64f;
                var color = Color.Lerp(Color.Hex(0xC2AE8E), Color.Hex(0xA8957A), HashNoise.At(x, y));
                color = y > 3 ? Color.Lerp(color, Color.Hex(0x4F7058), y * 0.13f) : color;
                painter.Rectangle(left + 1f, y * 32f + 1f, 62f, 29f, color);
                painter.Rectangle(left - size + 1f, y * 32f + 1f, 62f, 29f, color);
            }
        }

        return painter.Texture;
    }

    private static (TexturePainter Painter, Vector2 Scale) Roadway(string name, StreetProfile profile, float length)
    {
        var size = new Vector2(profile.RoadWidth > 15f ? 1024f : 512f, 256f);
        var painter = NoisePainter(name, (int)size.X, (int)size.Y, AsphaltTone, 0.035f);
        var scale = size / new Vector2(profile.RoadWidth, length);
        foreach (var isRight in new[] { false, true })
        {
            Edge(0f, 0.3f, Kerb);
            Edge(0.3f, 0.05f, Kerb * 0.4f);
            Edge(0.35f, 0.3f, new Color(0.52f, 0.49f, 0.48f));
            for (var z = 0f; z < length; z += 1f)
            {
                painter.Rectangle((isRight ? profile.RoadWidth - 0.3f : 0f) * scale.X, z * scale.Y, 0.3f * scale.X, 1.5f, Kerb * 0.7f);
            }

            void Edge(float from, float across, Color color) =>
                painter.Rectangle((isRight ? profile.RoadWidth - from - across : from) * scale.X, 0f, across * scale.X, size.Y, color);
        }

        return (painter, scale);
    }

    private static TexturePainter NoisePainter(string name, int width, int height, float tone, float variety)
    {
        var texture = new Texture(name, width, height);
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var patch = HashNoise.At(x / 8, y / 8) * 0.4f + HashNoise.At(x, y) * 0.6f;
                var value = tone + (patch - 0.5f) * variety;
                texture[x, y] = new Color(value * 1.02f, value, value * 1.04f);
            }
        }

        return new TexturePainter(texture);
    }
}
