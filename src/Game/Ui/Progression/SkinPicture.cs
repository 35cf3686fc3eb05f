using System.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Progression;

/// <summary>Places the pictures of skins, which are not all square.</summary>
internal static class SkinPicture
{
    public static void Show(Image image, Sprite? sprite)
    {
        if (sprite is not null)
        {
            image.Sprite = sprite;
            image.Element.Shift = new Vector2((sprite.Size.Y - sprite.Size.X) / 3f, 0f);
        }
    }
}
