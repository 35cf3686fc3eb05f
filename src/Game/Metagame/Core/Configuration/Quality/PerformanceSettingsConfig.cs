using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Quality;

/// <summary>What one quality level asks of the device.</summary>
public sealed class PerformanceSettingsConfig
{
    public QualityLevel QualityLevel { get; set; }

    /// <summary>The frame rate outside battle.</summary>
    public Framerate UIFramerate { get; set; }

    public Framerate BattleFramerate { get; set; }

    public bool UnitsOutline { get; set; }

    public int EngineQualityLevel { get; set; }

    public required List<string> ActiveShaders { get; set; }

    /// <summary>The part of the screen's own resolution that is drawn; 0 leaves the resolution alone.</summary>
    public float ResolutionScale { get; set; } = 1f;

    public float LodBias { get; set; }
}
