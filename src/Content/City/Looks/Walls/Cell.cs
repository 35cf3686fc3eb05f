using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Content.City.Looks.Walls;

/// <summary>
/// One bay of one storey in a picture of a wall. Places run from 0 to 1 from its upper left corner. A colour's opacity tells
/// wall (1, takes the house's own tint) from paint (a half) and glass (0).
/// </summary>
internal readonly struct Cell(Painter painter, int column, int row, int pixels, Random random)
{
    /// <summary>The wall's own tone: lighter parts still have room above it.</summary>
    public const float WallTone = 0.84f;

    public Random Random { get; } = random;

    public static Color Tone(float value, float alpha = 1f) => new(value, value, value, alpha);

    public Cell Fill(Color color) => Rectangle(0f, 0f, 1f, 1f, color);

    public Cell Rectangle(float x, float y, float width, float height, Color color) => Gradient(x, y, width, height, color, color);

    public Cell Gradient(float x, float y, float width, float height, Color top, Color bottom)
    {
        var (left, upper) = (MathF.Round(Math.Clamp(x, 0f, 1f) * pixels), MathF.Round(Math.Clamp(y, 0f, 1f) * pixels));
        var (right, lower) = (MathF.Round(Math.Clamp(x + width, 0f, 1f) * pixels), MathF.Round(Math.Clamp(y + height, 0f, 1f) * pixels));
        painter.Gradient(column * pixels + left, row * pixels + upper, right - left, lower - upper, top, bottom);
        return this;
    }

    /// <summary>A round spot, drawn line by line so that it keeps its colour's own opacity.</summary>
    public Cell Disc(float x, float y, float radius, Color color)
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
    public Cell Masonry(int rows, int stones, float tone, float variety, float joint)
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
                var shade = Noise.At(i + row * rows, (k + stones) % stones + column * stones);
                var (left, right) = (MathF.Max(0f, k * width + shift), MathF.Min(1f, (k + 1) * width + shift));
                Rectangle(left, i * height, right - left - gap, height - gap, Tone(tone * (1f - variety * shade)));
            }
        }

        return this;
    }

    /// <summary>A window set into the wall: the shadow of its reveal, a frame, panes with whatever is behind them.</summary>
    public Cell Window(float x, float y, float width, float height, int across, int down, Color frame, bool hasSill = true)
    {
        const float bar = 0.018f;
        Rectangle(x - 0.02f, y - 0.025f, width + 0.04f, height + 0.04f, Tone(0.5f));
        Rectangle(x, y, width, height, frame);
        var (paneWidth, paneHeight) = ((width - bar * (across + 1)) / across, (height - bar * (down + 1)) / down);
        var inside = Random.NextSingle();
        for (var i = 0; i < across; i++)
        {
            for (var k = 0; k < down; k++)
            {
                Pane(x + bar + i * (paneWidth + bar), y + bar + k * (paneHeight + bar), paneWidth, paneHeight, (float)k / down, inside);
            }
        }

        Rectangle(x, y, width, 0.03f, Tone(0.16f, 0.3f));
        if (hasSill)
        {
            Rectangle(x - 0.045f, y + height + 0.015f, width + 0.09f, 0.035f, Tone(0.98f));
            Rectangle(x - 0.045f, y + height + 0.05f, width + 0.09f, 0.02f, Tone(0.58f));
        }

        return this;
    }

    /// <summary>A pane of glass; what lies behind it depends on the dice of the whole window.</summary>
    public Cell Pane(float x, float y, float width, float height, float depth, float inside)
    {
        var (dark, light) = (new Color(0.13f, 0.18f, 0.26f, 0f), new Color(0.3f, 0.4f, 0.5f, 0f));
        Gradient(x, y, width, height, Color.Lerp(dark, light, depth * 0.6f), Color.Lerp(dark, light, 0.4f + depth * 0.6f));
        switch (inside)
        {
            case < 0.2f:
                Gradient(x, y, width * 0.28f, height, new Color(0.72f, 0.66f, 0.58f, 0.3f), new Color(0.6f, 0.54f, 0.48f, 0.3f));
                Gradient(x + width * 0.76f, y, width * 0.24f, height, new Color(0.72f, 0.66f, 0.58f, 0.3f),
                    new Color(0.6f, 0.54f, 0.48f, 0.3f));
                break;
            case < 0.36f when depth < 0.5f:
                for (var line = 0f; line < height; line += 0.025f)
                {
                    Rectangle(x, y + line, width, 0.014f, new Color(0.76f, 0.75f, 0.7f, 0.3f));
                }

                break;
            case < 0.46f:
                Gradient(x, y, width, height, new Color(0.62f, 0.55f, 0.42f, 0.3f), new Color(0.45f, 0.38f, 0.3f, 0.3f));
                break;
        }

        return this;
    }
}
