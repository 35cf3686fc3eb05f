namespace Skyline.Configuration.Settings;

/// <summary>General settings of the program.</summary>
public sealed class GameSettings
{
    /// <summary>The default time scale.</summary>
    public float TimeScale { get; init; } = 1f;

    /// <summary>Nothing reads it: the display's rate counts.</summary>
    public int Framerate { get; init; } = 60;

    /// <summary>Nothing reads it.</summary>
    public bool ShowFPSCounter { get; init; }
}
