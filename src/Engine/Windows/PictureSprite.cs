using System.Numerics;
using Skyline.Engine.Drawing;

namespace Skyline.Engine.Windows;

/// <summary>A sprite backed by a texture region.</summary>
public sealed class PictureSprite : Sprite
{
    public PictureSprite(Picture picture, Vector2? size = null) : base(picture.Name, size ?? new Vector2(picture.Width, picture.Height)) =>
        Picture = picture;

    public Picture Picture { get; }

    /// <summary>The region in UV coordinates, y down.</summary>
    public Rect Part { get; init; } = new(0f, 0f, 1f, 1f);
}
