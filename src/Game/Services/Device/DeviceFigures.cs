using Skyline.Engine.Running;

namespace Skyline.Services.Device;

/// <summary>What a device can do: memories in megabytes, the processors' frequency in megahertz.</summary>
public sealed record DeviceFigures(
    int GraphicsMemory, int ShaderLevel, int ProcessorCount, int ProcessorFrequency, int SystemMemory, int ScreenWidth, int ScreenHeight)
{
    /// <summary>Cards don't tell their memory everywhere; what draws this game at all has at least so much.</summary>
    private const int CardMemory = 2048;
    private const int CardShaderLevel = 50;

    /// <summary>How strong the device is, for comparing it with the thresholds of the quality levels.</summary>
    public float PerformanceScore
    {
        get
        {
            var speed = ProcessorFrequency >= 1 ? ProcessorFrequency / 1000f : 1f;
            return GraphicsMemory / 1000f * ShaderLevel * ProcessorCount * speed * (SystemMemory / 1000f)
                / (ScreenWidth * ScreenHeight * 6e-5f);
        }
    }

    public static DeviceFigures OfThisComputer(Runtime runtime)
    {
        var hasCard = runtime.Drawing.HasGraphicsCard;
        return new DeviceFigures(
            hasCard ? CardMemory : 0, hasCard ? CardShaderLevel : 0, Environment.ProcessorCount, ProcessorFrequency: 0,
            DeviceMemory.GetDeviceTotalMemoryMb(), (int)runtime.Windows.ScreenSize.X, (int)runtime.Windows.ScreenSize.Y);
    }
}
