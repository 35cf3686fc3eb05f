namespace Skyline.Metagame.Core.Info;

/// <summary>Performance settings of a quality level.</summary>
public sealed class PerformanceSettingsData(IEnumerable<string> activeShaders)
{
    /// <summary>The frame rate outside battle.</summary>
    public Framerate UIFramerate { get; set; }

    public Framerate BattleFramerate { get; set; }

    public bool UnitsOutline { get; set; }

    public int EngineQualityLevel { get; set; }

    public HashSet<string> ActiveShaders { get; private set; } = [.. activeShaders];

    public float ResolutionScale { get; set; }

    public float LodBias { get; set; }
}
