using Raylib_cs;
using Skyline.Engine.Drawing;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>Finds what a picture shows on the graphics card: its own pixels, or what a camera has drawn into it.</summary>
internal sealed class PictureStore : IDisposable
{
    private readonly CardCopies<Picture, CardPicture> _pictures = new(static p => new CardPicture(p));
    private readonly CardCopies<Picture, FrameTarget> _targets = new(static p => new FrameTarget(p.Width, p.Height));

    public uint this[Picture picture]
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
    public FrameTarget Target(Picture picture) => _targets[picture];

    /// <summary>Fetches what was drawn into a picture.</summary>
    public unsafe void ReadBack(Picture picture)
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
