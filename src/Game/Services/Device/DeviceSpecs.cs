using Skyline.Engine.Core;

namespace Skyline.Services.Device;

/// <summary>Hardware specs: memory in megabytes, CPU frequency in megahertz.</summary>
public sealed record DeviceSpecs(
    int GraphicsMemory, int ShaderLevel, int ProcessorCount, int ProcessorFrequency, int SystemMemory, int ScreenWidth, int ScreenHeight)
{
    /// <summary>Not every GPU reports its memory; any that can run the game has at least this much.</summary>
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

    public static DeviceSpecs OfThisComputer(Runtime runtime)
    {
        var (hasCard, memory) = (runtime.Rendering.HasGpu, runtime.Rendering.GpuMemory);
        return new DeviceSpecs(
            !hasCard ? 0 : memory > 0 ? memory : CardMemory, hasCard ? CardShaderLevel : 0, Environment.ProcessorCount,
            runtime.ProcessorFrequency, DeviceMemory.GetDeviceTotalMemoryMb(), (int)runtime.Ui.ScreenSize.X, (int)runtime.Ui.ScreenSize.Y);
    }
}
