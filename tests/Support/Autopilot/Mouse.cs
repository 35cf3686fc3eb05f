using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Clicks controls, where the way to them by gamepad would depend on the layout.</summary>
internal static class Mouse
{
    public static IEnumerator Click(Component control)
    {
        var (input, element) = (Runtime.Current.Input, control.Object.Require<Element>());
        input.MovePointer(element.ToScreen(element.Rect.Center), Vector2.Zero);
        yield return null;
        input.Set(MouseButton.Left, true);
        yield return Wait.RealSeconds(0.06f);
        input.Set(MouseButton.Left, false);
    }
}
