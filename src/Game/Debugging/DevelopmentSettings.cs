/*
 * Keeps two settable speed additions in memory; the defaults bring units to 1.25 and the camera to
 * 1.2.
 */
namespace Skyline.Debugging;

/// <inheritdoc cref="IDevelopmentSettings"/>
public sealed class DevelopmentSettings : IDevelopmentSettings
{
    public float UnitsSpeed { get; set; } = 0.25f;

    public float CameraSensitivity { get; set; } = 0.2f;
}
