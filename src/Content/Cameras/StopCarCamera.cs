using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Cameras;

/// <summary>The camera that rides beside a hero while he holds a car.</summary>
internal static class StopCarCamera
{
    /// <summary>Below the camera that locks on the car, which shows the zip.</summary>
    private const int Priority = 500;

    public static SceneObject AddTo(SceneObject hero)
    {
        // On his left, where the road is.
        var camera = new SceneObject("Stop-car camera", hero) { IsActive = false, LocalPosition = new Vector3(-2.6f, 1.7f, -3.4f) };
        camera.LocalRotation = Maths.Euler(7f, 24f, -3f);
        camera.Add(new FramingCamera { Priority = Priority, FieldOfView = 58f, BlendTime = 0.5f, Shown = hero });
        return camera;
    }
}
