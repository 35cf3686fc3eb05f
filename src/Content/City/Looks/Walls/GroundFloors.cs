/*
 * Paints the street-level bays of a wall picture by chaining shapes on a Cell, where later shapes
 * go over earlier ones. Paint chooses between a lobby, a shop and an old shop, and hands the row
 * on to the lobby alone. Doors, colours, goods, shutters and lettering are drawn from the cell's
 * Random, so the order of the draws is part of the result: inserting one changes the bays and
 * details that take their values from the same generator later.
 */
using Skyline.Content.City.Planning;
using Skyline.Engine.Numerics;

namespace Skyline.Content.City.Looks.Walls;

/// <summary>Paints one bay of a ground floor; each row of the picture is a street front of its own.</summary>
internal static class GroundFloors
{
    /// <summary>
    /// Shared by signs and goods; Display replaces the alpha with 0.36 for what stands on its
    /// shelves.
    /// </summary>
    private static readonly Color[] SignColors =
    [
        Color.Hex(0xC8452F, 0.5f), Color.Hex(0x2F6E73, 0.5f), Color.Hex(0xE0A030, 0.5f), Color.Hex(0x3B4A6B, 0.5f),
        Color.Hex(0x6E8F4E, 0.5f), Color.Hex(0x8C3A5A, 0.5f), Color.Hex(0xD9D2C0, 0.5f), Color.Hex(0x2B2D33, 0.5f),
    ];

    public static void Paint(Facade facade, Cell cell, int row)
    {
        switch (facade)
        {
            case Facade.Lobby:
                Lobby(cell, row);
                break;
            case Facade.Shops:
                Shop(cell);
                break;
            default:
                OldShop(cell);
                break;
        }
    }

    private static void Lobby(Cell cell, int row)
    {
        cell.Masonry(6, 2, Cell.WallTone, 0.05f, 0.85f).Rectangle(0f, 0f, 0.12f, 1f, Cell.Tone(0.95f)).Rectangle(0.12f, 0f, 0.02f, 1f, Cell.Tone(0.5f));
        cell.Rectangle(0f, 0f, 1f, 0.1f, Cell.Tone(1f)).Rectangle(0f, 0.1f, 1f, 0.02f, Cell.Tone(0.5f));
        // Kept in a variable because the number of panels, their width, their height and the band
        // above the door must agree.
        var isDoor = cell.Random.NextSingle() < 0.3f;
        cell.Rectangle(0.16f, 0.14f, 0.8f, 0.86f, new Color(0.16f, 0.18f, 0.22f, 0.6f));
        for (var i = 0; i < (isDoor ? 4 : 2); i++)
        {
            // The panels share 0.78: four of 0.195 for doors or two of 0.39 for windows. Each is
            // painted 0.015 narrower, so the dark rectangle beneath shows through as bars.
            var width = 0.78f / (isDoor ? 4 : 2);
            // Door panels reach down to 0.99, windows only to 0.92, which leaves a strip of the
            // dark frame below them.
            cell.Gradient(0.17f + i * width, 0.3f, width - 0.015f, isDoor ? 0.69f : 0.62f, new Color(0.52f, 0.46f, 0.36f, 0.3f), new Color(0.3f, 0.3f, 0.32f, 0.3f));
            cell.Gradient(0.17f + i * width, 0.15f, width - 0.015f, 0.13f, new Color(0.3f, 0.38f, 0.46f, 0f), new Color(0.4f, 0.46f, 0.5f, 0f));
        }

        // Only doors in row 1 get this band. It has to follow the loop, since it covers the upper
        // panes from 0.15 to 0.26.
        if (row == 1 && isDoor)
        {
            cell.Rectangle(0.17f, 0.15f, 0.78f, 0.11f, new Color(0.86f, 0.7f, 0.36f, 0.5f));
        }
    }

    private static void Shop(Cell cell)
    {
        var sign = SignColors[cell.Random.Next(SignColors.Length)];
        var isBright = sign.R + sign.G + sign.B > 1.6f;
        cell.Fill(Cell.Tone(0.7f)).Rectangle(0f, 0f, 0.07f, 1f, Cell.Tone(0.9f)).Rectangle(0.07f, 0f, 0.015f, 1f, Cell.Tone(0.4f));
        cell.Rectangle(0.1f, 0.04f, 0.88f, 0.2f, sign * 0.8f).Rectangle(0.11f, 0.05f, 0.86f, 0.17f, sign);
        Lettering(cell, 0.2f, 0.09f, 0.66f, 0.09f, isBright ? new Color(0.15f, 0.14f, 0.16f, 0.5f) : new Color(0.97f, 0.94f, 0.86f, 0.5f));
        cell.Rectangle(0.1f, 0.26f, 0.88f, 0.74f, sign * 0.45f);
        // Mirrors the front as a whole: the door takes 0.12 to 0.33 or 0.75 to 0.96, the window
        // the rest, and the handle stays on the side next to the window.
        var doorOnLeft = cell.Random.NextSingle() < 0.5f;
        Display(cell, doorOnLeft ? 0.36f : 0.12f, 0.29f, 0.6f, 0.58f);
        cell.Gradient(doorOnLeft ? 0.12f : 0.75f, 0.29f, 0.21f, 0.69f, new Color(0.5f, 0.44f, 0.34f, 0.3f), new Color(0.24f, 0.24f, 0.27f, 0.3f));
        cell.Rectangle(doorOnLeft ? 0.3f : 0.77f, 0.62f, 0.012f, 0.1f, new Color(0.9f, 0.8f, 0.5f, 0.5f));
    }

