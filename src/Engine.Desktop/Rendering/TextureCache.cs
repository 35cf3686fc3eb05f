using Raylib_cs;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Finds what a picture shows on the graphics card: its own pixels, or what a camera has drawn into it.</summary>
internal sealed class TextureCache : IDisposable
{
    private readonly CardCopies<Texture, GpuTexture> _pictures = new(static p => new GpuTexture(p));
    private readonly CardCopies<Texture, FrameTarget> _targets = new(static p => new FrameTarget(p.Width, p.Height));

    public uint this[Texture picture]
    {
        get
        {
            if (_targets.TryGet(picture, out var target))
            {
                return target.Color;
            }

            var copy = _pictures[picture];
            copy.Follow(picture);
            return copy.Id;
        }
    }

    /// <summary>What to draw into, so that whoever shows the picture shows that.</summary>
    public FrameTarget Target(Texture picture) => _targets[picture];

    /// <summary>Fetches what was drawn into a picture.</summary>
    public unsafe void ReadBack(Texture picture)
    {
        var pixels = Rlgl.ReadTexturePixels(_targets[picture].Color, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8);
        new ReadOnlySpan<byte>(pixels, picture.Pixels.Length).CopyTo(picture.Pixels);
        Raylib.MemFree(pixels);
    }

    /// <summary>Lets go of what nobody can show any more.</summary>
    public void Tidy()
    {
        _pictures.Tidy();
        _targets.Tidy();
    }

    public void Dispose()
    {
        _pictures.Dispose();
        _targets.Dispose();
    }
}
