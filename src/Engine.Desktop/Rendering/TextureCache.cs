using Raylib_cs;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Maps a texture to its GPU copy, or to the render target that a camera draws into.</summary>
internal sealed class TextureCache : IDisposable
{
    /// <summary>Seconds until a texture that can be generated again has to make room: an hour's play meets dozens of characters.</summary>
    private const double LongestRest = 180d;

    private readonly GpuResourceCache<Texture, GpuTexture> _textures;
    private readonly GpuResourceCache<Texture, RenderTarget> _targets =
        new(static p => new RenderTarget(p.Width, p.Height, hasDepth: false));

    public TextureCache(Clock clock) => _textures = new(static p => new GpuTexture(p), clock, LongestRest, TryGiveUp);

    public uint this[Texture texture]
    {
        get
        {
            if (_targets.TryGet(texture, out var target))
            {
                return target.Color;
            }

            var copy = _textures[texture];
            copy.Update(texture);
            return copy.Id;
        }
    }

    /// <summary>The render target that stands in for this texture.</summary>
    public RenderTarget Target(Texture texture) => _targets[texture];

    /// <summary>Reads a render target back to the CPU.</summary>
    public unsafe void ReadBack(Texture texture)
    {
        var pixels = Rlgl.ReadTexturePixels(_targets[texture].Color, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8);
        new ReadOnlySpan<byte>(pixels, texture.Pixels.Length).CopyTo(texture.Pixels);
        Raylib.MemFree(pixels);
    }

    /// <summary>Releases the GPU copies of textures that were collected or have not been seen for long.</summary>
    public void ReleaseUnused()
    {
        _textures.ReleaseUnused();
        _targets.ReleaseUnused();
    }

    public void Dispose()
    {
        _textures.Dispose();
        _targets.Dispose();
    }

    private static bool TryGiveUp(Texture texture)
    {
        if (texture.IsReproducible)
        {
            texture.MarkReleased();
        }

        return texture.IsReproducible;
    }
}
