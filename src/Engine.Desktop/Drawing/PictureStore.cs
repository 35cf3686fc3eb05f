using Raylib_cs;
using Skyline.Engine.Drawing;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>Keeps each picture's copy on the graphics card, and renews it when its pixels change.</summary>
internal sealed class PictureStore : IDisposable
{
    private readonly Dictionary<Picture, (uint Id, int Version)> _textures = [];
    private readonly Dictionary<Picture, FrameTarget> _targets = [];

    public uint this[Picture picture]
    {
        get
        {
            if (_targets.TryGetValue(picture, out var target))
            {
                return target.Color;
            }

            if (!_textures.TryGetValue(picture, out var texture))
            {
                texture = (Load(picture), picture.Version);
                _textures.Add(picture, texture);
            }
            else if (texture.Version != picture.Version)
            {
                Update(texture.Id, picture);
                _textures[picture] = texture with { Version = picture.Version };
            }

            return texture.Id;
        }
    }

    /// <summary>What to draw into, so that whoever shows the picture shows that.</summary>
    public FrameTarget Target(Picture picture)
    {
        if (!_targets.TryGetValue(picture, out var target))
        {
            target = new FrameTarget(picture.Width, picture.Height);
            _targets.Add(picture, target);
        }

        return target;
    }

    /// <summary>Fetches what was drawn into a picture.</summary>
    public unsafe void ReadBack(Picture picture)
    {
        var pixels = Rlgl.ReadTexturePixels(_targets[picture].Color, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8);
        new ReadOnlySpan<byte>(pixels, picture.Pixels.Length).CopyTo(picture.Pixels);
        Raylib.MemFree(pixels);
    }

    public void Dispose()
    {
        foreach (var target in _targets.Values)
        {
            target.Dispose();
        }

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

        MakeLevels(id, picture);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MIN_FILTER, picture.IsScaled ? Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST : Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_REPEAT);
        Rlgl.TextureParameters(id, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_REPEAT);
        return id;
    }

    private static unsafe void Update(uint id, Picture picture)
    {
        fixed (byte* pixels = picture.Pixels)
        {
            Rlgl.UpdateTexture(id, 0, 0, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, pixels);
        }

        MakeLevels(id, picture);
    }

    private static unsafe void MakeLevels(uint id, Picture picture)
    {
        if (picture.IsScaled)
        {
            int levels;
            Rlgl.GenTextureMipmaps(id, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, &levels);
        }
    }
}
