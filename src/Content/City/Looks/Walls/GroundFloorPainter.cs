/*
 * Paints the street-level bays of a wall texture by layering shapes and text on a FacadeCell,
 * later calls covering earlier ones. Paint picks the front by facade: a lobby with a hall behind
 * its glass, a shop with a printed name, or an old shop whose trade decides what stands under its
 * sign. Row and column fix the name, the trade and the lobby's colours, while the details come
 * from the cell's Random, so an added, removed or reordered draw changes whatever is drawn from
 * that generator afterwards.
 */
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.City.Looks.Walls;

/// <summary>Paints one bay of a ground floor; each row of the texture is a different street front.</summary>
internal static class GroundFloorPainter
{
    private static readonly Color Timber = new(0.6f, 0.42f, 0.25f, 0.6f);
    /// <summary>
    /// Alpha 0.34 lies between glass at 0 and paint at 0.5, as it does for the goods and rooms seen
    /// behind panes.
    /// </summary>
    private static readonly Color Paper = new(0.66f, 0.58f, 0.44f, 0.34f);

    /// <summary>
    /// Alpha 0.5 marks these as paint, so signs escape the tint of the building. Goods and pictures
    /// reuse the hues with a lower alpha.
    /// </summary>
    private static readonly Color[] SignColors =
    [
        Color.Hex(0xC8452F, 0.5f), Color.Hex(0x2F6E73, 0.5f), Color.Hex(0xE0A030, 0.5f), Color.Hex(0x3B4A6B, 0.5f),
        Color.Hex(0x6E8F4E, 0.5f), Color.Hex(0x8C3A5A, 0.5f), Color.Hex(0xD9D2C0, 0.5f), Color.Hex(0x2B2D33, 0.5f),
    ];

    private static readonly string[] ShopNames =
    [
        "DELI", "TAILOR", "FRUIT", "DINER", "RECORDS", "TEA ROOM", "BOOKS", "MARKET", "FLOWERS", "BAKERY", "ATELIER", "BARBER", "PETS",
        "TOOLS", "NOODLES", "COFFEE",
    ];

    public static void Paint(Facade facade, FacadeCell cell, int row, int column)
    {
        switch (facade)
        {
            case Facade.Lobby:
                Lobby(cell, row);
                break;
            case Facade.Shops:
                // Names are taken row by row, so the index must stay below 16 or the lookup
                // throws. A texture with more rows or columns needs more names.
                Shop(cell, ShopNames[row * WallTextures.CellsAcross + column]);
                break;
            default:
                // Each row starts three trades further on: row 0 at 0, row 1 at 3, row 2 at 6,
                // where the third column wraps to (6 + 2) % 8 = 0. Trade 7 has no word of its own
                // among the seven in Glyphs.Shops, so OldShop maps it to another.
                OldShop(cell, (row * 3 + column) % 8);
                break;
        }
    }

    /// <summary>A hall behind tall glass: a lit ceiling and a back wall with something on it.</summary>
    private static void Lobby(FacadeCell cell, int row)
    {
        var frame = row % 2 == 0 ? new Color(0.14f, 0.26f, 0.3f, 0.55f) : new Color(0.42f, 0.26f, 0.16f, 0.55f);
        cell.Masonry(6, 2, FacadeCell.WallTone, 0.05f, 0.85f).Rectangle(0.1f, 0.14f, 0.8f, 0.78f, frame);
        // The hall lies 0.02 inside the frame's rectangle on all sides, which leaves that much of
        // the frame visible as a rim.
        Hall(cell, 0.12f, 0.16f, 0.76f, 0.74f, row);
        // The bars must follow the hall, which would cover them, and Recess must follow both
        // because it darkens the pixels it finds.
        cell.Rectangle(0.1f, 0.32f, 0.8f, 0.016f, frame).Rectangle(0.492f, 0.16f, 0.016f, 0.76f, frame).Recess(0.1f, 0.14f, 0.8f, 0.78f);
        cell.Rectangle(0f, 0.92f, 1f, 0.08f, FacadeCell.Tone(0.55f)).Piers(WallDimensions.Of(Facade.Lobby).Pier);
    }

