namespace Skyline.Engine.Rendering;

/// <summary>Settings that trade image quality for speed.</summary>
public sealed class RenderQuality
{
    public RenderPreset Preset { get; set; } = RenderPreset.All[0];

    /// <summary>The fraction of the window's width and height that the world is rendered at; the UI stays at full resolution.</summary>
    public float ResolutionScale { get; set; } = 1f;

    /// <summary>Multiplies the LOD switching distances.</summary>
    public float LodBias { get; set; } = 1f;

    public bool HasOutlines { get; set; } = true;

    /// <summary>Frame rate cap for software rendering; 0 uses vsync, as GPU rendering always does.</summary>
    public int FrameRateLimit { get; set; }

    /// <summary>Levels of detail finer than this one are never drawn.</summary>
    public int FinestLod { get; set; }
}
