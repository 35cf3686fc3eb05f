namespace Skyline.Engine.Desktop.Rendering;

/// <summary>A piece of the ground's texels, and the pixels of the map that hold it.</summary>
internal readonly record struct ShadowPatch(TexelArea Ground, TexelArea Pixels)
{
    /// <summary>The pixels that hold another piece of the ground, as far as it lies in this one.</summary>
    public TexelArea PixelsOf(TexelArea ground) => ground.Within(Ground).Moved(Pixels.MinX - Ground.MinX, Pixels.MinY - Ground.MinY);
}