    private static void Hall(FacadeCell cell, float x, float y, float width, float height, int row)
    {
        const float behindGlass = 0.36f;
        Color[] walls = [new(0.72f, 0.52f, 0.28f), new(0.26f, 0.5f, 0.54f), new(0.66f, 0.56f, 0.42f), new(0.62f, 0.34f, 0.24f)];
        // There are four wall colours, so a row outside 0 to 3 throws here.
        var wall = walls[row].WithAlpha(behindGlass);
        cell.Gradient(x, y, width, height, wall * 0.95f, wall * 0.66f);
        cell.Rectangle(x, y + 0.03f, width, 0.03f, new Color(1f, 0.96f, 0.84f, behindGlass));
        cell.Rectangle(x, y + height * 0.86f, width, height * 0.14f, wall * 0.42f);
        // Keeps the widest object, 0.34, inside the hall: with x 0.12 and width 0.76 it starts
        // between 0.18 and 0.54, and 0.54 + 0.34 = 0.88 is the right edge.
        var at = x + 0.06f + cell.Random.NextSingle() * (width - 0.4f);
        switch (cell.Random.Next(3))
        {
            case 0:
                cell.Rectangle(at, y + 0.26f, 0.28f, 0.22f, FacadeCell.Tone(0.96f, behindGlass));
                cell.Rectangle(at + 0.02f, y + 0.28f, 0.24f, 0.18f, SignColors[cell.Random.Next(SignColors.Length)].WithAlpha(behindGlass));
                cell.Rectangle(at + 0.08f, y + 0.33f, 0.1f, 0.08f, SignColors[cell.Random.Next(SignColors.Length)].WithAlpha(behindGlass));
                break;
            case 1:
                var leaves = new Color(0.3f, 0.55f, 0.3f, behindGlass);
                cell.Disc(at + 0.06f, y + 0.5f, 0.08f, leaves * 0.8f).Disc(at + 0.17f, y + 0.47f, 0.09f, leaves).Disc(at + 0.11f,
                    y + 0.38f, 0.08f, leaves * 1.1f);
                cell.Rectangle(at + 0.1f, y + 0.52f, 0.02f, 0.16f, wall * 0.35f);
                // The pot starts at 0.64 while the stem ends at 0.68, so painting it second hides
                // the stem's foot.
                cell.Rectangle(at + 0.05f, y + 0.64f, 0.13f, 0.12f, FacadeCell.Tone(0.9f, behindGlass));
                break;
            default:
                cell.Disc(at + 0.1f, y + 0.2f, 0.035f, new Color(1f, 0.92f, 0.7f, behindGlass)).Disc(at + 0.24f, y + 0.2f, 0.035f,
                    new Color(1f, 0.92f, 0.7f, behindGlass));
                cell.Rectangle(at, y + 0.54f, 0.34f, 0.2f, wall * 0.5f)
                    .Rectangle(at, y + 0.52f, 0.34f, 0.025f, FacadeCell.Tone(0.92f, behindGlass));
                break;
        }
    }

    private static void Shop(FacadeCell cell, string name)
    {
        var sign = SignColors[cell.Random.Next(SignColors.Length)];
        // The channels add up to between 0 and 3; above 1.6 the sign counts as light and gets dark
        // letters.
        var isBright = sign.R + sign.G + sign.B > 1.6f;
        cell.Fill(FacadeCell.Tone(0.7f)).Rectangle(0f, 0f, 0.07f, 1f, FacadeCell.Tone(0.9f))
            .Rectangle(0.07f, 0f, 0.015f, 1f, FacadeCell.Tone(0.4f));
        cell.Rectangle(0.1f, 0.04f, 0.88f, 0.2f, sign * 0.8f);
        var letters = isBright ? new Color(0.15f, 0.14f, 0.16f, 0.5f) : new Color(0.97f, 0.94f, 0.86f, 0.5f);
        // Board resets the alpha of its whole area to the sign's once the text is drawn, so the
        // letters end as paint too. Up to seven characters the height limits their size, to 0.17 *
        // 0.85 = 0.1445; the eight of "TEA ROOM" are limited by width, to 0.86 * 1.25 / 8 = 0.134.
        cell.Board(name, 0.11f, 0.05f, 0.86f, 0.17f, sign, letters.WithAlpha(1f));
        cell.Rectangle(0.1f, 0.26f, 0.88f, 0.74f, sign * 0.45f);
        // One draw places window, door and handle together. With the door on the left it spans
        // 0.12 to 0.33 and the window 0.36 to 0.96; otherwise the window spans 0.12 to 0.72 and
        // the door 0.75 to 0.96.
        var doorOnLeft = cell.Random.NextSingle() < 0.5f;
        Display(cell, doorOnLeft ? 0.36f : 0.12f, 0.29f, 0.6f, 0.58f);
        var door = doorOnLeft ? 0.12f : 0.75f;
        cell.Gradient(door, 0.29f, 0.21f, 0.69f, new Color(0.5f, 0.44f, 0.34f, 0.3f), new Color(0.24f, 0.24f, 0.27f, 0.3f));
        // The handle sits on the edge of the door next to the window in both layouts.
        cell.Rectangle(doorOnLeft ? 0.3f : 0.77f, 0.62f, 0.012f, 0.1f, new Color(0.9f, 0.8f, 0.5f, 0.5f));
    }

