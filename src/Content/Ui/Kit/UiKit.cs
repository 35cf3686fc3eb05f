using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Styles;

namespace Skyline.Content.Ui.Kit;

/// <summary>Builds the UI widgets in the game's style. Sizes are in canvas units, 1920 x 1080 to a screen.</summary>
public sealed class UiKit(LocalizedFrasesDatabase phrases, UiIcons icons)
{
    private readonly TextStyles _texts = new();

    public UiIcons Icons { get; } = icons;

    public UserInterfaceStyleConfig Style { get; } = ButtonStyles.Create();

    /// <summary>The template of a component view; the function fills the root element and returns the view.</summary>
    public static Template<T> Template<T>(string name, Func<Element, T> build) where T : Component => new(name, () =>
    {
        var tree = new SceneObject(name);
        tree.Add(build(tree.Add<Element>()));
        return tree;
    });

    /// <summary>The template of a window that covers the screen and starts hidden.</summary>
    public static Template<T> Popup<T>(string name, Func<Element, T> build) where T : Component => Template(name, root =>
    {
        root.Object.IsActive = false;
        return build(root.Fill());
    });

    /// <summary>An empty element.</summary>
    public static Element Node(Element parent, string name) => new SceneObject(name, parent.Object).Add<Element>();

    /// <summary>A row or column layout.</summary>
    public static Element Stack(Element parent, string name, bool isColumn, float spacing, Margins padding = default)
    {
        var stack = Node(parent, name);
        stack.Object.Add(new StackLayout
        {
            IsColumn = isColumn,
            Spacing = spacing,
            Padding = padding,
            Stretches = isColumn,
            Alignment = isColumn ? AnchorPoint.Top : AnchorPoint.Left,
        });
        return stack;
    }

    public static Element Shape(Element parent, string name, BoxStyle style)
    {
        var shape = Node(parent, name);
        shape.Object.Add(new Box { Style = style });
        return shape;
    }

    public static Image Icon(Element parent, string name, Sprite? sprite, Color? color = null) =>
        Node(parent, name).Object.Add(new Image { Sprite = sprite, Color = color ?? Color.White, IsHitTestable = false });

    /// <summary>The background of a full screen.</summary>
    public static void Backdrop(Element parent)
    {
        Shape(parent, "Sky", new BoxStyle { Fill = Color.Hex(0x2A6FD6), FillEnd = Color.Hex(0x14205C), FillAngle = 20f }).Fill()
            .Object.Require<Box>().HidesWorld = true;
        Beam(Palette.Teal, 0.5f).Pin(AnchorPoint.Top, 260f, 0f, 420f, 1080f);
        Beam(Palette.Sky, 0.4f).Pin(AnchorPoint.Top, 640f, 0f, 160f, 1080f);
        Node(parent, "Dots").Fill().Object.Add(new Halftone
        {
            Color = Palette.Ink with { A = 0.35f },
            Spacing = 34f,
            Reach = 0.55f,
            Direction = new Vector2(0.35f, -1f),
        });

        Element Beam(Color color, float opacity) =>
            Shape(parent, "Beam", new BoxStyle { Fill = color with { A = opacity }, FillEnd = color with { A = 0f }, Slant = 0.5f });
    }

    /// <summary>A centred 1920 x 1080 area that keeps a screen's layout together at other aspect ratios.</summary>
    public static Element ContentArea(Element parent) => Node(parent, "Board").Pin(AnchorPoint.Center, 0f, 0f, 1920f, 1080f);

    /// <summary>A panel with an optional title ribbon.</summary>
    public Element Panel(Element parent, string name, string? titleKey = null, Color? ribbon = null)
    {
        var panel = Shape(parent, name, new BoxStyle
        {
            Fill = Palette.Dusk with { A = 0.97f },
            FillEnd = Palette.Night with { A = 0.97f },
            Radius = 22f,
            Border = 3f,
            BorderColor = Palette.Steel,
            Outline = 6f,
            OutlineColor = Palette.Ink,
            ShadowColor = Palette.Ink with { A = 0.55f },
            ShadowOffset = new Vector2(10f, -12f),
        });
        var dots = Node(panel, "Dots").Fill(14f);
        dots.Object.Add(new Halftone
        {
            Color = Palette.Steel with { A = 0.3f },
            Spacing = 22f,
            Reach = 0.4f,
            Direction = new Vector2(0.5f, -1f),
        });
        dots.Object.Add(new LayoutHint { IsIgnored = true });
        if (titleKey is not null)
        {
            Ribbon(panel, titleKey, ribbon ?? Palette.Coral);
        }

        return panel;
    }

