/*
 * Builds a sample settings screen: two columns of controls at the left, a combat status panel at
 * the right and a product at the bottom. Create lays these out and gives _product its icons, but
 * leaves the product's slot empty. OnBind then builds the product's own view into that slot, so it
 * needs the tree to be finished.
 */
using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Links;
using Skyline.Ui.Shop;

namespace Skyline.Showroom.Gallery;

/// <summary>The gallery's sliders and small buttons, beside samples of the combat HUD.</summary>
internal sealed class SettingsView : PageView<SettingsViewModel>
{
    /// <summary>
    /// Lives as long as the view, so that the count set here and the icons set in Create reach the
    /// same model that OnBind builds.
    /// </summary>
    private readonly ShopProductContentViewModel _product = new() { ProductCount = { Value = 250 } };
    private SceneObject _productSlot = null!;

    public static Template<SettingsView> Create(UiKit kit) => Create<SettingsView>("Settings", (view, root) =>
    {
        UiKit.Backdrop(root);
        var board = view.AddContentArea(kit, root, "gallery.settings");
        view.AddSound(kit, Column(kit, board, "gallery.hearing", Palette.TealDeep, 290f, 230f));
        // The second column and the status panel end on one line: 590 + 320 = 910 here, and 290 +
        // 620 = 910 there.
        var switches = Column(kit, board, "gallery.game", Palette.Violet, 590f, 320f);
        // The phrase key doubles as the name of the button's object.
        foreach (var key in new[] { "gallery.shake", "gallery.hints", "gallery.invert" })
        {
            kit.Button(switches, key, ButtonStyleType.Neutral, key, size: ButtonSizeType.Small);
        }

        AddFight(kit, board);
        view.AddBackButton(kit, board);
        var credit = kit.Phrase(board, "Credit", TextRole.Body, "gallery.credit");
        credit.Element.Pin(AnchorPoint.BottomLeft, 360f, 36f, 500f, 40f).Object.Add<OpenHyperlink>();
        view._productSlot = UiKit.Node(board, "Product").Pin(AnchorPoint.Bottom, 120f, 16f, 320f, 120f).Object;
        view._product.ContentPreview.Value = kit.Icons.Rewards.Chest;
        view._product.ProductIcon.Value = kit.Icons.Cash;
    });

    protected override void OnBind() => ComponentFactory.Build(_product, _productSlot, useDi: true);

    /// <summary>
    /// Returns the stack inside the panel, not the panel, so that callers add rows straight into
    /// it.
    /// </summary>
    private static Element Column(UiKit kit, Element board, string key, Color color, float y, float height)
    {
        var panel = kit.Panel(board, key, key, color).Pin(AnchorPoint.TopLeft, 180f, y, 860f, height);
        return UiKit.Stack(panel, "Column", isColumn: true, 30f, new Margins(44f, 64f, 44f, 22f)).Fill();
    }

    private static void AddFight(UiKit kit, Element board)
    {
        var panel = kit.Panel(board, "Status", "gallery.status", Palette.SunDeep).Pin(AnchorPoint.TopRight, 180f, 290f, 620f, 620f);
        UiKit.Icon(panel, "Heart", kit.Icons.Heart, Palette.Coral).Element.Pin(AnchorPoint.TopLeft, 44f, 70f, 48f, 48f);
        var health = kit.ProgressBar(panel, "Health", Palette.Coral, Palette.CoralDeep);
        health.Value = 0.64f;
        health.Element.Pin(AnchorPoint.TopRight, 48f, 74f, 460f, 40f);
        var burst = UiKit.Icon(panel, "Burst", kit.Icons.Burst);
        burst.Element.Pin(AnchorPoint.Top, 0f, 150f, 290f, 290f);
        // Tilts the burst by 8 degrees; the combo text is its child and tilts with it.
        burst.Object.LocalRotation = Maths.Euler(0f, 0f, 8f);
        var combo = kit.Text(burst.Element, "Combo", TextRole.Title, "x17");
        combo.Size = 88f;
        combo.Alignment = AnchorPoint.Center;
        combo.Element.Fill();
        var tip = kit.Phrase(panel, "Tip", TextRole.Body, "gallery.tip");
        tip.Alignment = AnchorPoint.Center;
        tip.Element.Pin(AnchorPoint.Bottom, 0f, 34f, 530f, 130f);
    }

    private void AddSound(UiKit kit, Element column)
    {
        // Music comes first and so takes the opening focus; ??= leaves it there when the second
        // slider is made.
        foreach (var (key, icon, value) in new[] { ("gallery.music", kit.Icons.Music, 0.7f), ("gallery.sound", kit.Icons.Sound, 0.45f) })
        {
            var slider = kit.Slider(kit.Row(column, key, icon, Palette.Sun), "Slider");
            slider.Element.SizeDelta = new Vector2(500f, 44f);
            slider.Value = value;
            Focus ??= slider;
        }
    }
}
