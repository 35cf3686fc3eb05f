using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Cameras;

/// <summary>A camera that stands still or frames its target.</summary>
public abstract class AbscractVirtualCamera : AbstractCamera
{
    private FramingCamera? _camera;

    public override Vector2 AxisRotations
    {
        get => Camera.PointOfView is { } pov ? new Vector2(pov.Horizontal, pov.Vertical) : Vector2.Zero;
        set
        {
            if (Camera.PointOfView is { } pov)
            {
                pov.Horizontal = value.X;
                pov.Vertical = value.Y;
            }
        }
    }

    public override Vector2 AxisRotationsInput
    {
        get => Camera.PointOfView is { } pov ? new Vector2(pov.HorizontalInput, pov.VerticalInput) : Vector2.Zero;
        set
        {
            if (EnabledInput && Camera.PointOfView is { } pov)
            {
                pov.HorizontalInput = value.X;
                pov.VerticalInput = value.Y;
            }
        }
    }

    public override float FOV => Camera.FieldOfView;

    protected FramingCamera Camera => _camera ??= Object.Require<FramingCamera>();

    public override void SetFOV(float fov) => Camera.FieldOfView = fov;

    public override void SetCameraDistance(float distanceToTarget) => Camera.Distance = distanceToTarget;

    protected override void SetLookAtTarget(SceneObject target) => Camera.LookAt = target;

    protected override void SetFollowTargetTransform(SceneObject target) => Camera.Follow = target;
}
