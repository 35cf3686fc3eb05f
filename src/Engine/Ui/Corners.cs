namespace Skyline.Engine.Ui;

/// <summary>The radius of each corner of a box.</summary>
public readonly record struct Corners(float TopLeft, float TopRight, float BottomRight, float BottomLeft)
{
    public static implicit operator Corners(float radius) => new(radius, radius, radius, radius);
}
