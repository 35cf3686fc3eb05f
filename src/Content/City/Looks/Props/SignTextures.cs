/*
 * Paints two atlases, upright signs in columns and advertisements in rows, each onto a new texture
 * that is returned once filled. Upright works out each sign from its column index, while
 * Advertisements places its pictures by hand in pixels of the whole atlas. Later strokes cover
 * earlier ones, so a sign's ground has to come before its picture and lettering.
 */
using System.Numerics;
using Skyline.Content.City.Looks.Walls;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Ui.Typography;

namespace Skyline.Content.City.Looks.Props;

/// <summary>Generates sign atlases: upright signs side by side, advertisements stacked.</summary>
internal static class SignTextures
{
    public const int UprightCount = 8;

    /// <summary>
    /// Raising this only makes the atlas taller, because the picture and word of each row are
    /// written out by hand in Advertisements.
    /// </summary>
    public const int AdvertisementCount = 4;

    public static Texture Upright()
    {
        const int size = 128;
        const float glyph = 96f;
        var painter = new TexturePainter(new Texture("Upright signs", UprightCount * size, 4 * size));
        Color[] boards = [Color.Hex(0xB3241A), Color.Hex(0xF0C04A), Color.Hex(0x1F6F66), Color.Hex(0xF3EBDD)];
        Color[] letters = [Color.Hex(0xFFD86B), Color.Hex(0xA01F18), Color.Hex(0xF6E9C8), Color.Hex(0xB3241A)];
        for (var i = 0; i < UprightCount; i++)
        {
            var (board, letter) = (boards[i % 4], letters[i % 4]);
            // The cell is filled with the letter colour first and the board laid 7 pixels inside
            // it, which leaves a frame.
            painter.Rectangle(i * size, 0f, size, 4f * size, letter).Rectangle(i * size + 7f, 7f, size - 14f, 4f * size - 14f, board);
            var word = i < Glyphs.Shops.Count ? Glyphs.Shops[i] : Glyphs.Chinatown;
            var center = new Vector2(i + 0.5f, 2f) * size;
            foreach (var (from, to) in Glyphs.Segments(word, new Vector2(0f, 1.25f)))
            {
                painter.Line(center + from * glyph, center + to * glyph, Glyphs.StrokeWidth * glyph, letter);
            }

            // Beads fill the board above and below a short word.
            for (var y = word.Length * glyph * 0.625f + 26f; y < 2f * size - 24f; y += 46f)
            {
                // The start is half the word's height (0.625 is half the 1.25 step between glyphs)
                // plus 26 pixels. Two characters give beads 146 and 192 pixels from the middle,
                // three give one pair at 206, and four would start at 266, past the limit of 232,
                // so they get none.
                painter.Ellipse(center.X, center.Y - y, 9f, 9f, letter).Ellipse(center.X, center.Y + y, 9f, 9f, letter);
            }
        }

        return painter.Texture;
    }

    public static Texture Advertisements()
    {
        const int width = 1024;
        const int height = 320;
        var painter = new TexturePainter(new Texture("Advertisements", width, AdvertisementCount * height));
        Backdrop(0, Color.Hex(0xF2B23C), Color.Hex(0xE2603A));
        painter.Ellipse(820f, 150f, 92f, 92f, Color.Hex(0xFFF1C4)).Ellipse(820f, 150f, 66f, 66f, Color.Hex(0xF2B23C));
        Word("FIZZLE", 0, Color.Hex(0xFFF6E0));
        Backdrop(1, Color.Hex(0x2C7C86), Color.Hex(0x174A66));
        // Heights count from the top of the atlas, not of the row: row 1 spans 320 to 640, so 480
        // is its middle.
        painter.Ellipse(830f, 480f, 110f, 60f, Color.Hex(0xF27B45)).Ellipse(800f, 468f, 12f, 12f, Color.Black);
        painter.Line(new Vector2(930f, 480f), new Vector2(990f, 430f), 34f, Color.Hex(0xF27B45))
            .Line(new Vector2(930f, 480f), new Vector2(990f, 530f), 34f, Color.Hex(0xF27B45));
        Word("KOIMARU", 1, Color.Hex(0xF6EBD0));
        Backdrop(2, Color.Hex(0xE9E0CF), Color.Hex(0xCDBFA8));
        painter.Rectangle(760f, 690f, 210f, 54f, Color.Hex(0xD2402F)).Ellipse(800f, 850f, 50f, 50f, Color.Hex(0x2B2D33))
            .Ellipse(930f, 850f, 50f, 50f, Color.Hex(0x2B2D33));
        painter.Line(new Vector2(800f, 850f), new Vector2(880f, 740f), 12f, Color.Hex(0xD2402F))
            .Line(new Vector2(930f, 850f), new Vector2(880f, 740f), 12f, Color.Hex(0xD2402F));
        Word("TRAMLO", 2, Color.Hex(0x2B2D33));
        Backdrop(3, Color.Hex(0x5B3B7A), Color.Hex(0xC4487A));
        for (var i = 0; i < 5; i++)
        {
            painter.Line(new Vector2(740f + i * 56f, 1230f), new Vector2(740f + i * 56f, 1190f - i % 3 * 60f), 26f, Color.Hex(0xFFD25E));
        }

        Word("RADIO NOOK", 3, Color.Hex(0xFFF3E0));
        return painter.Texture;

        void Backdrop(int row, Color top, Color bottom) => painter.Gradient(0f, row * height, width, height, top, bottom);

        // Longer words get smaller letters: ten characters give 94, six give about 157, and the
        // cap of 170 holds up to five.
        void Word(string text, int row, Color color) =>
            painter.Text(text, Fonts.Bold, MathF.Min(170f, 940f / text.Length), new Vector2(370f, (row + 0.5f) * height), color);
    }
}
