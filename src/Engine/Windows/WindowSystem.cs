using System.Numerics;
using Skyline.Engine.Running;

namespace Skyline.Engine.Windows;

/// <summary>All canvases of the running game: lays them out and paints them once a frame, before drawing.</summary>
public sealed class WindowSystem
{
    private readonly List<IPaintedCanvas> _canvases = [];

    internal WindowSystem(Runtime runtime)
    {
    }

    /// <summary>The size of the window's picture in pixels, which the drawing side sets before each frame.</summary>
    public Vector2 ScreenSize { get; set; } = new(1280f, 720f);

    /// <summary>What is to be drawn, in this order: canvases in the world first, then those on the screen, the topmost last.</summary>
    public IReadOnlyList<IPaintedCanvas> Canvases => _canvases;
}