    public Label Text(Element parent, string name, TextRole role, string text = "")
    {
        var label = Node(parent, name).Object.Add<Label>();
        _texts.Apply(label, role);
        label.Text = text;
        return label;
    }

    public LocalizedFrase FindPhrase(string key) => phrases.GetFrase(key) ?? throw new ArgumentException($"There is no phrase '{key}'.");

    /// <summary>A localized label; with a null key, its view sets the phrase.</summary>
    public Label Phrase(Element parent, string name, TextRole role, string? key, string? parameter = null) =>
        Localized(Text(parent, name, role), key, parameter);

    /// <summary>A list row with an icon and a label on the left; children are laid out on the right.</summary>
    public Element Row(Element column, string key, Sprite? icon = null, Color? color = null)
    {
        var row = Stack(column, key, isColumn: false, 16f);
        row.SizeDelta = new Vector2(0f, 48f);
        if (icon is not null)
        {
            Icon(row, "Icon", icon, color).Element.SizeDelta = new Vector2(34f);
        }

        var label = Phrase(row, "Label", TextRole.Body, key);
        label.IsWrapped = false;
        label.Object.Add(new LayoutHint { Flexible = new Vector2(1f, 0f) });
        return row;
    }

    /// <summary>A button with a label and an optional icon; sized to its content unless positioned explicitly.</summary>
    public Button Button(
        Element parent, string name, ButtonStyleType style, string? key, Sprite? icon = null, ButtonSizeType size = ButtonSizeType.Large)
    {
        var measures = Style.GetButtonSizeConfig(size)!;
        var (button, appearance) = Clickable(parent, name);
        button.Element.SizeDelta = new Vector2(0f, measures.ButtonHeight);
        button.Object.Add(new StackLayout
        {
            Spacing = measures.FontSize * 0.4f,
            Padding = new Margins(measures.FontSize * 0.9f, 0f),
            Alignment = AnchorPoint.Center,
        });
        if (icon is not null)
        {
            var image = Icon(button.Element, "Icon", icon);
            image.Element.SizeDelta = new Vector2(measures.FontSize * 1.1f);
            appearance.TintedGraphics.Add(image);
        }

        var label = Node(button.Element, "Label").Object.Add<Label>();
        _texts.ApplyButton(label, measures.FontSize);
        appearance.TintedGraphics.Add(Localized(label, key, null));
        button.Object.Add(
            new ButtonTemplate { Config = Style, ButtonStyle = style, ButtonSize = size, Appearance = appearance, Text = label });
        return button;
    }

    /// <summary>A square, icon-only button.</summary>
    public Button IconButton(
        Element parent, string name, ButtonStyleType style, Sprite icon, ButtonSizeType size = ButtonSizeType.Large)
    {
        var side = Style.GetButtonSizeConfig(size)!.ButtonHeight;
        var (button, appearance) = Clickable(parent, name);
        button.Element.SizeDelta = new Vector2(side);
        var image = Icon(button.Element, "Icon", icon);
        image.Element.Fill(side * 0.24f);
        appearance.TintedGraphics.Add(image);
        button.Object.Add(
            new ButtonTemplate { Config = Style, ButtonStyle = style, ButtonSize = size, Appearance = appearance });
        return button;
    }

    public Slider Slider(Element parent, string name)
    {
        var root = Node(parent, name);
        root.SizeDelta = new Vector2(0f, 44f);
        root.Object.Add(new Box());
        var slider = root.Object.Add<Slider>();
        var track = Track(root, Palette.Teal, Palette.TealDeep, slider).Fill(new Margins(18f, 12f));
        var handle = Shape(track, "Handle", default);
        handle.Pin(AnchorPoint.Left, 0f, 0f, 40f, 48f);
        handle.Pivot = AnchorPoint.Center;
        slider.Handle = handle;
        var appearance = root.Object.Add(new ControlAppearance { Box = handle.Object.Require<Box>() });
        foreach (var (state, style) in ButtonStyles.StateStyles(ButtonStyleType.CTA))
        {
            appearance[state] = style with { Scale = 1f, Shift = default };
        }

        return slider;
    }

