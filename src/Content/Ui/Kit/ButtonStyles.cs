using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.Common.Styles;

namespace Skyline.Content.Ui.Kit;

/// <summary>Button styles: comic cut-outs that rise on hover and sink when pressed.</summary>
public static class ButtonStyles
{
    private const float Rise = 7f;

    /// <summary>The style of every button and popup in the game.</summary>
    public static UserInterfaceStyleConfig Create() => new()
    {
        ButtonStyles = [.. Enum.GetValues<ButtonStyleType>().Select(static type => new ButtonStyleConfig(type, StateStyles(type)))],
        ButtonSizes = [new(ButtonSizeType.Small, 60f, 27f), new(ButtonSizeType.Large, 80f, 36f)],
        ViewSizes = [new(ViewSizeType.Small, 360f, 760f), new(ViewSizeType.Medium, 560f, 960f), new(ViewSizeType.Large, 820f, 1400f)],
    };

    /// <summary>A control's style for each of its states.</summary>
    public static Dictionary<ControlState, ControlStyle> StateStyles(ButtonStyleType type, float slant = 0.14f)
    {
        var (light, deep, ink) = type switch
        {
            ButtonStyleType.CTA => (Palette.Sun, Palette.SunDeep, Palette.Ink),
            ButtonStyleType.SubCTA => (Palette.Teal, Palette.TealDeep, Palette.Ink),
            ButtonStyleType.Claim => (Palette.Lime, Palette.LimeDeep, Palette.Ink),
            ButtonStyleType.Cancel => (Palette.Coral, Palette.CoralDeep, Palette.Paper),
            ButtonStyleType.Disable => (Palette.Slate, Palette.SlateDeep, Palette.Mist),
            _ => (Palette.Iris, Palette.IrisDeep, Palette.Paper),
        };
        var normal = new BoxStyle
        {
            Fill = light,
            FillEnd = deep,
            Radius = 12f,
            Slant = slant,
            Border = 3f,
            BorderColor = Lighten(light, 0.45f),
            Outline = 5f,
            OutlineColor = Palette.Ink,
            ShadowColor = Palette.Ink,
            ShadowOffset = new Vector2(0f, -Rise),
        };
        var near = normal with { Fill = Lighten(light, 0.3f), FillEnd = Lighten(deep, 0.18f), BorderColor = Palette.Paper };
        var focused = near with { BorderColor = Palette.Ink, Outline = 7f, OutlineColor = Palette.Paper };
        var pressed = normal with { Fill = deep, FillEnd = light, ShadowOffset = default };
        var disabled = normal with
        {
            Fill = Palette.Slate,
            FillEnd = Palette.SlateDeep,
            BorderColor = Lighten(Palette.Slate, 0.1f),
            ShadowOffset = new Vector2(0f, -3f),
        };
        return new Dictionary<ControlState, ControlStyle>
        {
            [ControlState.Normal] = new(normal) { Text = ink },
            [ControlState.Hovered] = new(near) { Text = ink, Scale = 1.04f },
            [ControlState.Focused] = new(focused) { Text = ink, Scale = 1.05f },
            [ControlState.Pressed] = new(pressed) { Text = ink, Scale = 0.98f, Shift = new Vector2(0f, -Rise) },
            [ControlState.Disabled] = new(disabled) { Text = Lighten(Palette.Slate, 0.35f) },
        };
    }

    /// <summary>Blends a colour toward white.</summary>
    public static Color Lighten(Color color, float share) => Color.Lerp(color, Color.White, share);
}
