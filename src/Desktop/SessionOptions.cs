using System.CommandLine;
using System.CommandLine.Parsing;
using Skyline.Content.Ui.Startup;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;

/// <summary>The options of every program that opens a window: its size, scripted input, screenshots and measurements.</summary>
internal sealed class SessionOptions
{
    private const int DefaultScreenshotFrame = 60;

    public SessionOptions(Command command)
    {
        foreach (var option in new Option[] { Data, Size, Fullscreen, Frames, Screenshots, Script, Tour, Fly, Measure, Passes })
        {
            command.Options.Add(option);
        }

        command.Validators.Add(RejectOptionsWithoutEffect);
    }

    public Option<string?> Data { get; } = new("--data")
    {
        HelpName = "folder", CustomParser = OptionParsers.Name, Description = "Keeps saved games and settings in this folder",
    };

    public Option<InputScript?> Script { get; } = new("--script")
    {
        HelpName = "file", CustomParser = OptionParsers.Script,
        Description = "Plays keys, mouse and gamepad from lines such as \"30 press W\", \"90 tap Mouse.Left\", \"130 tap Pad.South\" or "
            + "\"140 left-stick 0 1\"",
    };

    public Option<(Viewpoint View, string? File)[]> Tour { get; } = new("--look")
    {
        HelpName = "x,y,z,heading,pitch[:file]", CustomParser = OptionParsers.Tour,
        Description = "Puts the camera there and writes a PNG; a positive pitch looks up; may be repeated",
    };

    public Option<int> Fly { get; } = Number("--fly", "speed", "Flies from look to look at so many metres a second");

    public Option<int> Measure { get; } = Number("--measure", "frame", "Prints what the frames from this one on cost, at full resolution");

    private Option<int> Frames { get; } = Number("--frames", "count", "Exits after so many frames of 1/60 s each, without sound");

    private Option<(int Width, int Height)> Size { get; } = new("--size")
    {
        HelpName = "1280x720", Arity = ArgumentArity.ExactlyOne, CustomParser = OptionParsers.Size, Description = "The window's size",
    };

    private Option<(int Frame, string File)[]> Screenshots { get; } = new("--picture")
    {
        HelpName = "[frame:]file", CustomParser = OptionParsers.Screenshots,
        Description = "Writes a PNG of that frame, or of the last one; may be repeated",
    };

    private Option<bool> Fullscreen { get; } = new("--fullscreen") { Description = "Fills the display; F11 switches to a window and back" };

    private Option<bool> Passes { get; } = new("--passes") { Description = "Prints how long each render pass takes" };

    public WindowSettings ReadWindow(ParseResult parsed)
    {
        var frames = parsed.GetValue(Frames);
        var screenshots = parsed.GetValue(Screenshots) ?? [];
        var last = frames == 0 ? DefaultScreenshotFrame : frames;
        var window = new WindowSettings
        {
            Icon = SplashArt.Icon(),
            FitsDisplay = frames == 0,
            IsFullScreen = parsed.GetValue(Fullscreen),
            Frames = frames,
            FrameTime = frames > 0 ? 1f / 60f : null,
            IsSilent = frames > 0,
            HasFixedResolution = screenshots.Length > 0 || parsed.GetValue(Tour) is [_, ..] || parsed.GetValue(Measure) > 0,
            Screenshots = [.. screenshots.Select(shot => shot.Frame == 0 ? (last, shot.File) : shot)],
            MeasuresPasses = parsed.GetValue(Passes),
        };
        return parsed.GetValue(Size) is ( > 0, > 0) size
            ? window with { Width = size.Width, Height = size.Height, FitsDisplay = false }
            : window;
    }

    private static Option<int> Number(string name, string helpName, string description) =>
        new(name) { HelpName = helpName, Description = description, CustomParser = OptionParsers.Positive };

    private void RejectOptionsWithoutEffect(CommandResult result)
    {
        if (result.GetResult(Fly) is not null && result.GetResult(Tour) is not { Tokens.Count: > 1 })
        {
            result.AddError("--fly needs at least two --look.");
        }

        var last = FrameOf(result.GetResult(Frames)?.Tokens.FirstOrDefault());
        var late = result.GetResult(Screenshots)?.Tokens.FirstOrDefault(token => FrameOf(token) > last);
        if (late is not null)
        {
            result.AddError($"--picture {late.Value} comes after the last of --frames {last}.");
        }

        static int? FrameOf(Token? token) => int.TryParse(token?.Value.Split(':')[0], out var frame) ? frame : null;
    }
}
