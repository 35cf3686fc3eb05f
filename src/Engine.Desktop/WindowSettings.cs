namespace Skyline.Engine.Desktop;

/// <summary>How the window opens and when it closes by itself.</summary>
public sealed record WindowSettings
{
    public string Title { get; init; } = "Skyline Squad";

    public int Width { get; init; } = 1280;

    public int Height { get; init; } = 720;

    public bool IsFullScreen { get; init; }

    /// <summary>Leaves after so many frames; 0 plays on until the window is closed.</summary>
    public int Frames { get; init; }

    /// <summary>Gives every frame this many seconds instead of the time it took, so that a play repeats itself exactly.</summary>
    public float? FrameTime { get; init; }

    /// <summary>PNG files to write, each after the frame of that number was drawn.</summary>
    public IReadOnlyList<(int Frame, string File)> Screenshots { get; init; } = [];

    /// <summary>Never draws the world in fewer pixels to save time, as befits whoever takes pictures.</summary>
    public bool IsSharp { get; init; }

    /// <summary>Plays without sound, as scripts and tests do.</summary>
    public bool IsSilent { get; init; }

    /// <summary>Prints how long each pass of drawing takes.</summary>
    public bool MeasuresPasses { get; init; }
}
