namespace Skyline.Content.City.Looks.Props;

/// <summary>Letters of three by five blocks for signs that are read from afar.</summary>
internal static class BlockLetters
{
    // Five rows from the top, three blocks each.
    private static readonly Dictionary<char, string> Letters = new()
    {
        ['A'] = "111101111101101", ['D'] = "110101101101110", ['E'] = "111100110100111", ['F'] = "111100110100100",
        ['I'] = "111010010010111",
        ['G'] = "111100101101111", ['K'] = "101101110101101", ['L'] = "100100100100111", ['M'] = "101111111101101",
        ['N'] = "111101101101101", ['O'] = "111101101101111",
        ['P'] = "111101111100100", ['R'] = "110101110101101", ['S'] = "111100111001111", ['T'] = "111010010010010",
        ['U'] = "101101101101111", ['Z'] = "111001010100111",
    };

    /// <summary>The blocks that make up a text, from its upper left corner; a letter takes four of them with its gap.</summary>
    public static IEnumerable<(int X, int Y)> BlocksOf(string text)
    {
        for (var at = 0; at < text.Length; at++)
        {
            if (!Letters.TryGetValue(text[at], out var blocks))
            {
                continue;
            }

            for (var i = 0; i < blocks.Length; i++)
            {
                if (blocks[i] == '1')
                {
                    yield return (at * 4 + i % 3, i / 3);
                }
            }
        }
    }
}
