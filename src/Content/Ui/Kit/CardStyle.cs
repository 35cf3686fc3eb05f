using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;

namespace Skyline.Content.Ui.Kit;

/// <summary>Style of selectable list cards: muted until hovered, then tinted with their content's colour.</summary>
public static class CardStyle
{
    public static void Apply(ControlAppearance appearance, Color color)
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
            BorderColor = ButtonStyles.Lighten(color, 0.3f),
        };
        appearance[ControlState.Normal] = new ControlStyle(normal);
        appearance[ControlState.Hovered] = new ControlStyle(near) { Scale = 1.015f };
        appearance[ControlState.Focused] = new ControlStyle(near with { Outline = 6f, OutlineColor = Palette.Paper }) { Scale = 1.015f };
        appearance[ControlState.Pressed] = new ControlStyle(near) { Scale = 0.985f };
        appearance[ControlState.Disabled] = new ControlStyle(normal with { Fill = Palette.Night, BorderColor = Palette.Dusk });
    }
}
