using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Engine.Ui.Shapes;
using Skyline.Localization;
using Skyline.Ui.Tutorials;

namespace Skyline.Content.Ui.Tutorials;

/// <summary>The overlay of the screens' tutorials.</summary>
public static class TutorialWindows
{
    /// <summary>Farther than any screen reaches.</summary>
    private const float Far = 8000f;

    public static WindowList Create(UiKit kit) => new()
    {
        Popups =
        [
            (PopupLayer.Tutorial, UiKit.Popup("Tutorial", root => new TutorialPopupView
            {
                ViewCanvasGroup = root.Object.Add<ElementGroup>(),
                Point = AddPoint(UiKit.Node(root, "Point").Fill()),
                Arrow = AddArrow(kit, UiKit.Node(root, "Arrow").Fill()),
            })),
        ],
    };

    private static TutorialPointView AddPoint(Element root)
    {
        var content = UiKit.Node(root, "Content").Fill();
        var shade = new BoxStyle { Radius = 26f, Outline = Far, OutlineColor = Palette.Ink with { A = 0.6f } };
        var opening = UiKit.Shape(content, "Opening", shade);
        opening.Object.Require<Box>().IsHitTestable = false;
        AddBlocker(opening, AnchorPoint.TopLeft, AnchorPoint.TopRight, AnchorPoint.Bottom, new Vector2(Far));
        AddBlocker(opening, AnchorPoint.BottomLeft, AnchorPoint.BottomRight, AnchorPoint.Top, new Vector2(Far));
        AddBlocker(opening, AnchorPoint.BottomLeft, AnchorPoint.TopLeft, AnchorPoint.Right, new Vector2(Far, 0f));
        AddBlocker(opening, AnchorPoint.BottomRight, AnchorPoint.TopRight, AnchorPoint.Left, new Vector2(Far, 0f));

        var point = UiKit.Node(content, "Point");
        point.Object.Add(new ElementGroup { BlocksInput = false });
        var ripple = UiKit.Shape(point, "Ripple", new BoxStyle { Radius = 50f, Border = 7f, BorderColor = Palette.Paper });
        ripple.Pin(AnchorPoint.Center, 0f, 0f, 100f, 100f);
        AutoPlay.Add(ripple, new UiClip("Ripple", 0.8f) { Loops = true }
            .Scale(Curve.Linear((0f, 0.2f), (0.8f, 1.1f))).Opacity(Curve.Linear((0f, 0.9f), (0.8f, 0f))));
        return root.Object.Add(new TutorialPointView
        {
            Content = content, Group = content.Object.Add<ElementGroup>(), Point = point, Background = opening,
        });
    }

    /// <summary>Takes the clicks on the shade.</summary>
    private static void AddBlocker(Element opening, Vector2 from, Vector2 to, Vector2 pivot, Vector2 size)
    {
        var blocker = UiKit.Shape(opening, "Blocker", default);
        blocker.AnchorMin = from;
        blocker.AnchorMax = to;
        blocker.Pivot = pivot;
        blocker.SizeDelta = size;
    }

    private static TutorialArrowView AddArrow(UiKit kit, Element root)
    {
        var content = UiKit.Node(root, "Content").Fill();
        content.Object.Add(new ElementGroup { BlocksInput = false });
        var arrow = UiKit.Node(content, "Arrow").Pin(AnchorPoint.Center, 0f, 0f, 0f, 0f);
        var sprite = new VectorSprite("Tutorial arrow", 100f, 100f)
            .Fill("M0 27 H42 V2 L100 50 L42 98 V73 H0 Z", Palette.Ink)
            .Fill("M7 34 H49 V17 L89 50 L49 83 V66 H7 Z", Palette.Sun, Palette.SunDeep);
        var picture = UiKit.Icon(arrow, "Picture", sprite).Element.Pin(AnchorPoint.Right, 32f, 0f, 76f, 76f);
        AutoPlay.Add(picture, new UiClip("TutorialArrow", 0.8f) { Loops = true }
            .ShiftX(Curve.Smooth((0f, -12f), (0.4f, 8f), (0.8f, -12f))));

        var caption = AddPlate(content, "Caption").Pin(AnchorPoint.Center, 0f, 0f, 0f, 76f);
        return root.Object.Add(new TutorialArrowView
        {
            Content = content,
            Arrow = arrow,
            Picture = picture,
            Caption = caption,
            CaptionKey = KeyCap.Create(kit, caption),
            CaptionText = AddText(kit, caption, null, Palette.Paper).Object.Require<LocalizedCanvasTextController>(),
        });
    }

    /// <summary>A row that is as wide as what it says.</summary>
    internal static Element AddPlate(Element parent, string name)
    {
        var plate = UiKit.Stack(parent, name, isColumn: false, 16f, new Margins(32f, 0f));
        plate.Object.Add(new ContentFitter { FitsWidth = true });
        plate.Object.Add(new Box
        {
            Style = new BoxStyle { Fill = Palette.Night with { A = 0.92f }, Radius = 14f, Outline = 4f, OutlineColor = Palette.Sun },
            IsHitTestable = false,
        });
        return plate;
    }

    internal static Label AddText(UiKit kit, Element plate, string? key, Color color)
    {
        var label = kit.Phrase(plate, "Text", TextRole.Heading, key);
        label.Size = 34f;
        label.Color = color;
        label.IsWrapped = false;
        return label;
    }
}
