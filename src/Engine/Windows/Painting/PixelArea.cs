/*
 * Describes a block of pixels and grows it to cover another.
 */
namespace Skyline.Engine.Windows.Painting;

/// <summary>A rectangle of whole pixels.</summary>
public readonly record struct PixelArea(int X, int Y, int Width, int Height)
{
    public bool IsEmpty => Width <= 0 || Height <= 0;

    public PixelArea Including(PixelArea other)
    {
        if (IsEmpty)
        {
            return other;
        }

        // For example, (0, 0, 2, 2) including (4, 1, 3, 3) gives (0, 0, 7, 4).
        int left = Math.Min(X, other.X), top = Math.Min(Y, other.Y);
        return new PixelArea(
            left, top, Math.Max(X + Width, other.X + other.Width) - left, Math.Max(Y + Height, other.Y + other.Height) - top);
    }
}
