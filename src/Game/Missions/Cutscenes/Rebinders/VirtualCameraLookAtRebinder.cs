using Skyline.Engine.Animation;
using Skyline.Engine.Cameras;
using Skyline.Engine.Timeline;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>Aims a camera of the template at a unit's bone.</summary>
public sealed class VirtualCameraLookAtRebinder : AbstractUnitRebinder
{
    public required VirtualCamera TargetVirtualCamera { get; init; }

    public HumanBone CameraLookAtBone { get; init; }

    /// <summary>The camera also follows the unit's body.</summary>
    public bool CameraFollowRoot { get; init; }

    public override void Rebind(TimelineDirector director)
    {
        TargetVirtualCamera.LookAt = Unit.Animator.GetBone(CameraLookAtBone);
        if (CameraFollowRoot)
        {
            TargetVirtualCamera.Follow = Unit.Body.Transform;
        }
    }
}
