using Skyline.Engine.Cameras;
using Skyline.Engine.Timeline;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>Aims a camera of the template at a car.</summary>
public sealed class VirtualCameraLookAtCarRebinder : AbstractCarRebinder
{
    public required VirtualCamera TargetVirtualCamera { get; init; }

    public override void Rebind(TimelineDirector director) => TargetVirtualCamera.LookAt = CarBody;
}
