namespace Skyline.Services.Device;

/// <summary>What draws the game.</summary>
public enum GraphicsDeviceType
{
    Software,
    GraphicsCard,
}
