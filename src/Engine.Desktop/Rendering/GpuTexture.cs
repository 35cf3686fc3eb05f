using Raylib_cs;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>A texture in GPU memory.</summary>
internal sealed class GpuTexture : IDisposable
{
    public unsafe GpuTexture(Texture texture)
    {
        fixed (byte* pixels = texture.Pixels)
        {
            Id = Rlgl.LoadTexture(pixels, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        }

        texture.MarkUploaded();
        GenerateMipmaps(texture);
        // Software rendering pays for each mip level it samples, so no trilinear filtering.
        Rlgl.TextureParameters(
            Id, Rlgl.TEXTURE_MIN_FILTER, texture.HasMipmaps ? Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST : Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_REPEAT);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_REPEAT);
    }

    public uint Id { get; }

    /// <summary>Uploads the rows that have changed.</summary>
    public unsafe void Update(Texture texture)
    {
        var (first, end) = texture.ChangedRows;
        if (first == end)
        {
            return;
        }

        fixed (byte* pixels = &texture.Pixels[first * texture.Width * 4])
        {
            Rlgl.UpdateTexture(Id, 0, first, texture.Width, end - first, PixelFormat.UncompressedR8G8B8A8, pixels);
        }

        texture.MarkUploaded();
        GenerateMipmaps(texture);
    }

    public void Dispose() => Rlgl.UnloadTexture(Id);

    private unsafe void GenerateMipmaps(Texture texture)
    {
        if (texture.HasMipmaps)
        {
            int levels;
            Rlgl.GenTextureMipmaps(Id, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, &levels);
        }
    }
}
