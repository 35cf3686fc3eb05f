using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Content.City.Looks.Props;

/// <summary>Letters of three by five blocks for signs that are read from afar.</summary>
internal static class BlockLetters
{
    // Five rows from the top, three blocks each.
    private static readonly Dictionary<char, string> Letters = new()
    {
        ['A'] = "111101111101101", ['D'] = "110101101101110", ['E'] = "111100110100111", ['F'] = "111100110100100", ['I'] = "111010010010111",
        ['K'] = "101101110101101", ['L'] = "100100100100111", ['M'] = "101111111101101", ['N'] = "111101101101101", ['O'] = "111101101101111",
        ['R'] = "110101110101101", ['T'] = "111010010010010", ['U'] = "101101101101111", ['Z'] = "111001010100111",
    };

    public static void Paint(Painter painter, string text, float x, float y, float height, Color color)
    {
        var block = height / 5f;
        foreach (var letter in text)
        {
            if (Letters.TryGetValue(letter, out var blocks))
            {
                for (var i = 0; i < blocks.Length; i++)
                {
                    if (blocks[i] == '1')
                    {
                        painter.Rectangle(x + i % 3 * block, y + i / 3 * block, block + 1f, block + 1f, color);
                    }
                }
            }

            x += block * (letter == ' ' ? 2f : 4f);
        }
    }
}
