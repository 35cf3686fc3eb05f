namespace Skyline.Engine.Desktop.Rendering;

/// <summary>A rectangle of whole texels, up to but without its greatest column and row.</summary>
internal readonly record struct TexelArea(int MinX, int MinY, int MaxX, int MaxY)
{
    public int Width => MaxX - MinX;

    public int Height => MaxY - MinY;

    public bool IsEmpty => Width <= 0 || Height <= 0;

    public TexelArea Within(TexelArea other) =>
        new(Math.Max(MinX, other.MinX), Math.Max(MinY, other.MinY), Math.Min(MaxX, other.MaxX), Math.Min(MaxY, other.MaxY));

    /// <summary>The smallest area around both; an empty one adds nothing.</summary>
    public TexelArea Union(TexelArea other) => IsEmpty ? other : other.IsEmpty ? this
        : new(Math.Min(MinX, other.MinX), Math.Min(MinY, other.MinY), Math.Max(MaxX, other.MaxX), Math.Max(MaxY, other.MaxY));

    public TexelArea Moved(int x, int y) => new(MinX + x, MinY + y, MaxX + x, MaxY + y);
}
