using Skyline.Engine.Input;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Shapes;
using Skyline.Presentation.Input;

namespace Skyline.Content.Ui.Kit.Icons;

/// <summary>Icons of the inputs that have no name printed on them: mouse buttons and the d-pad.</summary>
public sealed class GlyphIcons
{
    private const string MouseBody = "M50 6 Q80 6 80 38 L80 62 Q80 94 50 94 Q20 94 20 62 L20 38 Q20 6 50 6 Z";
    private const string Cross = "M35 6 L65 6 L65 35 L94 35 L94 65 L65 65 L65 94 L35 94 L35 65 L6 65 L6 35 L35 35 Z";

    private readonly Sprite _leftMouse = Mouse("Left mouse button", "M50 6 L50 50 L20 50 L20 38 Q20 6 50 6 Z");
    private readonly Sprite _rightMouse = Mouse("Right mouse button", "M50 6 Q80 6 80 38 L80 50 L50 50 Z");
    private readonly Sprite _up = DirectionPad("D-pad up", "M50 2 L82 38 L65 38 L65 56 L35 56 L35 38 L18 38 Z");
    private readonly Sprite _down = DirectionPad("D-pad down", "M50 98 L82 62 L65 62 L65 44 L35 44 L35 62 L18 62 Z");
    private readonly Sprite _left = DirectionPad("D-pad left", "M2 50 L38 82 L38 65 L56 65 L56 35 L38 35 L38 18 Z");
    private readonly Sprite _right = DirectionPad("D-pad right", "M98 50 L62 82 L62 65 L44 65 L44 35 L62 35 L62 18 Z");

    /// <summary>Null for an input that is shown by its name.</summary>
    public Sprite? Find(KeyboardInputControl control) => control switch
    {
        { Mouse: MouseButton.Left } => _leftMouse,
        { Mouse: MouseButton.Right } => _rightMouse,
        { Pad: PadButton.DirectionUp } => _up,
        { Pad: PadButton.DirectionDown } => _down,
        { Pad: PadButton.DirectionLeft } => _left,
        { Pad: PadButton.DirectionRight } => _right,
        _ => null,
    };

    private static VectorSprite Mouse(string name, string button) =>
        new VectorSprite(name, 100f, 100f).Fill(MouseBody, Palette.Paper).Fill(button, Palette.Coral).Stroke(MouseBody, 8f, Palette.Ink)
            .Stroke("M50 6 L50 50 M20 50 L80 50", 6f, Palette.Ink);

    /// <summary>Only the arrow is bright, as all four crosses look alike from a sofa.</summary>
    private static VectorSprite DirectionPad(string name, string arrow) => new VectorSprite(name, 100f, 100f)
        .Stroke(Cross, 10f, Palette.Ink).Fill(Cross, Palette.Slate).Stroke(arrow, 12f, Palette.Ink).Fill(arrow, Palette.Paper);
}
