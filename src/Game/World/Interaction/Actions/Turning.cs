using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.World.Interaction.Actions;

/// <summary>Turns an object over time, for the steps that do so.</summary>
public static class Turning
{
    public static Task Face(SceneObject turned, Vector3 point, float duration, CancellationToken token) =>
        Turn(turned, Maths.LookRotation((point - turned.Position).Flat()), duration, token);

    /// <summary>Stops where it is once it is cancelled: the next turn may have begun.</summary>
    public static async Task Turn(SceneObject turned, Quaternion target, float duration, CancellationToken token = default)
    {
        var start = turned.Rotation;
        for (var time = 0f; time < duration && !token.IsCancellationRequested; time += Runtime.Current.Clock.FrameTime)
        {
            turned.Rotation = Quaternion.Lerp(start, target, time / duration);
            await Runtime.Current.Tasks.NextFrame();
        }
    }
}
