using System.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Ui;

/// <summary>A sprite backed by a texture region.</summary>
public sealed class TextureSprite : Sprite
{
    public TextureSprite(Texture picture, Vector2? size = null) : base(picture.Name, size ?? new Vector2(picture.Width, picture.Height)) =>
        Texture = picture;

    public Texture Texture { get; }

    /// <summary>The region in UV coordinates, y down.</summary>
    public Rect Region { get; init; } = new(0f, 0f, 1f, 1f);
}
