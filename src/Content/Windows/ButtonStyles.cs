using System.Numerics;
using Skyline.Engine.Numerics;
using Skyline.Engine.Windows;
using Skyline.Engine.Windows.Controls;

namespace Skyline.Content.Windows;

/// <summary>The looks of buttons: cut-out comic shapes that lift toward the player and give way under a press.</summary>
public static class ButtonStyles
{
    private const float Rise = 7f;

    /// <summary>Gives a control the looks of all its states.</summary>
    public static void Apply(ControlLook look, ButtonTone tone, float slant = 0.14f)
    {
        var (light, deep, ink) = tone switch
        {
            ButtonTone.Main => (Palette.Sun, Palette.SunDeep, Palette.Ink),
            ButtonTone.Second => (Palette.Teal, Palette.TealDeep, Palette.Ink),
            ButtonTone.Claim => (Palette.Lime, Palette.LimeDeep, Palette.Ink),
            ButtonTone.Cancel => (Palette.Coral, Palette.CoralDeep, Palette.Paper),
            _ => (Color.Hex(0x5B6BD6), Color.Hex(0x3743A0), Palette.Paper),
        };
        var normal = new BoxStyle
        {
            Fill = light,
            FillEnd = deep,
            Radius = 12f,
            Slant = slant,
            Border = 3f,
            BorderColor = Lit(light, 0.45f),
            Outline = 5f,
            OutlineColor = Palette.Ink,
            ShadowColor = Palette.Ink,
            ShadowOffset = new Vector2(0f, -Rise),
        };
        look[ControlState.Normal] = new ControlStyle(normal) { Text = ink };
        var near = normal with { Fill = Lit(light, 0.3f), FillEnd = Lit(deep, 0.18f), BorderColor = Palette.Paper };
        look[ControlState.Hovered] = new ControlStyle(near)
        {
            Text = ink,
            Scale = 1.04f,
        };
        look[ControlState.Focused] = new ControlStyle(normal with
        {
            Fill = Lit(light, 0.3f),
            FillEnd = Lit(deep, 0.18f),
            BorderColor = Palette.Ink,
            Outline = 7f,
            OutlineColor = Palette.Paper,
        })
        {
            Text = ink,
            Scale = 1.05f,
        };
        look[ControlState.Pressed] = new ControlStyle(normal with { Fill = deep, FillEnd = light, ShadowOffset = default })
        {
            Text = ink,
            Scale = 0.98f,
            Shift = new Vector2(0f, -Rise),
        };
        look[ControlState.Disabled] = new ControlStyle(normal with
        {
            Fill = Color.Hex(0x3A4272),
            FillEnd = Color.Hex(0x2C3359),
            BorderColor = Color.Hex(0x4A5288),
            ShadowOffset = new Vector2(0f, -3f),
        })
        {
            Text = Color.Hex(0x7E88BD),
        };
    }

    /// <summary>A colour brought nearer to white.</summary>
    public static Color Lit(Color color, float share) => Color.Lerp(color, Color.White, share);
}
