/*
 * Gives the UI tests a Runtime with a manual time source, a canvas and short ways to add elements,
 * play frames and send pointer input. A test adds elements with Put, calls Frame to have them laid
 * out and painted, and reads the results. Units match pixels at the default size; other screen
 * sizes are scaled.
 */
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Input;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Ui;

/// <summary>A running game with one empty canvas whose units are pixels.</summary>
internal sealed class UiFixture : IDisposable
{
    /// <summary>
    /// Declared before Runtime because initializers run in textual order, so the log exists when
    /// the runtime is built.
    /// </summary>
    private readonly LogLines _log = new();

    public UiFixture(float width = 1920f, float height = 1080f)
    {
        Runtime.Ui.ScreenSize = new Vector2(width, height);
        var root = new SceneObject("Canvas");
        Canvas = root.Add<Canvas>();
        Runtime.Scenes.Add(root);
        // Lays out the canvas, so that its Size can be read right after construction.
        Frame();
    }

    public Runtime Runtime { get; } = new(new ManualTimeSource());

    public Canvas Canvas { get; }

    public IReadOnlyList<string> Errors => _log;

    /// <summary>A visible element with its lower left corner at a position in its parent.</summary>
    public Element Put(string name, float x, float y, float width, float height, Element? parent = null, params Component[] parts)
    {
        var tree = new SceneObject(name);
        var element = tree.Add(new Element
        {
            AnchorMin = Vector2.Zero,
            AnchorMax = Vector2.Zero,
            Pivot = Vector2.Zero,
            AnchoredPosition = new Vector2(x, y),
            SizeDelta = new Vector2(width, height),
        });
        tree.Add<Box>();
        Array.ForEach(parts, part => tree.Add(part));
        // The tree joins the scene complete with its components; its layout follows with the next
        // Frame or LayoutNow.
        Runtime.Scenes.Add(tree, (parent ?? Canvas).Object);
        return element;
    }

    public void Frame(float seconds = 1f / 60f) => Runtime.Frame(seconds);

    /// <summary>Moves the mouse, or a finger, pressed or not, and plays a frame.</summary>
    public void Point(float x, float y, bool isDown, int pointer = 0)
    {
        if (pointer == 0)
        {
            Runtime.Input.MovePointer(new Vector2(x, y), default);
            Runtime.Input.Set(MouseButton.Left, isDown);
        }
        else
        {
            Runtime.Ui.SetPointer(pointer, new Vector2(x, y), isDown);
        }

        Frame();
    }

    public void Click(float x, float y)
    {
        // Press and release need a frame each, or the UI would not see the button down.
        Point(x, y, isDown: true);
        Point(x, y, isDown: false);
    }

    public void Dispose()
    {
        Runtime.Dispose();
        _log.Dispose();
    }
}
