using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Traversal.Swinging;

/// <summary>Shows a developer where a swing has been, frame by frame.</summary>
internal static class SwingTrail
{
    private const float MarkLength = 0.1f;

    public static void Mark(Vector3 position, float seconds)
    {
        var mark = Runtime.Current.Scenes.Add(new SceneObject("SwingTrail") { Position = position });
        mark.Add(new Line { Colors = new Gradient((0f, new Color(1f, 0f, 1f))) }).Set(position, position - Maths.Up * MarkLength);
        Runtime.Current.Coroutines.Start(CoroutineExtention.WaitAndStart(seconds, mark.Destroy));
    }
}
