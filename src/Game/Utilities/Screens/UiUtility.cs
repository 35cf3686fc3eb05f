using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Layout;

namespace Skyline.Utilities.Screens;

/// <summary>Projects world positions onto a screen canvas.</summary>
public static class UiUtility
{
    private static readonly Vector3 FarOffScreen = new(1500f, 2000f, 0f);

    /// <summary>The position in pixels; z is 1 in front of the camera and -1 behind it.</summary>
    public static Vector3 WorldToUISpace(Canvas? parentCanvas, Vector3 worldPos, Camera? cam)
    {
        if (parentCanvas is null || cam is null)
        {
            return FarOffScreen;
        }

        var viewport = cam.WorldToViewport(worldPos);
        var local = parentCanvas.Rect.Min + viewport.AsVector2() * parentCanvas.Size;
        return parentCanvas.Object.ToWorld(new Vector3(local, 0f)) with { Z = viewport.Z > 0f ? 1f : -1f };
    }

    /// <summary>Moves an element toward a screen position; the speed is in canvas units per sixtieth of a second.</summary>
    public static void MoveTowards(SceneObject element, Canvas canvas, Vector3 position, float speed)
    {
        // Unscaled, because the camera keeps moving during slow motion.
        var step = speed * canvas.PixelsPerUnit * Runtime.Current.Clock.UnscaledFrameTime * 60f;
        element.Position = Maths.MoveTowards(element.Position, position with { Z = 0f }, step);
    }

    public static void RefreshLayoutGroup(LayoutGroup item) => item.Element.LayoutNow();
}
