using System.Numerics;
using Skyline.Engine.Drawing;

namespace Skyline.Engine.Windows;

/// <summary>A picture, or a part of one, as a sprite.</summary>
public sealed class PictureSprite : Sprite
{
    public PictureSprite(Picture picture, Vector2? size = null) : base(picture.Name, size ?? new Vector2(picture.Width, picture.Height)) =>
        Picture = picture;

    public Picture Picture { get; }

    /// <summary>The shown part of the picture: 0..1 to the right and down.</summary>
    public Rect Part { get; init; } = new(0f, 0f, 1f, 1f);
}
