namespace Skyline.Engine.Windows.Painting;

/// <summary>A picture whose pixels can be written at any time.</summary>
public sealed class PixelPicture : Picture
{
    private readonly Rgba[] _pixels;
    private PixelArea _changed;

    public PixelPicture(string name, int width, int height) : base(name, width, height)
    {
        _pixels = new Rgba[width * height];
        _changed = new PixelArea(0, 0, width, height);
    }

    public override ReadOnlySpan<Rgba> Pixels => _pixels;

    /// <summary>The pixels of an area that is about to be written, from its first row to its last; rows are <see cref="Picture.Width"/> apart.</summary>
    public Span<Rgba> Write(PixelArea area)
    {
        _changed = _changed.Including(area);
        return _pixels.AsSpan(area.Y * Width + area.X, (area.Height - 1) * Width + area.Width);
    }

    public override bool TakeChange(out PixelArea area)
    {
        area = _changed;
        _changed = default;
        return !area.IsEmpty;
    }
}
