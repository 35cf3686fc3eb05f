using System.Globalization;
using Skyline.Engine.Desktop;

/// <summary>What the command line asks for.</summary>
internal sealed record Options(WindowSettings Window, string? DataFolder)
{
    private const string Help = """
        Skyline Squad
          --data FOLDER         keeps saved games and settings in this folder
          --size 1280x720       the window's size
          --frames N            leaves after N frames, each 1/60 s of game time, without sound
          --picture [N:]FILE    writes a PNG of frame N, or of the last one; may be given several times
          --passes              prints how long each pass of drawing takes
        """;

    public static Options Read(string[] arguments)
    {
        var window = new WindowSettings();
        string? folder = null;
        var pictures = new List<(int Frame, string File)>();
        for (var i = 0; i < arguments.Length; i++)
        {
            switch (arguments[i])
            {
                case "--data":
                    folder = Next();
                    break;
                case "--size" when Next().Split('x') is [var width, var height]:
                    window = window with { Width = Number(width), Height = Number(height) };
                    break;
                case "--frames":
                    window = window with { Frames = Number(Next()), FrameTime = 1f / 60f, IsSilent = true };
                    break;
                case "--picture":
                    var parts = Next().Split(':', 2);
                    pictures.Add(parts.Length == 2 ? (Number(parts[0]), parts[1]) : (0, parts[0]));
                    break;
                case "--passes":
                    window = window with { MeasuresPasses = true };
                    break;
                default:
                    Leave($"The option {arguments[i]} is unknown or incomplete.");
                    break;
            }

            string Next() => ++i < arguments.Length ? arguments[i] : Leave($"The option {arguments[i - 1]} needs a value.");
        }

        var last = window.Frames == 0 ? 60 : window.Frames;
        return new Options(window with { Pictures = [.. pictures.Select(p => p.Frame == 0 ? (last, p.File) : p)] }, folder);
    }

    private static int Number(string text) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out var number) && number > 0 ? number : int.Parse(Leave($"'{text}' is no number above 0."));

    private static string Leave(string why)
    {
        Console.Error.WriteLine(why);
        Console.Error.WriteLine(Help);
        Environment.Exit(2);
        return "";
    }
}
