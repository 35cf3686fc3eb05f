namespace Skyline.Engine.Drawing.Effects;

/// <summary>A texture region in UV coordinates; 0,0 is the upper left corner and 1,1 the lower right.</summary>
public readonly record struct Rectangle(float Left, float Top, float Right, float Bottom)
{
    public static readonly Rectangle Whole = new(0f, 0f, 1f, 1f);
}
