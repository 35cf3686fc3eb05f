using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Quality;

/// <summary>Performance settings of one quality level.</summary>
public sealed class PerformanceSettingsConfig
{
    public QualityLevel QualityLevel { get; set; }

    /// <summary>The frame rate outside battle.</summary>
    public Framerate UIFramerate { get; set; }

    public Framerate BattleFramerate { get; set; }

    public bool UnitsOutline { get; set; }

    public int EngineQualityLevel { get; set; }

    public required List<string> ActiveShaders { get; set; }

    /// <summary>Render resolution as a fraction of the screen's; 0 leaves it unchanged.</summary>
    public float ResolutionScale { get; set; } = 1f;

    public float LodBias { get; set; }
}
