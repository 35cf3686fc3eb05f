using System.Numerics;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Presentation.Animation;

namespace Skyline.Content.Missions.Shared;

/// <summary>The camera shot of a won mission's place that is shown until the results cover it.</summary>
/// <param name="Camera">In metres from the mission's place, or from <see cref="Place"/>.</param>
/// <param name="Sight">The point that the camera looks at.</param>
/// <param name="Hero">Where the shot has him, and his heading: its camera goes to where he really stands. Null if it shows the place alone.</param>
public record WinShot(Vector3 Camera, Vector3 Sight, (Vector3 Position, float Heading)? Hero = null)
{
    /// <summary>Metres around what the camera looks at that are free of cars.</summary>
    private const float TrafficDistance = 20f;

    public float FieldOfView { get; init; } = 50f;

    public SpawnPointId? Place { get; init; }

    /// <summary>What the hero does there.</summary>
    public AnimatorTriggerInfo? Move { get; init; }

    /// <summary>Who is there only for the shot, and goes with it to wherever the hero stands.</summary>
    public SceneObject? Extras { get; init; }

    /// <param name="place">From which its positions count.</param>
    internal SceneObject CreateCamera(SceneObject place)
    {
        var camera = new SceneObject("Win shot", place)
        {
            LocalPosition = Camera, LocalRotation = Maths.LookRotation(Sight - Camera), IsActive = false,
        };
        camera.Add(new FramingCamera { Priority = 2000, FieldOfView = FieldOfView, BlendTime = 0f });
        var scene = new SceneObject("Scene", camera) { LocalPosition = Maths.Forward * Vector3.Distance(Camera, Sight) };
        scene.Add(new PassersBy());
        scene.Add(new StreetClearance(TrafficDistance));
        Extras?.SetParent(camera);
        return camera;
    }
}
