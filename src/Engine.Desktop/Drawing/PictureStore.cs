using Raylib_cs;
using Skyline.Engine.Drawing;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>Keeps each picture's copy on the graphics card, and renews it when its pixels change.</summary>
internal sealed class PictureStore : IDisposable
{
    private readonly Dictionary<Picture, (uint Id, int Version)> _textures = [];

    public uint this[Picture picture]
    {
        get
        {
            if (!_textures.TryGetValue(picture, out var texture))
            {
                texture = (Load(picture), picture.Version);
                _textures.Add(picture, texture);
            }
            else if (texture.Version != picture.Version)
            {
                Rlgl.UnloadTexture(texture.Id);
                texture = (Load(picture), picture.Version);
                _textures[picture] = texture;
            }

            return texture.Id;
        }
    }

    public void Dispose()
    {
        foreach (var (id, _) in _textures.Values)
        {
            Rlgl.UnloadTexture(id);
        }
    }

    private static unsafe uint Load(Picture picture)
    {
        uint id;
        fixed (byte* pixels = picture.Pixels)
        {
            id = Rlgl.LoadTexture(pixels, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        }

        int levels;
        Rlgl.GenTextureMipmaps(id, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, &levels);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_MIP_LINEAR);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_REPEAT);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_REPEAT);
        return id;
    }
}
