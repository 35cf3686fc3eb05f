using System.Numerics;
using Skyline.Engine.Ui.Batching;

namespace Skyline.Engine.Ui;

/// <summary>The renderer's view of a canvas.</summary>
public interface IRenderedCanvas
{
    /// <summary>
    /// In screen canvases positions are pixels from the top left corner, y down. In world canvases they are canvas units,
    /// which <see cref="World"/> takes into the world.
    /// </summary>
    UiDrawList DrawList { get; }

    /// <summary>True for a world-space canvas, rendered by the scene cameras.</summary>
    bool IsInWorld { get; }

    /// <summary>Transforms a vertex (x, y, 0) to world space; the identity in screen space.</summary>
    Matrix4x4 World { get; }

    /// <summary>The camera culling layer of a world-space canvas.</summary>
    int Layer { get; }

    /// <summary>Whether scene geometry occludes the canvas.</summary>
    bool IsDepthTested { get; }
}
