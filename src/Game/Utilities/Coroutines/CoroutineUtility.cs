using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Coroutines;

/// <summary>Delayed calls with the action first, and movement along a curve.</summary>
public static class CoroutineUtility
{
    public static IEnumerator WaitAndStartCoroutine(Action act, float delay) => CoroutineExtention.WaitAndStart(delay, act);

    public static void WaitAndStart(Component behaviour, Action act, float delay) => behaviour.WaitAndStart(delay, act);

    /// <summary>Moves an object vertically along a curve, relative to its height when the coroutine starts.</summary>
    public static IEnumerator MoveYAxis(SceneObject body, float duration, float offset, Curve curve)
    {
        var startY = body.Position.Y;
        for (var time = 0f; time < duration; time += Runtime.Current.Clock.FrameTime)
        {
            body.Position = body.Position.WithY(startY + curve.Evaluate(time / duration) * offset);
            yield return null;
        }
    }
}
