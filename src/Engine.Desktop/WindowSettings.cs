using Skyline.Engine.Ui.Shapes;

namespace Skyline.Engine.Desktop;

/// <summary>How the window opens and when it closes by itself.</summary>
public sealed record WindowSettings
{
    public string Title { get; init; } = "Skyline Squad";

    /// <summary>What the title bar and the taskbar show; square.</summary>
    public VectorSprite? Icon { get; init; }

    public int Width { get; init; } = 1280;

    public int Height { get; init; } = 720;

    /// <summary>Opens as large as the player left it: full screen, or a window that suits a scaled or a small display.</summary>
    public bool FitsDisplay { get; init; }

    public bool IsFullScreen { get; init; }

    /// <summary>Leaves after so many frames; 0 plays on until the window is closed.</summary>
    public int Frames { get; init; }

    /// <summary>A fixed frame time in seconds instead of the measured one, so that a run is deterministic.</summary>
    public float? FrameTime { get; init; }

    /// <summary>PNG files to write, each after the frame of that number was drawn.</summary>
    public IReadOnlyList<(int Frame, string File)> Screenshots { get; init; } = [];

    /// <summary>Turns dynamic resolution off, for screenshots and measurements.</summary>
    public bool HasFixedResolution { get; init; }

    /// <summary>Plays without sound, as scripts and tests do.</summary>
    public bool IsSilent { get; init; }

    /// <summary>Skips every frame of which no screenshot is taken.</summary>
    public bool DrawsOnlyScreenshots { get; init; }

    /// <summary>Prints how long each render pass takes.</summary>
    public bool MeasuresPasses { get; init; }
}
