namespace Skyline.Engine.Drawing.Effects;

/// <summary>A part of a picture; 0,0 is its upper left corner and 1,1 its lower right one.</summary>
public readonly record struct Rectangle(float Left, float Top, float Right, float Bottom)
{
    public static readonly Rectangle Whole = new(0f, 0f, 1f, 1f);
}