    /// <summary>Shelves behind glass: each shop has goods of its own shape.</summary>
    private static void Display(FacadeCell cell, float x, float y, float width, float height)
    {
        cell.Gradient(x, y, width, height, new Color(0.7f, 0.6f, 0.44f, 0.34f), new Color(0.4f, 0.36f, 0.32f, 0.34f));
        cell.Rectangle(x, y, width, 0.02f, new Color(1f, 0.94f, 0.78f, 0.34f));
        // Drawn once before the loops, so that all three shelves hold the same kind of goods.
        var shape = cell.Random.Next(4);
        for (var shelf = 0; shelf < 3; shelf++)
        {
            var floor = y + height * (0.45f + shelf * 0.25f);
            // Stops 0.07 before the edge because goods reach up to 0.055 to the right of their
            // start. The random step also makes the number of goods vary.
            for (var at = x + 0.03f; at < x + width - 0.07f; at += 0.055f + cell.Random.NextSingle() * 0.03f)
            {
                PaintGoods(cell, shape, at, floor, SignColors[cell.Random.Next(SignColors.Length)].WithAlpha(0.36f) * 0.9f);
            }

            // Comes after the goods, so the board covers the 0.002 by which a heap of fruit dips
            // below the floor.
            cell.Rectangle(x, floor, width, 0.012f, new Color(0.25f, 0.22f, 0.2f, 0.4f));
        }
    }

    private static void PaintGoods(FacadeCell cell, int shape, float x, float floor, Color color)
    {
        // Drawn before the shape is looked at, so each item takes the same number of draws. Moving
        // it into the cases that use it would shift the random values that follow.
        var tall = 0.05f + cell.Random.NextSingle() * 0.07f;
        switch (shape)
        {
            case 0:
                // Fruit, in heaps.
                cell.Disc(x + 0.02f, floor - 0.02f, 0.022f, color).Disc(x + 0.035f, floor - 0.045f, 0.02f, color * 1.15f);
                break;
            case 1:
                // Jars with lids.
                cell.Rectangle(x, floor - tall, 0.04f, tall, color)
                    .Rectangle(x - 0.003f, floor - tall - 0.012f, 0.046f, 0.014f, color * 0.5f);
                break;
            case 2:
                // Plates that stand upright.
                cell.Disc(x + 0.025f, floor - 0.03f, 0.03f, color).Disc(x + 0.025f, floor - 0.03f, 0.016f, color * 1.3f);
                break;
            default:
                cell.Rectangle(x, floor - tall, 0.035f, tall, color);
                break;
        }
    }

    private static void OldShop(FacadeCell cell, int trade)
    {
        var red = new Color(0.56f, 0.15f, 0.1f, 0.5f);
        // Has the same alpha as both board colours. Characters gives the whole area around the
        // word this alpha, so a different value would show as a rectangle on the board.
        var gold = new Color(0.95f, 0.76f, 0.34f, 0.5f);
        var board = cell.Random.NextSingle() < 0.6f ? red : new Color(0.12f, 0.3f, 0.27f, 0.5f);
        cell.Fill(FacadeCell.Tone(0.62f)).Rectangle(0f, 0f, 0.09f, 1f, red).Rectangle(0.09f, 0f, 0.015f, 1f, red * 0.5f);
        // The board is inset by 0.015, and the gold left around it forms the rim.
        cell.Rectangle(0.1f, 0.02f, 0.9f, 0.21f, gold).Rectangle(0.115f, 0.035f, 0.87f, 0.18f, board);
        // Both kitchens are noodle shops.
        cell.Characters(Glyphs.Shops[trade == 7 ? 3 : trade], 0.55f, 0.135f, 0.145f, gold);

        // Trades follow the order of Glyphs.Shops. Books, fruit and flowers (1, 4 and 6) share the
        // display of shelves in the default case.
        switch (trade)
        {
            case 0 or 5:
                MoonWindow(cell, board, gold);
                break;
            case 2:
                Doorway(cell, red, gold);
                break;
            case 3 or 7:
                Kitchen(cell, board);
                break;
            default:
                Display(cell, 0.12f, 0.26f, 0.86f, 0.5f);
                cell.Rectangle(0.12f, 0.76f, 0.86f, 0.04f, Timber).Rectangle(0.12f, 0.8f, 0.86f, 0.2f, red * 0.7f);
                break;
        }
    }

