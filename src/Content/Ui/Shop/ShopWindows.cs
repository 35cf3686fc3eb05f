using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Layout;
using Skyline.Metagame.Core.Resources;
using Skyline.Ui.Framework.Common.Anchors;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Hud.Input;
using Skyline.Ui.Shop;

namespace Skyline.Content.Ui.Shop;

/// <summary>The cash counter and the shop with its free chest.</summary>
public static class ShopWindows
{
    public static WindowList Create(UiKit kit) => new()
    {
        Popups = [(PopupLayer.Shop, CreateShop(kit)), (PopupLayer.Cash, CreateCounter(kit))],
        Components = [CreateProduct(kit), CreateProductContent(kit)],
    };

    public static Template<ShopProductContentView> CreateProductContent(UiKit kit) => UiKit.Template("ShopProductContent", root =>
    {
        root.SizeDelta = new Vector2(320f, 120f);
        var preview = UiKit.Icon(root, "Preview", null);
        preview.Element.Pin(AnchorPoint.Left, 0f, 0f, 120f, 120f);
        var count = RewardWidgets.IconAndNumber(kit, root, "Count", 52f, out var icon);
        count.Object.Parent!.Require<Element>().Fill(new Margins(120f, 0f, 0f, 0f));
        return new ShopProductContentView { PreviewImage = preview, ProductImage = icon, CountText = count };
    });

    private static Template<CashPopupView> CreateCounter(UiKit kit) => UiKit.Popup("CashPopup", root =>
    {
        var plate = UiKit.Shape(UiKit.ContentArea(root), "Plate", new BoxStyle
        {
            Fill = Palette.Night, FillEnd = Palette.Ink, Radius = 14f, Slant = 0.14f, Border = 3f, BorderColor = Palette.Steel,
            Outline = 4f, OutlineColor = Palette.Ink,
        });
        plate.Pin(AnchorPoint.TopRight, 48f, 48f, 290f, 60f);
        var coin = UiKit.Icon(plate, "Coin", kit.Icons.Cash).Element.Pin(AnchorPoint.Center, -135f, 0f, 76f, 76f);
        coin.Object.Add(new ViewAnchor { Resource = new Cash() });
        var amount = RewardWidgets.Centered(kit.Text(plate, "Amount", TextRole.Number));
        amount.Element.Fill(new Margins(50f, 0f, 66f, 0f));
        var add = kit.IconButton(plate, "Add", ButtonStyleType.Claim, kit.Icons.Plus, ButtonSizeType.Small);
        add.Element.Pin(AnchorPoint.Right, 0f, 0f, 60f, 60f);

        // Between two screens it is the only control, and a press too many would open the shop over the next mission.
        add.IsFocusable = false;
        var bump = new UiClip("Bump", 0.14f).Scale(Curve.Linear((0f, 1.25f), (0.14f, 1f)));
        return new CashPopupView { CashLabel = amount, CashShopButton = add, Bump = coin.Object.Add<UiAnimator>().With(bump) };
    });

    private static Template<CashShopPopupView> CreateShop(UiKit kit) => UiKit.Popup("CashShopPopup", root =>
    {
        root.Object.Add<ModalWindow>();
        var dialog = new Dialog(kit, root, "shop.title", ViewSizeType.Medium);
        var list = UiKit.Stack(dialog.Panel, "Products", isColumn: false, 24f).Fill(new Margins(30f, 40f, 30f, 30f));
        list.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        var cash = RewardWidgets.IconAndNumber(kit, dialog.Panel, "Cash", 44f, out _);
        cash.Object.Parent!.Require<Element>().Pin(AnchorPoint.TopRight, 60f, 26f, 200f, 44f);
        return new CashShopPopupView { ListParent = list.Object, BackBtn = dialog.CloseButton, CashLabel = cash };
    });

    private static Template<ShopProductView> CreateProduct(UiKit kit) => UiKit.Template("ShopProduct", root =>
    {
        root.SizeDelta = new Vector2(440f, 480f);
        var chest = UiKit.Node(root, "Chest").Fill();
        var ready = UiKit.Node(chest, "Ready").Fill();
        RewardWidgets.Rays(kit, ready, 380f, Palette.Sky with { A = 0.35f }).AnchoredPosition = new Vector2(0f, 80f);
        var (watch, busy) = RewardWidgets.WatchButton(kit, ready);
        watch.Element.Pin(AnchorPoint.Bottom, 0f, 10f, 360f, 80f);

        var waiting = UiKit.Node(chest, "Waiting").Fill();
        RewardWidgets.Centered(kit.Phrase(waiting, "Next", TextRole.Note, "shop.next")).Element.Pin(AnchorPoint.Bottom, 0f, 62f, 440f, 30f);
        var timer = RewardWidgets.Centered(kit.Text(waiting, "Timer", TextRole.Number));
        timer.Element.Pin(AnchorPoint.Bottom, 0f, 10f, 440f, 50f);

        var icon = UiKit.Icon(root, "Icon", null);
        icon.Element.Pin(AnchorPoint.Center, 0f, 90f, 260f, 260f);
        var count = RewardWidgets.IconAndNumber(kit, waiting, "Count", 64f, out _);
        count.Object.Parent!.Require<Element>().Pin(AnchorPoint.Bottom, 0f, 118f, 440f, 64f);
        return new ShopProductView
        {
            ProductImage = icon, CountText = count, AdsRoot = chest.Object, AdsButton = watch, AdsNotCollected = ready.Object,
            AdsCollected = waiting.Object, AdsTimerText = timer, WatchAdProcessingButton = busy,
        };
    });
}
