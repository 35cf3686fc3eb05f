using System.Numerics;
using Raylib_cs;
using Skyline.Engine.Input;
using MouseButton = Skyline.Engine.Input.MouseButton;

namespace Skyline.Engine.Desktop.Debugging;

/// <summary>Rows of text and buttons, drawn and clicked in one pass. It reads the engine's input, so scripts can work it too.</summary>
internal sealed class ImmediateGui(InputSystem input)
{
    public const int RowHeight = 26;

    private const int FontSize = 20;
    private const int Padding = 6;

    private static readonly Color ButtonColor = new(45, 75, 115);
    private static readonly Color HoverColor = new(70, 120, 185);

    private Rectangle _area;
    private Vector2 _pointer;

    /// <summary>Where the next control goes, in pixels from the upper left corner.</summary>
    public Vector2 Cursor { get; private set; }

    public InputSystem Input => input;

    /// <summary>Whether the pointer is over the control drawn last.</summary>
    public bool IsHovered { get; private set; }

    /// <summary>Controls outside the area are neither seen nor clicked.</summary>
    public void Begin(Rectangle area, float scroll = 0f)
    {
        _area = area;
        Cursor = new Vector2(area.X, area.Y - scroll);
        _pointer = input.CapturesPointer ? -Vector2.One : input.Pointer with { Y = Raylib.GetRenderHeight() - input.Pointer.Y };
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableScissorTest();
        Rlgl.Scissor((int)area.X, Raylib.GetRenderHeight() - (int)(area.Y + area.Height), (int)area.Width, (int)area.Height);
    }

    public static void End()
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableScissorTest();
    }

    public void NewRow(int indent = 0) => Cursor = new Vector2(_area.X + indent, Cursor.Y + RowHeight);

    public void Label(string text, Color? color = null) => Draw(text, Place(text), color ?? Color.White);

    public bool Button(string text, Color? color = null)
    {
        var box = Place(text);
        IsHovered = Raylib.CheckCollisionPointRec(_pointer, box) && Raylib.CheckCollisionPointRec(_pointer, _area);
        Raylib.DrawRectangleRec(box, IsHovered ? HoverColor : ButtonColor);
        Draw(text, box, color ?? Color.White);
        return IsHovered && input.WasPressed(MouseButton.Left);
    }

    /// <summary>Small text over as many rows as it needs.</summary>
    public void Paragraph(string text, Color color)
    {
        const int size = FontSize / 2;
        foreach (var line in text.Split('\n').SelectMany(line => line.Chunk(Math.Max((int)_area.Width / 6, 1))))
        {
            if (Cursor.Y > _area.Y - size && Cursor.Y < _area.Y + _area.Height)
            {
                Raylib.DrawText(new string(line), (int)_area.X, (int)Cursor.Y, size, color);
            }

            Cursor += new Vector2(0f, size + 2f);
        }
    }

    private static void Draw(string text, Rectangle box, Color color) =>
        Raylib.DrawText(text, (int)box.X + Padding, (int)box.Y + 2, FontSize, color);

    private Rectangle Place(string text)
    {
        var box = new Rectangle(Cursor, Raylib.MeasureText(text, FontSize) + 2 * Padding, RowHeight - 2);
        Cursor += new Vector2(box.Width + 2f, 0f);
        return box;
    }
}
