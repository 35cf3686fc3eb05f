using System.Numerics;

namespace Skyline.Engine.Windows.Controls;

/// <summary>A mouse or a finger, and the control that it holds. Places are pixels from the screen's lower left corner.</summary>
public sealed class Pointer(int id)
{
    public int Id { get; } = id;

    public Vector2 Place { get; internal set; }

    /// <summary>How far it moved since the frame before.</summary>
    public Vector2 Moved { get; internal set; }

    public Vector2 PressPlace { get; internal set; }

    public bool IsDown { get; internal set; }

    /// <summary>True while it lies over something that takes pointers, so that the game below leaves it alone.</summary>
    public bool IsOverWindow { get; internal set; }

    public bool IsDragging { get; internal set; }

    internal Vector2 NextPlace { get; set; }

    internal bool IsNextDown { get; set; }

    internal bool WasTapped { get; set; }

    internal bool IsGone { get; set; }

    internal Control? Over { get; set; }

    internal Control? Held { get; set; }
}
