using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Cameras;

/// <summary>The gameplay camera, which orbits the hero.</summary>
public sealed class ThirdPersonCamera : AbstractCamera, IThirdPersonCamera, IZoomingCamera
{
    private const float SecondsToLook = 0.2f;

    /// <summary>In metres a second.</summary>
    private const float WideningSpeed = 2.5f;

    private FreeLookCamera? _freeLook;
    private float _fov;
    private float _zoom;
    private float _widening;

    /// <summary>The central fraction of the viewport in which a point counts as visible.</summary>
    public Vector2 DeadZone { get; init; } = new(0.8f, 0.8f);

    /// <summary>How many degrees beside a thing the camera may look and still show it.</summary>
    public float FrameAngle { get; init; } = 20f;

    public FreeLookCamera FreeLookCamera => _freeLook ??= Object.Require<FreeLookCamera>();

    public VirtualCamera? VirtualCamera => null;

    public IThirdPersonCameraConfig Config { get; private set; } = null!;

    public override Vector2 AxisRotations
    {
        get => new(FreeLookCamera.Horizontal, FreeLookCamera.Vertical);
        set
        {
            FreeLookCamera.Horizontal = value.X;
            FreeLookCamera.Vertical = value.Y;
        }
    }

    public override Vector2 AxisRotationsInput
    {
        get => new(FreeLookCamera.HorizontalInput, FreeLookCamera.VerticalInput);
        set
        {
            if (EnabledInput)
            {
                FreeLookCamera.HorizontalInput = value.X;
                FreeLookCamera.VerticalInput = value.Y;
            }
        }
    }

    public override float FOV => _fov;

    /// <summary>Zooms by narrowing the field of view, so that the camera never moves into geometry.</summary>
    public float Zoom
    {
        get => _zoom;
        set
        {
            _zoom = value;
            SetFOV(_fov);
        }
    }

    /// <summary>Metres by which the view gradually becomes wider. A zoom counts from there.</summary>
    public float Widening { get; set; }

    public Vector3 Damping
    {
        get => FreeLookCamera.Damping;
        set => FreeLookCamera.Damping = value;
    }

    public override void SetFOV(float fov)
    {
        _fov = fov;
        var nearer = Math.Clamp(1f - (_zoom - _widening) / FreeLookCamera.Orbits[1].Radius, 0.2f, 2f);
        FreeLookCamera.FieldOfView = 2f * MathF.Atan(MathF.Tan(fov * 0.5f * Maths.DegreesToRadians) * nearer) * Maths.RadiansToDegrees;
    }

    public void SetConfig(IThirdPersonCameraConfig config)
    {
        if (!config.Equals(Config))
        {
            Config = config;
            FreeLookCamera.Orbits = config.Orbits;
        }
    }

    public void SetLookDirection(Vector3 direction) =>
        RotateToAngle(SecondsToLook, AxisRotations, new Vector2(Maths.Heading(direction), AxisRotations.Y));

    /// <summary>Rotates just enough to bring a point into view.</summary>
    public void MoveTargetToFrame(SceneObject target, Vector3 directionToTarget, float duration)
    {
        if (IsOnScreen(target.Position))
        {
            return;
        }

        var beside = Maths.DeltaAngle(Maths.Heading(Object.Forward), Maths.Heading(directionToTarget));
        if (MathF.Abs(beside) > FrameAngle)
        {
            var angle = beside - MathF.CopySign(FrameAngle, beside);
            RotateToAngle(duration, AxisRotations, AxisRotations + new Vector2(angle, 0f));
        }
    }

    protected override void OnFrame() => _widening = Maths.MoveTowards(_widening, Widening, WideningSpeed * Runtime.Clock.FrameTime);

    protected override void SetFollowTargetTransform(SceneObject target) => FreeLookCamera.Follow = target;

    /// <summary>The follow target already has look-ahead, which a fixed aim point would remove.</summary>
    protected override void SetLookAtTarget(SceneObject target) =>
        FreeLookCamera.LookAt = target == FreeLookCamera.Follow ? null : target;

    private bool IsOnScreen(Vector3 point)
    {
        var seen = Runtime.Cameras.Output.WorldToViewport(point);
        return seen.Z > 0f && MathF.Abs(seen.X - 0.5f) <= DeadZone.X * 0.5f && MathF.Abs(seen.Y - 0.5f) <= DeadZone.Y * 0.5f;
    }
}
