using System.Numerics;
using Skyline.Engine.Windows.Painting;

namespace Skyline.Engine.Windows;

/// <summary>What the drawing side sees of a canvas.</summary>
public interface IPaintedCanvas
{
    /// <summary>
    /// In screen canvases positions are pixels from the top left corner, y down. In world canvases they are canvas units,
    /// which <see cref="World"/> takes into the world.
    /// </summary>
    PaintList Paint { get; }

    /// <summary>True for a canvas that stands in the world and is seen through its cameras.</summary>
    bool IsInWorld { get; }

    /// <summary>Takes a painted position (x, y, 0) into the world; the identity on the screen.</summary>
    Matrix4x4 World { get; }

    /// <summary>The layer that cameras select a board in the world by.</summary>
    int Layer { get; }

    /// <summary>True where things of the world that stand before the canvas hide it.</summary>
    bool IsHiddenByWorld { get; }
}
