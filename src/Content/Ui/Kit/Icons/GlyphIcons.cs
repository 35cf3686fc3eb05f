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
    private readonly Sprite _up = DirectionPad("D-pad up", "M35 6 L65 6 L65 35 L50 50 L35 35 Z");
    private readonly Sprite _down = DirectionPad("D-pad down", "M35 94 L65 94 L65 65 L50 50 L35 65 Z");
    private readonly Sprite _left = DirectionPad("D-pad left", "M6 35 L6 65 L35 65 L50 50 L35 35 Z");
    private readonly Sprite _right = DirectionPad("D-pad right", "M94 35 L94 65 L65 65 L50 50 L65 35 Z");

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
        Highlighted(name, MouseBody, button).Stroke("M50 6 L50 50 M20 50 L80 50", 6f, Palette.Ink);

    private static VectorSprite DirectionPad(string name, string arm) => Highlighted(name, Cross, arm);

    private static VectorSprite Highlighted(string name, string body, string part) => new VectorSprite(name, 100f, 100f)
        .Fill(body, Palette.Paper).Fill(part, Palette.Coral).Stroke(body, 8f, Palette.Ink);
}
