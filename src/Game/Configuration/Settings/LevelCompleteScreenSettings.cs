using Skyline.Configuration.Remote;

namespace Skyline.Configuration.Settings;

/// <summary>The timing of the screen that ends a level.</summary>
public sealed class LevelCompleteScreenSettings : RemoteSettings
{
    /// <summary>Seconds until the next level is offered. Nothing reads it.</summary>
    public float ShowNexLevelDelay = 3f;
}
