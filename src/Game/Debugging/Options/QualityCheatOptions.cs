/*
 * Reads and changes the rendering quality while the game runs. The quality level goes through the
 * performance service, whereas the LOD values are read from and written to the scene's quality
 * settings directly.
 */
using Skyline.Configuration;
using Skyline.Engine.Debugging;
using Skyline.Engine.Rendering;
using Skyline.Metagame.Core.Info;
using Skyline.Services.Device;

namespace Skyline.Debugging.Options;

/// <summary>The quality level and the levels of detail.</summary>
[DebugCategory("Quality ", 18)]
public sealed class QualityCheatOptions(IPerformanceService performance, DeviceSpecs device, RenderScene rendering) : ICheatOptions
{
    [DebugOption("Quality")]
    public QualityLevel Quality
    {
        get => (QualityLevel)performance.CurrentPerformanceSettings.EngineQualityLevel;
        set => performance.SetQualityLevel(value);
    }

    [DebugOption("Performance Score")]
    public float PerformanceScore => device.PerformanceScore;

    /// <summary>
    /// The minimum is only declared for the option; the setter itself passes on what it gets.
    /// </summary>
    [DebugOption("Maximum LOD Level", Minimum = 0)]
    public int MaximumLODLevel { get => rendering.Quality.FinestLod; set => rendering.Quality.FinestLod = value; }

    [DebugOption("LOD Bias")]
    public float LodBias { get => rendering.Quality.LodBias; set => rendering.Quality.LodBias = value; }
}
