namespace Skyline.Engine.Rendering.Effects;

/// <summary>A texture region in UV coordinates; 0,0 is the upper left corner and 1,1 the lower right.</summary>
public readonly record struct UvRect(float Left, float Top, float Right, float Bottom)
{
    public static readonly UvRect Whole = new(0f, 0f, 1f, 1f);
}