    /// <summary>A read-only bar, such as for health.</summary>
    public Slider ProgressBar(Element parent, string name, Color light, Color deep)
    {
        var root = Node(parent, name);
        root.SizeDelta = new Vector2(0f, 30f);
        var slider = root.Object.Add(new Slider { IsFocusable = false, IsInteractable = false });
        var track = Track(root, light, deep, slider).Fill();
        track.Object.Require<Box>().IsHitTestable = slider.Bar!.Object.Require<Box>().IsHitTestable = false;
        return slider;
    }

    /// <summary>A vertical scroll list; add items to its content element.</summary>
    public static ScrollList List(Element parent, string name, float spacing)
    {
        var view = Node(parent, name);
        // An invisible box that still receives pointer input.
        view.Object.Add<Box>();
        view.Object.Add<ClipMask>();
        var content = Stack(view, "Content", isColumn: true, spacing, new Margins(10f, 12f));
        content.AnchorMin = AnchorPoint.TopLeft;
        content.AnchorMax = AnchorPoint.TopRight;
        content.Pivot = AnchorPoint.Top;
        content.Object.Add(new ContentFitter { FitsHeight = true });
        return view.Object.Add(new ScrollList { Content = content });
    }

    /// <summary>A round notification badge with a number.</summary>
    public Label Badge(Element parent, string text)
    {
        var badge = Shape(parent, "Badge", new BoxStyle
        {
            Fill = Palette.Coral,
            FillEnd = Palette.CoralDeep,
            Radius = 19f,
            Outline = 4f,
            OutlineColor = Palette.Ink,
            Border = 2f,
            BorderColor = Palette.Paper,
        });
        badge.Pin(AnchorPoint.TopRight, -10f, -10f, 38f, 38f);
        badge.Object.Add(new LayoutHint { IsIgnored = true });
        var label = Text(badge, "Count", TextRole.Heading, text);
        label.Size = 22f;
        label.Alignment = AnchorPoint.Center;
        label.Element.Fill();
        return label;
    }

    private void Ribbon(Element panel, string titleKey, Color color)
    {
        var ribbon = Shape(panel, "Ribbon", new BoxStyle
        {
            Fill = ButtonStyles.Lighten(color, 0.12f),
            FillEnd = Color.Lerp(color, Palette.Ink, 0.25f),
            Slant = 0.2f,
            Radius = 8f,
            Outline = 5f,
            OutlineColor = Palette.Ink,
            ShadowColor = Palette.Ink,
            ShadowOffset = new Vector2(5f, -5f),
        });
        ribbon.Pin(AnchorPoint.TopLeft, 26f, -30f, 0f, 62f);
        ribbon.Object.Add(new LayoutHint { IsIgnored = true });
        ribbon.Object.Add(new StackLayout { Padding = new Margins(30f, 0f), Alignment = AnchorPoint.Left });
        ribbon.Object.Add(new ContentFitter { FitsWidth = true });
        var title = Phrase(ribbon, "Title", TextRole.Title, titleKey);
        title.IsWrapped = false;
        title.Size = 38f;
        title.Outline = 7f;
        title.ShadowColor = Color.Clear;
    }

    private static Element Track(Element root, Color light, Color deep, Slider slider)
    {
        var track = Shape(root, "Track", new BoxStyle
        {
            Fill = Palette.Ink,
            FillEnd = Palette.Night,
            Radius = 9f,
            Slant = 0.2f,
            Outline = 4f,
            OutlineColor = Palette.Ink,
        });
        var bar = Shape(track, "Bar", new BoxStyle
        {
            Fill = light,
            FillEnd = deep,
            Radius = 7f,
            Slant = 0.2f,
            Border = 2f,
            BorderColor = ButtonStyles.Lighten(light, 0.5f),
        });
        bar.Fill();
        slider.Bar = bar;
        return track;
    }

    private static (Button Button, ControlAppearance Appearance) Clickable(Element parent, string name)
    {
        var element = Node(parent, name);
        var box = element.Object.Add<Box>();
        return (element.Object.Add<Button>(), element.Object.Add(new ControlAppearance { Box = box }));
    }

    private Label Localized(Label label, string? key, string? parameter)
    {
        label.Object.Add(new LocalizedCanvasTextController { Database = phrases, Key = key, Parameter = parameter });
        return label;
    }
}