    /// <summary>A tea room behind a round window of paper and laths.</summary>
    private static void MoonWindow(FacadeCell cell, Color wall, Color rim)
    {
        cell.Rectangle(0.11f, 0.25f, 0.89f, 0.75f, wall * 0.9f).Rectangle(0.11f, 0.92f, 0.89f, 0.08f, Timber * 0.6f);
        cell.Disc(0.55f, 0.58f, 0.29f, rim * 0.9f).Disc(0.55f, 0.58f, 0.265f, Paper);
        for (var i = -2; i <= 2; i++)
        {
            // Half the chord of the paper disc at a distance of 0.1 * i from its centre, so the
            // laths end at the rim: 0.265 for i = 0, about 0.174 for i = 2. At i = 3 the root
            // would be of a negative number.
            var half = MathF.Sqrt(0.265f * 0.265f - i * i * 0.01f);
            cell.Rectangle(0.544f + i * 0.1f, 0.58f - half, 0.012f, half * 2f, Timber * 0.6f)
                .Rectangle(0.55f - half, 0.574f + i * 0.1f, half * 2f, 0.012f, Timber * 0.6f);
        }
    }

    /// <summary>A studded door between two lanterns.</summary>
    private static void Doorway(FacadeCell cell, Color door, Color studs)
    {
        cell.Rectangle(0.3f, 0.36f, 0.5f, 0.64f, Timber * 0.5f).Rectangle(0.33f, 0.39f, 0.215f, 0.61f, door * 1.25f)
            .Rectangle(0.555f, 0.39f, 0.215f, 0.61f, door * 1.25f);
        for (var i = 0; i < 30; i++)
        {
            // Six columns by five rows: the remainder gives the column and the whole division the
            // row. Columns 0 to 2 end at 0.513 on the left leaf, and 3 to 5 start at 0.587 on the
            // right one.
            cell.Disc(0.365f + i % 6 * 0.074f, 0.47f + i / 6 * 0.11f, 0.01f, studs);
        }

        cell.Recess(0.33f, 0.39f, 0.44f, 0.61f);
        foreach (var x in (ReadOnlySpan<float>)[0.2f, 0.9f])
        {
            // The cord runs from 0.25 to 0.58 and the lantern covers it from 0.38 to 0.5, so a
            // piece hangs out below.
            cell.Rectangle(x - 0.006f, 0.25f, 0.012f, 0.33f, studs).Disc(x, 0.44f, 0.06f, new Color(0.9f, 0.26f, 0.14f, 0.3f));
        }
    }

    /// <summary>An open counter under a split curtain, with stacks of steamers on it and stools before it.</summary>
    private static void Kitchen(FacadeCell cell, Color cloth)
    {
        cell.Gradient(0.12f, 0.26f, 0.86f, 0.5f, Paper, Paper * 0.7f).Rectangle(0.12f, 0.76f, 0.86f, 0.24f, Timber * 0.55f)
            .Rectangle(0.11f, 0.74f, 0.88f, 0.03f, Timber);
        for (var i = 0; i < 4; i++)
        {
            var x = 0.125f + i * 0.215f;
            cell.Rectangle(x, 0.26f, 0.2f, 0.16f, cloth * 1.3f).Disc(x + 0.1f, 0.34f, 0.04f, FacadeCell.Tone(0.9f, 0.5f));
            // Zero to four steamers, each 0.03 high on a pitch of 0.036, which leaves a thin gap.
            // Four reach up to 0.596, well below the curtain's hem at 0.42.
            for (var steamer = cell.Random.Next(5); steamer > 0; steamer--)
            {
                cell.Rectangle(x + 0.04f, 0.74f - steamer * 0.036f, 0.12f, 0.03f, Timber * 0.85f);
            }

            // The leg comes first, so that the seat covers its top.
            cell.Rectangle(x + 0.09f, 0.86f, 0.02f, 0.14f, FacadeCell.Tone(0.15f, 0.5f))
                .Rectangle(x + 0.05f, 0.84f, 0.1f, 0.03f, cloth * 1.4f);
        }
    }
}
