using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Localization;
using Skyline.Ui.Heroes.Preview;

namespace Skyline.Content.Ui.Heroes;

/// <summary>The measures and small pieces that the hero screen's tabs share.</summary>
internal static class HeroScreenParts
{
    public const float Margin = 48f;

    /// <summary>Where everything below the header begins.</summary>
    public const float Top = 164f;

    public const float PanelWidth = 640f;
    public const float PanelHeight = 868f;
    public const float Padding = 36f;
    public const float ContentWidth = PanelWidth - 2f * Padding;

    public static Element AddSidePanel(UiKit kit, Element parent, string name) =>
        kit.Panel(parent, name).Pin(AnchorPoint.TopRight, Margin, Top, PanelWidth, PanelHeight);

    /// <summary>An element that covers its parent and starts hidden.</summary>
    public static Element AddHiddenLayer(Element parent, string name)
    {
        var layer = UiKit.Node(parent, name).Fill();
        layer.Object.IsActive = false;
        return layer;
    }

    /// <summary>The row at the foot of a side panel.</summary>
    public static Element AddFooter(Element panel, string name)
    {
        var row = UiKit.Stack(panel, name, isColumn: false, 22f).Pin(AnchorPoint.Bottom, 0f, Padding, ContentWidth, 80f);
        row.Object.Require<StackLayout>().Alignment = AnchorPoint.Center;
        return row;
    }

    /// <summary>A footer that states something instead of offering a button.</summary>
    public static Element AddStatus(UiKit kit, Element panel, string key, Sprite icon, Color color)
    {
        var row = AddFooter(panel, key);
        UiKit.Icon(row, "Icon", icon, color).Element.SizeDelta = new Vector2(44f);
        var label = kit.Phrase(row, "Label", TextRole.Heading, key);
        label.Color = color;
        label.IsWrapped = false;
        label.ShrinksToFit = true;
        return row;
    }

    public static Button CreateCard(Element element, Color color)
    {
        var box = element.Object.Add<Box>();
        var button = element.Object.Add<Button>();
        CardStyle.Apply(element.Object.Add(new ControlAppearance { Box = box }), color);
        return button;
    }

    /// <summary>A padlocked slot at a row's end, which shows that there is more to earn.</summary>
    public static SceneObject AddLockedSlot(UiKit kit, Element parent, Vector2 size)
    {
        var slot = UiKit.Shape(parent, "Locked slot", new BoxStyle { Fill = Palette.Ink with { A = 0.35f }, Radius = 16f });
        slot.SizeDelta = size;
        UiKit.Icon(slot, "Lock", kit.Icons.Lock, Palette.Steel).Element.Fill(34f);
        return slot.Object;
    }

    /// <summary>An outline that marks its parent as selected.</summary>
    public static SceneObject AddFrame(Element parent, Color color, float radius, float outset = 0f)
    {
        var style = new BoxStyle { Radius = radius, Border = 6f, BorderColor = color };
        var frame = UiKit.Shape(parent, "Frame", style).Fill(-outset).Object;
        frame.Require<Box>().IsHitTestable = frame.IsActive = false;
        return frame;
    }

    /// <summary>The mark of something to spend on.</summary>
    public static SceneObject AddBadge(UiKit kit, Element parent)
    {
        var badge = kit.Badge(parent, "!").Object.Parent!;
        badge.IsActive = false;
        return badge;
    }

    public static TurntableArea CreateTurntable(Element element, bool readsStick)
    {
        element.Object.Add<Box>();
        return element.Object.Add(new TurntableArea { IsFocusable = false, ReadsStick = readsStick });
    }

    public static LocalizedCanvasTextController Localized(this Label label) => label.Object.Require<LocalizedCanvasTextController>();
}
