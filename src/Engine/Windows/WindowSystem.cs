using System.Numerics;
using Skyline.Engine.Running;
using Skyline.Engine.Windows.Painting;

namespace Skyline.Engine.Windows;

/// <summary>All canvases of the running game: lays them out and paints them once a frame, before drawing.</summary>
public sealed class WindowSystem
{
    private readonly List<Canvas> _canvases = [];
    private readonly Atlas _atlas = new();
    private readonly Brush _brush;

    internal WindowSystem(Runtime runtime)
    {
        _brush = new Brush(_atlas);
        runtime.On(FramePhase.Layout, Update);
    }

    /// <summary>The size of the window's picture in pixels, which the drawing side sets before each frame.</summary>
    public Vector2 ScreenSize { get; set; } = new(1280f, 720f);

    /// <summary>What is to be drawn, in this order: canvases in the world first, then those on the screen, the topmost last.</summary>
    public IReadOnlyList<IPaintedCanvas> Canvases => _canvases;

    internal void Add(Canvas canvas)
    {
        _canvases.Add(canvas);
        SortCanvases();
    }

    internal void Remove(Canvas canvas) => _canvases.Remove(canvas);

    internal void SortCanvases()
    {
        // An insertion sort, because canvases of the same order have to stay as they came.
        for (var i = 1; i < _canvases.Count; i++)
        {
            for (var k = i; k > 0 && Height(_canvases[k]) < Height(_canvases[k - 1]); k--)
            {
                (_canvases[k], _canvases[k - 1]) = (_canvases[k - 1], _canvases[k]);
            }
        }

        static long Height(Canvas canvas) => canvas.Order + (canvas.IsInWorld ? 0L : 1L << 40);
    }

    private void Update()
    {
        foreach (var canvas in _canvases)
        {
            canvas.Update(_brush, _atlas);
        }
    }
}