    /// <summary>Shelves and goods behind glass.</summary>
    private static void Display(Cell cell, float x, float y, float width, float height)
    {
        cell.Gradient(x, y, width, height, new Color(0.62f, 0.55f, 0.42f, 0.34f), new Color(0.36f, 0.34f, 0.32f, 0.34f));
        for (var shelf = 0; shelf < 3; shelf++)
        {
            var floor = y + height * (0.45f + shelf * 0.25f);
            // Goods are 0.035 wide and start more than 0.07 before the right edge, so they stay
            // inside the window. Steps of 0.05 to 0.08 keep them from touching.
            for (var at = x + 0.02f; at < x + width - 0.07f; at += 0.05f + cell.Random.NextSingle() * 0.03f)
            {
                var goods = SignColors[cell.Random.Next(SignColors.Length)].WithAlpha(0.36f);
                var tall = 0.05f + cell.Random.NextSingle() * 0.07f;
                cell.Rectangle(at, floor - tall, 0.035f, tall, goods * 0.85f);
            }

            cell.Rectangle(x, floor, width, 0.012f, new Color(0.25f, 0.22f, 0.2f, 0.4f));
        }
    }

    private static void OldShop(Cell cell)
    {
        var red = new Color(0.56f, 0.15f, 0.1f, 0.5f);
        var gold = new Color(0.95f, 0.76f, 0.34f, 0.5f);
        var board = cell.Random.NextSingle() < 0.6f ? red : new Color(0.12f, 0.3f, 0.27f, 0.5f);
        cell.Fill(Cell.Tone(0.62f)).Rectangle(0f, 0f, 0.09f, 1f, red).Rectangle(0.09f, 0f, 0.015f, 1f, red * 0.5f);
        cell.Rectangle(0.1f, 0.02f, 0.9f, 0.21f, gold).Rectangle(0.115f, 0.035f, 0.87f, 0.18f, board);
        // Each of the three signs is drawn independently, so one may occur twice on a board.
        for (var i = 0; i < 3; i++)
        {
            Glyphs.Paint(cell, cell.Random.Next(Glyphs.Count), 0.2f + i * 0.24f, 0.05f, 0.15f, gold);
        }

        if (cell.Random.NextSingle() < 0.3f)
        {
            cell.Rectangle(0.12f, 0.26f, 0.86f, 0.72f, new Color(0.44f, 0.46f, 0.46f, 0.4f));
            // Sixteen slats, from 0.28 to 0.955; the last ends at 0.967, just above the shutter's
            // lower edge at 0.98.
            for (var y = 0.28f; y < 0.97f; y += 0.045f)
            {
                cell.Rectangle(0.12f, y, 0.86f, 0.012f, new Color(0.28f, 0.3f, 0.31f, 0.4f));
            }

            // A closed shop shows no goods, and so takes none of the random draws that Display
            // would make.
            return;
        }

        Display(cell, 0.12f, 0.26f, 0.86f, 0.5f);
        cell.Rectangle(0.12f, 0.76f, 0.86f, 0.04f, new Color(0.6f, 0.42f, 0.25f, 0.5f)).Rectangle(0.12f, 0.8f, 0.86f, 0.2f, red * 0.7f);
    }

    /// <summary>Something that reads as a name from across the street.</summary>
    private static void Lettering(Cell cell, float x, float y, float width, float height, Color color)
    {
        // With the arguments from Shop this gives ten places, from 0.2 to 0.758. A letter is at
        // most 0.047 wide, which leaves 0.015 to the next.
        for (var at = x; at < x + width - 0.05f; at += 0.062f)
        {
            if (cell.Random.NextSingle() < 0.12f)
            {
                // The step still runs, so a skipped letter leaves a gap like that between words.
                continue;
            }

            cell.Rectangle(at, y, 0.014f, height, color);
            // The crossbar sits at 0, 0.42 or 0.84 of the height; with the optional right stem
            // this varies the shapes enough to look like different letters.
            cell.Rectangle(at, y + (cell.Random.Next(3) * 0.42f * height), 0.045f, 0.016f, color);
            if (cell.Random.NextSingle() < 0.6f)
            {
                cell.Rectangle(at + 0.033f, y, 0.014f, height, color);
            }
        }
    }
}
