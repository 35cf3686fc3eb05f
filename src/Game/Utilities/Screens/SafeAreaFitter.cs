using System.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.Utilities.Screens;

/// <summary>Keeps a UI element inside the safe area; refits when the screen orientation changes.</summary>
public abstract class SafeAreaFitter : Component
{
    private bool _wasVertical;

    protected override void OnCreated() => Refit();

    protected override void OnFrame()
    {
        if (_wasVertical != ScreenOrientationUtility.IsVertical)
        {
            Refit();
        }
    }

    protected abstract void Fit();

    /// <summary>Anchors an element to the safe area along the axes marked 1, and to the whole screen along those marked 0.</summary>
    protected static void Anchor(Element element, Vector2 axes)
    {
        var (area, screen) = (Runtime.Ui.SafeArea, Runtime.Ui.ScreenSize);
        element.AnchorMin = area.Min / screen * axes;
        element.AnchorMax = Vector2.Lerp(Vector2.One, area.Max / screen, axes);
    }

    private void Refit()
    {
        _wasVertical = ScreenOrientationUtility.IsVertical;
        Fit();
    }
}
