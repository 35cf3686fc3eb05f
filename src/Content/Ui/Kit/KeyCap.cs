using System.Numerics;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Input;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Presentation.Input;
using Skyline.Ui.Hud.Input;

namespace Skyline.Content.Ui.Kit;

/// <summary>Draws the key, mouse button or gamepad button of an input action.</summary>
public sealed class KeyCap : InputGlyph
{
    private const float Height = 36f;

    /// <summary>With the lower edge of its button.</summary>
    private const float Overlap = 6f;

    private static readonly BoxStyle KeyStyle = new()
    {
        Fill = Palette.Paper, FillEnd = Palette.Mist, Radius = 8f, Outline = 3f, OutlineColor = Palette.Ink,
        ShadowColor = Palette.Ink, ShadowOffset = new Vector2(0f, -3f),
    };

    private GlyphIcons _icons = null!;
    private Box _box = null!;
    private Label _label = null!;
    private Image _image = null!;

    public Element Element => _box.Element;

    /// <summary>A glyph that is as wide as its key's name.</summary>
    public static KeyCap Create(UiKit kit, Element parent, params IReadOnlyList<string> actions)
    {
        var root = UiKit.Node(parent, "Key");
        root.SizeDelta = new Vector2(Height);
        var cap = root.Object.Add(new KeyCap { Actions = actions, _icons = kit.Icons.Glyphs });
        cap._box = root.Object.Add(new Box { IsHitTestable = false });
        cap._label = kit.Text(root, "Name", TextRole.Heading);
        cap._label.Size = 22f;
        cap._label.Color = Palette.Ink;
        cap._label.IsWrapped = false;
        cap._label.Alignment = AnchorPoint.Center;
        cap._label.Element.Fill();
        cap._image = UiKit.Icon(root, "Icon", null);
        return cap;
    }

    /// <summary>Gives a button a key, and shows that key at the button's lower edge.</summary>
    public static void AddShortcut(UiKit kit, Button button, string action, bool isFallback = false)
    {
        button.Object.Add(new ButtonShortcut { Action = action, IsFallback = isFallback });
        AddBelow(kit, button, action);
    }

    /// <summary>Shows at an answer's lower edge the key that gives it, while it is the focused one.</summary>
    public static KeyCap AddAnswer(UiKit kit, Button button)
    {
        var cap = AddBelow(kit, button, InputActions.Submit);
        button.Object.Add(new FocusMark { Mark = cap.Object });
        return cap;
    }

    /// <summary>Keeps its size, and its place at the lower edge of a button that is drawn at another scale.</summary>
    public void Counter(float scale)
    {
        Object.LocalScale = new Vector3(1f / scale);
        Element.AnchoredPosition = new Vector2(0f, (Overlap - Height) / scale);
    }

    protected override void Show(KeyboardInputControl? control)
    {
        var icon = control is null ? null : _icons.Find(control);
        var text = control is null || icon is not null ? "" : NameOf(control);
        _image.Sprite = icon;
        _image.Element.Fill(control?.Pad is null ? -5f : -11f);
        _label.Text = text;
        _box.Style = text == "" ? default : StyleOf(control!);
        Element.SizeDelta = new Vector2(Math.Max(Height, 16f + text.Length * 12f), Height);
    }

    private static KeyCap AddBelow(UiKit kit, Button button, string action)
    {
        var cap = Create(kit, button.Element, action);
        cap.Element.Pin(AnchorPoint.Bottom, 0f, Overlap - Height, Height, Height);
        cap.Object.Add(new LayoutHint { IsIgnored = true });
        return cap;
    }

    private static BoxStyle StyleOf(KeyboardInputControl control) => control.Pad switch
    {
        null => KeyStyle,
        PadButton.South => Round(Palette.Lime),
        PadButton.East => Round(Palette.Coral),
        PadButton.West => Round(Palette.Sky),
        PadButton.North => Round(Palette.Sun),
        _ => Round(Palette.Paper),
    };

    private static BoxStyle Round(Color color) => KeyStyle with { Fill = color, FillEnd = null, Radius = Height / 2f };

    private string NameOf(KeyboardInputControl control) => control switch
    {
        { Pad: PadButton.South } => "A",
        { Pad: PadButton.East } => "B",
        { Pad: PadButton.West } => "X",
        { Pad: PadButton.North } => "Y",
        { Pad: PadButton.LeftShoulder } => "LB",
        { Pad: PadButton.RightShoulder } => "RB",
        { Pad: PadButton.LeftTrigger } => "LT",
        { Pad: PadButton.RightTrigger } => "RT",
        { Pad: PadButton.LeftStick } => "LS",
        { Pad: PadButton.RightStick } => "RS",
        { Key: >= Key.Zero and <= Key.Nine and var digit } => $"{digit - Key.Zero}",
        { Key: >= Key.A and <= Key.Z and var letter } => LabelOf(letter),
        { Key: Key.Escape } => "Esc",
        { Key: Key.LeftShift or Key.RightShift } => "Shift",
        { Key: Key.LeftControl or Key.RightControl } => "Ctrl",
        { Key: Key.LeftAlt or Key.RightAlt } => "Alt",
        _ => $"{control.Key}{control.Mouse}{control.Pad}",
    };

    private string LabelOf(Key letter)
    {
        var label = Runtime.Input.KeyLabels[letter - Key.A];
        return _label.Font.File.Has(label) ? $"{label}" : $"{letter}";
    }
}
