/*
 * Draws six wall pictures, each a grid of sixteen cells. A public method hands a seed and a cell
 * routine to Paint4x4, which creates a painter and calls the routine for each cell. The routine
 * works from back to front with Fill, Box, Window and other helpers, whose coordinates start at
 * the cell's top left corner; later paint covers earlier paint, so the order matters. The
 * painter's random generator starts from the fixed seed, so a picture is repeatable, but one draw
 * more or fewer changes all that follow.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Showroom.Street;

/// <summary>
/// Paints wall textures of four by four varied windows. Alpha encodes the surface: 1 is tinted wall, 0.5 untinted paint, 0 reflective
/// glass.
/// </summary>
internal sealed class FacadePainter
{
    private const int Cell = 256;
    /// <summary>
    /// Alpha for frames, boards and stone trim, which must keep their own colour when the wall is
    /// tinted.
    /// </summary>
    private const float Paint = 0.5f;

    private static readonly Color Ink = new(0.10f, 0.10f, 0.15f, Paint);
    private static readonly Color Stone = new(0.90f, 0.87f, 0.81f, Paint);
    private static readonly Color White = new(0.95f, 0.95f, 0.93f, Paint);

    private readonly TexturePainter _painter;
    private readonly Random _random;

    private FacadePainter(string name, int seed)
    {
        _painter = new TexturePainter(new Texture(name, Cell * 4, Cell * 4));
        _random = new Random(seed);
    }

    /// <summary>Brick with sash windows between stone lintels and sills.</summary>
    public static Texture Brick() => Paint4x4("Brick", 3, static (p, x, y) =>
    {
        p.Bricks(x, y);
        p.Box(x, y, 60, 34, 136, 16, Stone);
        p.Box(x, y, 56, 206, 144, 13, Stone);
        p.Fill(x, y, 56, 219, 144, 7, new Color(0.62f, 0.60f, 0.62f));
        p.Window(x, y, 68, 50, 120, 156, White, columns: 1, rows: 2);
    });

    /// <summary>Smooth stone with tall windows, a band under each storey and a balcony here and there.</summary>
    public static Texture Limestone() => Paint4x4("Limestone", 5, static (p, x, y) =>
    {
        p.Fill(x, y, 0, 0, Cell, Cell, Color.White);
        for (var row = 0; row < 4; row++)
        {
            p.Fill(x, y, 0, row * 64, Cell, 2, new Color(0.86f, 0.86f, 0.88f));
        }

        p.Fill(x, y, 0, 236, Cell, 20, new Color(0.93f, 0.92f, 0.92f));
        p.Fill(x, y, 0, 232, Cell, 4, new Color(0.70f, 0.69f, 0.72f));
        p.Box(x, y, 58, 22, 140, 200, new Color(0.97f, 0.96f, 0.94f, 1f));
        p.Window(x, y, 76, 42, 104, 176, new Color(0.30f, 0.33f, 0.38f, Paint), columns: 2, rows: 3);
        // Holds for x = 1 in rows 0 and 2 and for x = 3 in rows 1 and 3: four balconies among
        // sixteen windows, never side by side.
        if ((x + y * 2) % 4 == 1)
        {
            // Thirteen bars run from 56 to 56 + 12 * 12 + 3 = 203, inside the rail, which spans 50
            // to 206 and is drawn afterwards to cover their upper ends.
            for (var bar = 0; bar < 13; bar++)
            {
                p.Fill(x, y, 56 + bar * 12, 166, 3, 56, Ink);
            }

            p.Fill(x, y, 50, 162, 156, 6, Ink);
            p.Fill(x, y, 46, 222, 164, 10, Stone);
        }
    });

    /// <summary>Panes from floor to floor in a thin grid, with a dark band at each slab.</summary>
    public static Texture Curtain() => Paint4x4("Curtain", 7, static (p, x, y) =>
    {
        for (var pane = 0; pane < 2; pane++)
        {
            var shade = 0.72f + p.Chance() * 0.28f;
            p.Glass(x, y, pane * 128, 0, 128, 204, shade);
        }

        p.Fill(x, y, 0, 204, Cell, 52, new Color(0.48f, 0.52f, 0.58f));
        // Overlaps the slab's top edge, from 200 to 206, so it must follow the slab.
        p.Fill(x, y, 0, 200, Cell, 6, new Color(0.82f, 0.84f, 0.88f));
        p.Fill(x, y, 0, 0, 7, Cell, new Color(0.74f, 0.77f, 0.82f));
        p.Fill(x, y, 127, 0, 5, Cell, new Color(0.64f, 0.67f, 0.72f));
    });

    /// <summary>Ribbons of glass between smooth bands.</summary>
    public static Texture Ribbon() => Paint4x4("Ribbon", 9, static (p, x, y) =>
    {
        p.Fill(x, y, 0, 0, Cell, Cell, Color.White);
        p.Fill(x, y, 0, 66, Cell, 4, Ink);
        for (var pane = 0; pane < 3; pane++)
        {
            // Three panes of 86 make 258, two more than the cell; the neighbour to the right is
            // painted later and covers the excess with its own background.
            p.Glass(x, y, pane * 86, 70, 86, 112, 0.7f + p.Chance() * 0.3f);
            p.Fill(x, y, pane * 86, 70, 5, 112, Ink);
        }

        p.Fill(x, y, 0, 182, Cell, 12, new Color(0.72f, 0.71f, 0.74f));
        p.Fill(x, y, 0, 248, Cell, 3, new Color(0.82f, 0.82f, 0.84f));
    });

    /// <summary>Tall piers with sunken windows and a pattern between the storeys.</summary>
    public static Texture Deco() => Paint4x4("Deco", 13, static (p, x, y) =>
    {
        p.Fill(x, y, 0, 0, Cell, Cell, new Color(0.78f, 0.75f, 0.76f));
        // Half a pier at each side: 46 here and 46 in the neighbouring cell join into one of 92.
        p.Fill(x, y, 0, 0, 46, Cell, Color.White);
        p.Fill(x, y, 210, 0, 46, Cell, Color.White);
        p.Fill(x, y, 46, 0, 6, Cell, new Color(0.55f, 0.53f, 0.57f));
        p.Fill(x, y, 122, 0, 12, Cell, new Color(0.94f, 0.92f, 0.90f));
        p.Window(x, y, 58, 26, 62, 150, new Color(0.24f, 0.26f, 0.32f, Paint), columns: 1, rows: 3);
        p.Window(x, y, 136, 26, 62, 150, new Color(0.24f, 0.26f, 0.32f, Paint), columns: 1, rows: 3);
        for (var step = 0; step < 4; step++)
        {
            // Each step is 14 narrower and starts 7 further right, so it stays centred under its
            // window: 62 + 27 = 89 = 58 + 31. The widths shrink from 54 to 12.
            p.Fill(x, y, 62 + step * 7, 196 + step * 10, 54 - step * 14, 6, new Color(0.80f, 0.64f, 0.36f, Paint));
            p.Fill(x, y, 140 + step * 7, 196 + step * 10, 54 - step * 14, 6, new Color(0.80f, 0.64f, 0.36f, Paint));
        }
    });

    /// <summary>Ground floors: display windows, doors and coloured boards between pillars.</summary>
    public static Texture Shops() => Paint4x4("Shops", 17, static (p, x, y) =>
    {
        Color[] boards =
        [
            Color.Hex(0x1F6F6B, Paint), Color.Hex(0xB8402F, Paint), Color.Hex(0x27476E, Paint), Color.Hex(0xD79A2B, Paint),
            Color.Hex(0x5B3A66, Paint), Color.Hex(0x3C6B3A, Paint), Color.Hex(0x8A2F4A, Paint), Color.Hex(0x2E3440, Paint),
        ];
        // Steps of 3 across and 5 down, modulo 8, never give neighbouring shops the same colour;
        // the top row takes boards 0, 3, 6 and 1.
        var board = boards[(x * 3 + y * 5) % boards.Length];
        p.Fill(x, y, 0, 0, Cell, Cell, new Color(0.92f, 0.90f, 0.88f));
        p.Box(x, y, 18, 10, 220, 40, board);
        p.Fill(x, y, 18, 44, 220, 6, board * 0.7f);
        // Doors change sides like the squares of a chessboard. A door at the left spans 24 to 84
        // and its window 92 to 234; otherwise the window spans 22 to 164 and the door 172 to 232.
        var isDoorLeft = (x + y) % 2 == 0;
        p.Display(x, y, isDoorLeft ? 92 : 22, 58, 142, 158);
        p.Box(x, y, isDoorLeft ? 92 : 22, 216, 142, 34, board * 0.8f);
        p.Door(x, y, isDoorLeft ? 24 : 172, 58, 60, 192, board);
    });

    private static Texture Paint4x4(string name, int seed, Action<FacadePainter, int, int> cell)
    {
        var painter = new FacadePainter(name, seed);
        for (var y = 0; y < 4; y++)
        {
            for (var x = 0; x < 4; x++)
            {
                cell(painter, x, y);
            }
        }

        return painter._painter.Texture;
    }

    private float Chance() => _random.NextSingle();

    private void Fill(int x, int y, float left, float top, float width, float height, Color color) =>
        _painter.Rectangle(x * Cell + left, y * Cell + top, width, height, color);

    /// <summary>A rectangle with a dark line around it.</summary>
    private void Box(int x, int y, float left, float top, float width, float height, Color color)
    {
        // The line is a larger rectangle beneath, so it reaches 3 pixels beyond the given bounds
        // on each side.
        Fill(x, y, left - 3, top - 3, width + 6, height + 6, Ink);
        Fill(x, y, left, top, width, height, color);
    }

    private void Bricks(int x, int y)
    {
        Fill(x, y, 0, 0, Cell, Cell, new Color(0.80f, 0.78f, 0.78f));
        for (var row = 0; row < 16; row++)
        {
            for (var brick = 0; brick < 9; brick++)
            {
                // Odd rows shift left by half a brick, so they need a ninth one: its part from 240
                // to 256 meets the piece from 0 to 14 in the next cell. In even rows the ninth
                // starts at 256 and is skipped.
                var left = brick * 32 - row % 2 * 16;
                var from = Math.Max(left, 0);
                var to = Math.Min(left + 30, Cell);
                // Drawn even for a skipped brick, so that the random sequence does not depend on
                // the clipping.
                var shade = 0.90f + Chance() * 0.10f;
                if (to > from)
                {
                    Fill(x, y, from, row * 16, to - from, 14, new Color(shade, shade * 0.985f, shade * 0.97f));
                }
            }
        }
    }

    /// <summary>Glass with a slanted gleam; the shade tells panes apart.</summary>
    private void Glass(int x, int y, float left, float top, float width, float height, float shade)
    {
        _painter.Gradient(
            x * Cell + left, y * Cell + top, width, height,
            new Color(0.40f * shade, 0.55f * shade, 0.70f * shade, 0f), new Color(0.20f * shade, 0.29f * shade, 0.41f * shade, 0f));
    }

    private void Window(int x, int y, float left, float top, float width, float height, Color frame, int columns, int rows)
    {
        const int thickness = 6;
        // The frame is painted as a full box and the glass over it, inset by 6: a window of 120 by
        // 156 keeps 108 by 144 of glass.
        Box(x, y, left, top, width, height, frame);
        left += thickness;
        top += thickness;
        width -= thickness * 2;
        height -= thickness * 2;
        Glass(x, y, left, top, width, height, 0.75f + Chance() * 0.25f);
        Inside(x, y, left, top, width, height);
        Fill(x, y, left, top, width, 4, new Color(0.08f, 0.10f, 0.16f, 0.2f));
        // Starts at 1, so a single column gets no bar; the bars come last to lie over blinds and
        // curtains.
        for (var i = 1; i < columns; i++)
        {
            Fill(x, y, left + width * i / columns - 2, top, 5, height, frame);
        }

        for (var i = 1; i < rows; i++)
        {
            Fill(x, y, left, top + height * i / rows - 2, width, 5, frame);
        }
    }

    /// <summary>A blind, curtains, a lamp that is on, or nothing.</summary>
    private void Inside(int x, int y, float left, float top, float width, float height)
    {
        // Of seven equally likely numbers, two give a blind, two give curtains and one a lamp; 5
        // and 6 match no case and leave the glass bare.
        switch (_random.Next(7))
        {
            case 0 or 1:
                var blind = height * (0.25f + Chance() * 0.4f);
                Fill(x, y, left, top, width, blind, new Color(0.80f, 0.76f, 0.66f, 0.35f));
                Fill(x, y, left, top + blind - 4, width, 4, new Color(0.52f, 0.48f, 0.42f, 0.35f));
                break;
            case 2 or 3:
                var curtain = Color.Lerp(new Color(0.72f, 0.42f, 0.36f), new Color(0.84f, 0.80f, 0.70f), Chance()).WithAlpha(0.35f);
                Fill(x, y, left, top, width * 0.24f, height, curtain);
                Fill(x, y, left + width * 0.76f, top, width * 0.24f, height, curtain * 0.92f);
                break;
            case 4:
                _painter.Gradient(
                    x * Cell + left, y * Cell + top, width, height, new Color(1f, 0.84f, 0.52f, 0.32f), new Color(0.86f, 0.60f, 0.34f, 0.32f));
                break;
        }
    }

    private void Display(int x, int y, float left, float top, float width, float height)
    {
        Box(x, y, left, top, width, height, new Color(0.16f, 0.17f, 0.22f, Paint));
        _painter.Gradient(
            x * Cell + left + 5, y * Cell + top + 5, width - 10, height - 10,
            new Color(0.98f, 0.82f, 0.54f, 0.36f), new Color(0.62f, 0.44f, 0.34f, 0.30f));
        for (var shelf = 0; shelf < 2; shelf++)
        {
            var floor = top + height * (0.52f + shelf * 0.42f);
            Fill(x, y, left + 5, floor, width - 10, 4, new Color(0.30f, 0.20f, 0.18f, 0.4f));
            // Goods are less than 15 wide, so stopping 26 before the right edge keeps them off the
            // frame.
            for (var at = left + 10; at < left + width - 26; at += 14 + Chance() * 10)
            {
                var size = 10 + Chance() * 24;
                var goods = Color.Lerp(Color.Hex(0xC5473B), Color.Hex(0x2F7F86), Chance());
                Fill(x, y, at, floor - size, 9 + Chance() * 6, size, Color.Lerp(goods, Color.Hex(0xF2D9A0), Chance() * 0.7f).WithAlpha(0.4f));
            }
        }

        // Comes last so that the middle bar passes in front of the goods.
        Fill(x, y, left + width * 0.5f - 2, top, 5, height, new Color(0.16f, 0.17f, 0.22f, Paint));
    }

    private void Door(int x, int y, float left, float top, float width, float height, Color color)
    {
        Box(x, y, left, top, width, height, color * 0.85f);
        Glass(x, y, left + 9, top + 12, width - 18, height * 0.56f, 0.8f);
        // On a door 192 high the glass ends at 12 + 107.5 = 119.5 and this panel starts at 134.4,
        // so the two never meet.
        Fill(x, y, left + 9, top + height * 0.7f, width - 18, height * 0.2f, color * 0.6f);
        Fill(x, y, left + width - 15, top + height * 0.5f, 5, 22, new Color(0.92f, 0.78f, 0.40f, Paint));
    }
}
