namespace Skyline.Services.Device;

/// <summary>The graphics backend.</summary>
public enum GraphicsDeviceType
{
    Software,
    GraphicsCard,
}
