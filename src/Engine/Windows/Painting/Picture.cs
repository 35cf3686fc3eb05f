namespace Skyline.Engine.Windows.Painting;

/// <summary>
/// An image that windows show. Its pixels lie here, or, for what is rendered live, only with the drawing side,
/// which then derives its own kind of picture.
/// </summary>
public abstract class Picture(string name, int width, int height)
{
    public string Name { get; } = name;

    /// <summary>The size in pixels.</summary>
    public int Width { get; } = width;

    public int Height { get; } = height;

    /// <summary>All pixels, row by row from the top, colours not multiplied by alpha; empty where the drawing side holds them.</summary>
    public abstract ReadOnlySpan<Rgba> Pixels { get; }

    /// <summary>
    /// Gives the pixels that changed since the last call, at first all of them. For the drawing side, which copies them
    /// to the graphics card before it draws.
    /// </summary>
    public virtual bool TakeChange(out PixelArea area)
    {
        area = default;
        return false;
    }

    public override string ToString() => Name;
}
