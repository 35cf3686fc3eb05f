using System.Globalization;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;

/// <summary>What the command line asks for.</summary>
internal sealed record Options(WindowSettings Window, string? DataFolder)
{
    /// <summary>The scene to begin with, if it is not the game's own first one.</summary>
    public string? Scene { get; private init; }

    public bool IsEvening { get; private init; }

    public bool TimesStart { get; private init; }

    /// <summary>A text that plays instead of the player's hands.</summary>
    public InputScript? Script { get; private init; }

    /// <summary>The stops of a tour of the camera, each with the picture that is wanted there.</summary>
    public IReadOnlyList<(Viewpoint View, string? File)> Tour { get; private init; } = [];

    /// <summary>Metres a second between the stops of the tour; 0 leaps.</summary>
    public int TourSpeed { get; private init; }

    /// <summary>The first frame whose cost is measured; 0 measures none.</summary>
    public int MeasuredFrom { get; private init; }

    private const string Help = """
        Skyline Squad
          --data FOLDER         keeps saved games and settings in this folder
          --size 1280x720       the window's size
          --frames N            leaves after N frames, each 1/60 s of game time, without sound
          --picture [N:]FILE    writes a PNG of frame N, or of the last one; may be given several times
          --script FILE         plays keys, mouse and gamepad from a text, with lines such as "30 press W" or "90 tap Mouse.Left"
          --start-time          prints the steps of the start, its time and its memory, and leaves once the game can be played
          --fullscreen          fills the display; F11 changes to a window and back
          --scene NAME          shows this scene instead of the game: City, StreetCorner or Gallery
          --evening             lights the city's windows
          --look X,Y,Z,HEADING,PITCH[:FILE]  shows a scene from there and writes a PNG; may be given several times
          --fly SPEED           flies from look to look at so many metres a second
          --measure N           prints what the frames from the Nth on cost, always drawn in all pixels
          --passes              prints how long each pass of drawing takes
        """;

    public static Options Read(string[] arguments)
    {
        var window = new WindowSettings();
        string? folder = null;
        string? scene = null;
        InputScript? script = null;
        var speed = 0;
        var measuredFrom = 0;
        var isEvening = false;
        var timesStart = false;
        var tour = new List<(Viewpoint View, string? File)>();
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
                case "--script":
                    script = ReadScript(Next());
                    break;
                case "--start-time":
                    timesStart = true;
                    break;
                case "--fullscreen":
                    window = window with { IsFullScreen = true };
                    break;
                case "--scene":
                    scene = Next();
                    break;
                case "--evening":
                    isEvening = true;
                    break;
                case "--look" when Next().Split(':', 2) is var look && Viewpoint.Read(look[0]) is { } view:
                    tour.Add((view, look.Length == 2 ? look[1] : null));
                    break;
                case "--fly":
                    speed = Number(Next());
                    break;
                case "--measure":
                    measuredFrom = Number(Next());
                    break;
                case "--passes":
                    window = window with { MeasuresPasses = true };
                    break;
                case "--help":
                    Console.WriteLine(Help);
                    Environment.Exit(0);
                    break;
                default:
                    Leave($"The option {arguments[i]} is unknown or incomplete.");
                    break;
            }

            string Next() => ++i < arguments.Length ? arguments[i] : Leave($"The option {arguments[i - 1]} needs a value.");
        }

        var last = window.Frames == 0 ? 60 : window.Frames;
        var isSharp = tour.Count + pictures.Count + measuredFrom > 0;
        window = window with { IsSharp = isSharp, Screenshots = [.. pictures.Select(p => p.Frame == 0 ? (last, p.File) : p)] };
        return new Options(window, folder)
        {
            Scene = scene,
            Script = script,
            IsEvening = isEvening,
            TimesStart = timesStart,
            Tour = tour,
            TourSpeed = speed,
            MeasuredFrom = measuredFrom,
        };
    }

    private static InputScript? ReadScript(string file)
    {
        try
        {
            return new InputScript(File.ReadAllText(file));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or FormatException)
        {
            Leave(error.Message);
            return null;
        }
    }

    private static int Number(string text) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out var number) && number > 0
            ? number
            : int.Parse(Leave($"'{text}' is no number above 0."));

    private static string Leave(string why)
    {
        Console.Error.WriteLine(why);
        Console.Error.WriteLine(Help);
        Environment.Exit(2);
        return "";
    }
}
