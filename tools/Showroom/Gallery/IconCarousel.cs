using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Utilities.Scrolling;

namespace Skyline.Showroom.Gallery;

/// <summary>A card of the gallery's snapping list: an icon that shrinks away from the centre.</summary>
internal sealed class IconCarousel : ScrollElementButtonController
{
    public static TriggerScrollController Create(UiKit kit, Element parent)
    {
        var view = UiKit.Node(parent, "Carousel");
        view.Object.Add<Box>();
        view.Object.Add<ClipMask>();
        return view.Object.Add(new TriggerScrollController
        {
            ScrollContainer = UiKit.Node(view, "Cards"),
            ScrollElement = UiKit.Template("Card", card =>
            {
                var button = kit.IconButton(card, "Card button", ButtonStyleType.Neutral, kit.Icons.Star);
                button.IsFocusable = false;
                button.Element.SizeDelta = new Vector2(200f);
                return new IconCarousel();
            }),
            Settings = new ScrollSettings
            {
                Aligment = AligmentType.Horizontal,
                ElementDistance = 240f,
                ScrollSpeed = 12f,
                Lerp = true,
                Inertia = true,
                InertiaFactor = 2f,
                InertiaLimit = 50f,
                EnableCenterSelected = true,
            },
        });
    }

    public override void Init(object data)
    {
        base.Init(data);
        Object.GetInChildren<Image>()!.Sprite = (Sprite)data;
    }

    public override void UpdateDistanceToCenter(float val) => Object.LocalScale = new Vector3(1f / (1f + val * 0.4f));
}
