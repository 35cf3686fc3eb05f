namespace Skyline.Configuration.Settings;

/// <summary>General settings of the program.</summary>
public sealed class GameSettings
{
    /// <summary>The default time scale.</summary>
    public float TimeScale { get; init; } = 1f;

    public int Framerate { get; init; } = 60;

    public bool ShowFPSCounter { get; init; }
}
