using Raylib_cs;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>A picture's copy on the graphics card.</summary>
internal sealed class GpuTexture : IDisposable
{
    private int _version;

    public unsafe GpuTexture(Texture picture)
    {
        fixed (byte* pixels = picture.Pixels)
        {
            Id = Rlgl.LoadTexture(pixels, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        }

        _version = picture.Version;
        MakeLevels(picture);
        // Software drawing pays for each level it reads: the nearest one is enough.
        Rlgl.TextureParameters(
            Id, Rlgl.TEXTURE_MIN_FILTER, picture.HasMipmaps ? Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST : Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_REPEAT);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_REPEAT);
    }

    public uint Id { get; }

    /// <summary>Hands the pixels over again if they have changed.</summary>
    public unsafe void Follow(Texture picture)
    {
        if (_version == picture.Version)
        {
            return;
        }

        _version = picture.Version;
        fixed (byte* pixels = picture.Pixels)
        {
            Rlgl.UpdateTexture(Id, 0, 0, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, pixels);
        }

        MakeLevels(picture);
    }

    public void Dispose() => Rlgl.UnloadTexture(Id);

    private unsafe void MakeLevels(Texture picture)
    {
        if (picture.HasMipmaps)
        {
            int levels;
            Rlgl.GenTextureMipmaps(Id, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, &levels);
        }
    }
}
