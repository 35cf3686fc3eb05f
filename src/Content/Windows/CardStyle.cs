using System.Numerics;
using Skyline.Engine.Numerics;
using Skyline.Engine.Windows;
using Skyline.Engine.Windows.Controls;

namespace Skyline.Content.Windows;

/// <summary>Style of selectable list cards: muted until hovered, then tinted with their content's colour.</summary>
public static class CardStyle
{
    public static void Apply(ControlLook look, Color color)
    {
        var normal = new BoxStyle
        {
            Fill = Color.Lerp(Palette.Dusk, color, 0.16f),
            FillEnd = Palette.Night,
            FillAngle = 90f,
            Radius = 16f,
            Border = 3f,
            BorderColor = Color.Lerp(Palette.Steel, color, 0.4f),
            Outline = 4f,
            OutlineColor = Palette.Ink,
        };
        var near = normal with
        {
            Fill = Color.Lerp(Palette.Dusk, color, 0.45f),
            FillEnd = Palette.Dusk,
            BorderColor = ButtonStyles.Lit(color, 0.3f),
        };
        look[ControlState.Normal] = new ControlStyle(normal);
        look[ControlState.Hovered] = new ControlStyle(near) { Scale = 1.015f };
        look[ControlState.Focused] = new ControlStyle(near with { Outline = 6f, OutlineColor = Palette.Paper }) { Scale = 1.015f };
        look[ControlState.Pressed] = new ControlStyle(near) { Scale = 0.985f };
        look[ControlState.Disabled] = new ControlStyle(normal with { Fill = Palette.Night, BorderColor = Palette.Dusk });
    }
}
