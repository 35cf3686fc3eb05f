using System.Collections;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Presentation.Cameras;

/// <summary>Plays zooms on a camera, which slow motion doesn't draw out.</summary>
public sealed class CameraZoomController : Component
{
    private readonly ICoroutineContainer _zoomRoutine = new CoroutineContainer();

    public required IZoomingCamera FollowCamera { get; init; }

    /// <summary>Takes the place of a zoom that still runs, unless it takes no time: that one would never be ended.</summary>
    public void Zoom(ZoomSettings config)
    {
        if (config.Duration > 0f)
        {
            _zoomRoutine.Start(Play(config));
        }
    }

    private IEnumerator Play(ZoomSettings config)
    {
        FollowCamera.ZoomToPlayer = config.PlayerInFocus;
        var start = Runtime.Clock.UnslowedTime;
        for (var t = 0f; t <= 1f; t = (float)(Runtime.Clock.UnslowedTime - start) / config.Duration)
        {
            FollowCamera.Zoom = config.ZoomCurve.Evaluate(t) * config.Zoom;
            yield return null;
        }

        FollowCamera.Zoom = 0f;
        FollowCamera.ZoomToPlayer = false;
    }
}
