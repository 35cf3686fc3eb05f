namespace Skyline.Engine.Drawing;

/// <summary>What the player gives up for more speed, or gains with less.</summary>
public sealed class DrawQuality
{
    public DrawPreset Preset { get; set; } = DrawPreset.All[0];

    /// <summary>The share of the window's width and height that the world is drawn in; windows stay sharp.</summary>
    public float ResolutionScale { get; set; } = 1f;

    /// <summary>Multiplies the distances at which things lose detail.</summary>
    public float DetailBias { get; set; } = 1f;

    public bool HasOutlines { get; set; } = true;

    /// <summary>The most frames a second that the processor draws; 0 leaves it to the display, as a graphics card always does.</summary>
    public int FrameRate { get; set; }
}
