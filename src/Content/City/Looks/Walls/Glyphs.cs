using System.Numerics;

namespace Skyline.Content.City.Looks.Walls;

/// <summary>The words on Chinatown's signs, drawn as strokes because the game's font has no Chinese characters.</summary>
internal static class Glyphs
{
    public const string Chinatown = "唐人街";

    /// <summary>As a share of a character's size.</summary>
    public const float StrokeWidth = 0.085f;

    private const string Grass = "6,15 94,15|32,4 32,26|68,4 68,26|";

    /// <summary>Tea, books, pharmacy, noodles, fruit, rice and flowers, in the order of the shop fronts.</summary>
    public static IReadOnlyList<string> Shops { get; } = ["茶", "书店", "药房", "面馆", "水果", "米", "花店"];

    /// <summary>The line segments of a word laid out along a direction: centred on the origin, one unit a character, y down.</summary>
    public static IEnumerable<(Vector2 From, Vector2 To)> Segments(string word, Vector2 advance) =>
        from character in word.Index()
        let center = advance * (character.Index - (word.Length - 1) * 0.5f)
        from stroke in StrokesOf(character.Item).Split('|')
        let points = stroke.Split(' ').Select(point => Parse(point) + center).ToArray()
        from segment in points.Zip(points[1..])
        select segment;

    private static Vector2 Parse(string point) => point.Split(',').Select(int.Parse).ToArray() is [var x, var y]
        ? new Vector2(x - 50, y - 50) / 100f
        : throw new FormatException($"'{point}' is no point of a stroke.");

    /// <summary>Polylines on a grid of 100 by 100 from the upper left.</summary>
    private static string StrokesOf(char character) => character switch
    {
        '唐' => "52,2 55,13|14,16 94,16|15,16 14,60 4,96|30,31 82,31 82,57|24,44 96,44|30,57 82,57|54,24 54,70|31,71 31,96|"
            + "31,71 82,71 82,96|31,92 82,92",
        '人' => "50,5 48,38 34,70 5,94|49,36 66,70 95,93",
        '街' => "26,4 5,26|27,29 4,54|17,42 17,97|37,20 63,20|50,5 50,39|34,39 66,39|37,63 63,63|50,51 50,84|32,88 67,81|"
            + "75,15 95,15|76,43 98,43|87,43 87,93 75,92",
        '茶' => Grass + "50,26 30,44 4,56|50,27 70,44 96,54|20,65 80,65|50,49 50,95 40,92|32,76 14,92|68,76 86,91",
        '面' => "5,9 95,9|50,9 44,30|14,31 14,96|14,31 86,31 86,96|38,31 38,90|62,31 62,90|38,51 62,51|38,70 62,70|14,90 86,90",
        '馆' => "19,4 14,22 4,40|16,20 33,20 27,34|18,44 18,90 34,77|66,3 69,14|44,31 44,18 96,18 96,31|55,37 55,97|"
            + "55,37 84,37 84,57|55,57 84,57|55,72 89,72 89,96|55,92 89,92",
        '药' => Grass + "27,33 11,53 30,52|39,44 13,73 42,69|7,92 44,85|62,32 50,55|58,43 91,43 89,80 83,94 70,92|59,62 69,74",
        '房' => "50,2 54,13|18,16 88,16 88,36|18,36 88,36|18,16 17,62 4,95|57,44 60,52|30,55 96,55|51,55 45,78 27,96|"
            + "49,71 85,71 81,94 66,93",
        '书' => "14,26 73,26 70,53|6,54 89,54 86,78 80,84 66,82|44,4 44,98|78,6 92,19",
        '店' => "52,2 55,14|14,18 95,18|15,18 14,60 4,96|54,30 54,62|54,44 88,44|32,63 32,96|32,63 84,63 84,96|32,91 84,91",
        '花' => Grass + "34,35 22,53 5,67|24,52 24,97|87,42 66,62 40,76|57,34 57,86 63,93 88,93 93,88 94,76",
        '米' => "20,12 32,31|80,11 67,31|6,44 94,44|50,3 50,98|47,46 30,70 4,88|53,46 71,70 96,86",
        '水' => "50,3 50,94 36,91|7,32 35,32 25,60 5,84|86,20 61,45|53,30 69,62 96,85",
        '果' => "20,7 20,46|20,7 80,7 80,46|20,26 80,26|20,44 80,44|5,61 95,61|50,7 50,98|46,63 28,80 5,92|54,63 72,80 95,91",
        _ => throw new ArgumentException($"There are no strokes for '{character}'."),
    };
}
