using System.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Engine.Ui;

/// <summary>A sprite backed by a texture region.</summary>
public sealed class TextureSprite : Sprite
{
    public TextureSprite(Texture texture, Vector2? size = null) : base(texture.Name, size ?? new Vector2(texture.Width, texture.Height)) =>
        Texture = texture;

    public Texture Texture { get; }

    /// <summary>The region in UV coordinates, y down.</summary>
    public Rect Region { get; init; } = new(0f, 0f, 1f, 1f);
}
