using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Ui.Typography;

namespace Skyline.Content.City.Looks.Walls;

/// <summary>
/// One bay of one storey in a wall texture. Coordinates run from 0 to 1 from the upper left. Alpha encodes the surface: 1 is wall (tinted
/// per building), 0.5 paint, 0 glass.
/// </summary>
internal readonly struct FacadeCell(TexturePainter painter, int column, int row, int pixels, Random random)
{
    /// <summary>Base brightness of walls; leaves headroom for highlights.</summary>
    public const float WallTone = 0.84f;

    private static readonly Color WindowGlass = new(0.25f, 0.39f, 0.55f);

    /// <summary>Where reflections cross the texture's top edge, in bays; the last repeats the first so that it tiles.</summary>
    private static readonly (float From, float To)[] Glints = [(0.6f, 1.25f), (1.37f, 1.5f), (2.9f, 3.05f), (4.6f, 5.25f)];

    public Random Random { get; } = random;

    public static Color Tone(float value, float alpha = 1f) => new(value, value, value, alpha);

    public FacadeCell Fill(Color color) => Rectangle(0f, 0f, 1f, 1f, color);

    public FacadeCell Rectangle(float x, float y, float width, float height, Color color) => Gradient(x, y, width, height, color, color);

    public FacadeCell Gradient(float x, float y, float width, float height, Color top, Color bottom)
    {
        var (left, upper, right, lower) = (ToPixels(x), ToPixels(y), ToPixels(x + width), ToPixels(y + height));
        painter.Gradient(column * pixels + left, row * pixels + upper, right - left, lower - upper, top, bottom);
        return this;
    }

    /// <summary>A disc, filled by scanline so that the colour's alpha is preserved.</summary>
    public FacadeCell Disc(float x, float y, float radius, Color color)
    {
        var line = 1f / pixels;
        for (var down = -radius; down < radius; down += line)
        {
            var half = MathF.Sqrt(radius * radius - down * down);
            Rectangle(x - half, y + down, half * 2f, line, color);
        }

        return this;
    }

    /// <summary>Rows of stones or bricks with a joint between them, each of a slightly different tone.</summary>
    public FacadeCell Masonry(int rows, int stones, float tone, float variety, float joint)
    {
        Fill(Tone(tone * joint));
        var (height, width) = (1f / rows, 1f / stones);
        var gap = 1f / pixels;
        for (var i = 0; i < rows; i++)
        {
            var shift = i % 2 * 0.5f * width;
            for (var k = i % 2 == 0 ? 0 : -1; k < stones; k++)
            {
                // The stone that leaves on the right comes in again on the left.
                var shade = HashNoise.At(i + row * rows, (k + stones) % stones + column * stones);
                var (left, right) = (MathF.Max(0f, k * width + shift), MathF.Min(1f, (k + 1) * width + shift));
                Rectangle(left, i * height, right - left - gap, height - gap, Tone(tone * (1f - variety * shade)));
            }
        }

        return this;
    }

    /// <summary>Half a pier at each side of the bay, and the shadow that it throws.</summary>
    public FacadeCell Piers(float width) => Rectangle(width * 0.5f, 0f, 0.025f, 1f, Tone(0.58f))
        .Rectangle(0f, 0f, width * 0.5f, 1f, Tone(0.97f)).Rectangle(1f - width * 0.5f, 0f, width * 0.5f, 1f, Tone(0.97f));

    /// <summary>A square that stands on its corner.</summary>
    public FacadeCell Diamond(float x, float y, float radius, Color color)
    {
        var line = 1f / pixels;
        for (var down = -radius; down < radius; down += line)
        {
            var half = radius - MathF.Abs(down);
            Rectangle(x - half, y + down, half * 2f, line, color);
        }

        return this;
    }

    /// <summary>A board with a word in its middle, as large as fits.</summary>
    public FacadeCell Board(string word, float x, float y, float width, float height, Color board, Color letters)
    {
        Rectangle(x, y, width, height, board);
        var size = MathF.Min(height * 0.85f, width * 1.25f / word.Length) * pixels;
        painter.Text(word, Fonts.Bold, size, new Vector2(column + x + width * 0.5f, row + y + height * 0.5f) * pixels, letters);
        // Text is drawn with alpha 1, which would mark it as wall.
        return MapPixels(x, y, width, height, color => color.WithAlpha(board.A));
    }

    /// <summary>A word of <see cref="Glyphs"/> around a centre, on a board that is already painted.</summary>
    public FacadeCell Characters(string word, float x, float y, float size, Color color)
    {
        const float advance = 1.4f;
        var center = new Vector2(column + x, row + y) * pixels;
        foreach (var (from, to) in Glyphs.Segments(word, new Vector2(advance, 0f)))
        {
            painter.Line(center + from * size * pixels, center + to * size * pixels, Glyphs.StrokeWidth * size * pixels,
                color.WithAlpha(1f));
        }

        var (width, height) = (word.Length * advance * size, size * 1.2f);
        return MapPixels(x - width * 0.5f, y - height * 0.5f, width, height, painted => painted.WithAlpha(color.A));
    }

    /// <summary>A window set into the wall: the shadow of its reveal, a frame, panes with whatever is behind them.</summary>
    public FacadeCell Window(float x, float y, float width, float height, int across, int down, Color frame, bool hasSill = true)
    {
        const float bar = 0.016f;
        Rectangle(x - 0.02f, y - 0.025f, width + 0.04f, height + 0.04f, Tone(0.56f));
        Rectangle(x, y, width, height, frame).Pane(x + bar, y + bar, width - bar * 2f, height - bar * 2f);
        for (var i = 1; i < across; i++)
        {
            Rectangle(x + i * (width - bar) / across, y, bar, height, frame);
        }

        for (var i = 1; i < down; i++)
        {
            Rectangle(x, y + i * (height - bar) / down, width, bar, frame);
        }

        Recess(x, y, width, height);
        if (hasSill)
        {
            Rectangle(x - 0.045f, y + height + 0.015f, width + 0.09f, 0.035f, Tone(1f));
            Gradient(x - 0.035f, y + height + 0.05f, width + 0.07f, 0.04f, Tone(0.5f), Tone(0.74f));
        }

        return this;
    }

    /// <summary>Makes an area look recessed by shading its top and one side.</summary>
    public FacadeCell Recess(float x, float y, float width, float height)
    {
        const float top = 0.07f;
        return MapPixels(x, y, width, top, Darken).MapPixels(x, y + top, 0.03f, height - top, Darken);

        static Color Darken(Color color) => new(color.R * 0.5f, color.G * 0.54f, color.B * 0.64f, color.A);
    }

    /// <summary>The glass of a room: mostly bare, now and then with curtains or a blind. They stay faint, or far walls flicker.</summary>
    public FacadeCell Pane(float x, float y, float width, float height)
    {
        Glass(x, y, width, height, WindowGlass * (0.85f + Random.NextSingle() * 0.3f));
        var cloth = new Color(0.66f, 0.68f, 0.68f, 0.2f);
        return Random.NextSingle() switch
        {
            < 0.16f => Gradient(x, y, width * 0.2f, height, cloth, cloth * 0.8f)
                .Gradient(x + width * 0.8f, y, width * 0.2f, height, cloth, cloth * 0.8f),
            < 0.34f => Gradient(x, y, width, height * (0.25f + Random.NextSingle() * 0.3f), cloth * 0.85f, cloth),
            _ => this,
        };
    }

    /// <summary>Glass with slanting glints that run on from bay to bay.</summary>
    public FacadeCell Glass(float x, float y, float width, float height, Color color)
    {
        var (deep, bright) = ((color * 0.8f).WithAlpha(0f), Color.Lerp(color * 1.25f, Color.White, 0.08f).WithAlpha(0f));
        Gradient(x, y, width, height, deep, bright);
        var line = 1f / pixels;
        for (var down = y; down < y + height - line * 0.5f; down += line)
        {
            var behind = Color.Lerp(deep, bright, (down - y) / height);
            var glint = new Color(behind.R + 0.09f, behind.G + 0.11f, behind.B + 0.11f, 0f);
            var slant = (column + row) % WallTextures.CellsAcross + down;
            foreach (var (from, to) in Glints)
            {
                var left = MathF.Max(x, from - slant);
                Rectangle(left, down, MathF.Min(x + width, to - slant) - left, line, glint);
            }
        }

        return this;
    }

    private FacadeCell MapPixels(float x, float y, float width, float height, Func<Color, Color> change)
    {
        var texture = painter.Texture;
        var (left, right) = (column * pixels + ToPixels(x), column * pixels + ToPixels(x + width));
        var (upper, lower) = (row * pixels + ToPixels(y), row * pixels + ToPixels(y + height));
        for (var down = upper; down < lower; down++)
        {
            for (var across = left; across < right; across++)
            {
                texture[across, down] = change(texture[across, down]);
            }
        }

        return this;
    }

    private int ToPixels(float share) => (int)MathF.Round(Math.Clamp(share, 0f, 1f) * pixels);
}
