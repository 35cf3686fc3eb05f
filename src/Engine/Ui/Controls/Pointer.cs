using System.Numerics;

namespace Skyline.Engine.Ui.Controls;

/// <summary>A mouse or a finger, and the control it has captured. Positions are pixels from the screen's lower left corner.</summary>
public sealed class Pointer(int id)
{
    public int Id { get; } = id;

    public Vector2 Position { get; internal set; }

    /// <summary>Movement since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    public bool IsDown { get; internal set; }

    /// <summary>True while over a hit-testable element, so gameplay can ignore it.</summary>
    public bool IsOverUi { get; internal set; }

    public bool IsDragging { get; internal set; }

    internal Vector2 NextPosition { get; set; }

    internal bool IsNextDown { get; set; }

    internal bool WasTapped { get; set; }

    internal bool IsRemoved { get; set; }

    internal Control? Hovered { get; set; }

    internal Control? Held { get; set; }
}
