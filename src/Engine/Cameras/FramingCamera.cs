using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Cameras;

/// <summary>A fixed camera, or one that frames its target from a distance.</summary>
public sealed class FramingCamera : VirtualCamera
{
    private readonly CameraCollision _collision = new();
    private Vector3 _followed;
    private Vector3 _velocity;
    private bool _isInitialized;

    /// <summary>Distance from the follow target; 0 keeps the camera fixed.</summary>
    public float Distance { get; set; }

    /// <summary>Smoothing time of the follow, in seconds.</summary>
    public float Damping { get; set; } = 0.2f;

    /// <summary>Yaw and pitch of the camera; when null it keeps its object's rotation or aims at the target.</summary>
    public PointOfView? PointOfView { get; set; }

    /// <summary>Whom a fixed camera shows: what gets between them, or right before the lens, fades.</summary>
    public SceneObject? Shown { get; init; }

    internal override Vector3? Subject => Distance > 0f && Follow.Exists() ? _followed : Shown.Exists() ? AimAt(Shown) : null;

    internal override CameraPose Evaluate(float seconds)
    {
        PointOfView?.ApplyInput(seconds);
        if (PointOfView is not null)
        {
            Object.Rotation = Maths.Euler(PointOfView.Vertical, PointOfView.Horizontal, 0f);
        }

        if (Distance > 0f && Follow.Exists())
        {
            KeepDistance(Follow, seconds);
        }

        Aim();
        return new CameraPose(Object.Position, Object.Rotation, FieldOfView);
    }

    protected override void OnEnabled()
    {
        _isInitialized = false;
        base.OnEnabled();
    }

    private void Aim()
    {
        if (PointOfView is null && LookAt.Exists())
        {
            GroupOf(LookAt)?.Update();
            Object.LookAt(AimAt(LookAt));
        }
    }

    private void KeepDistance(SceneObject followed, float seconds)
    {
        var group = GroupOf(followed);
        group?.Update();
        var aim = AimAt(followed);
        _followed = _isInitialized ? Maths.SmoothDamp(_followed, aim, ref _velocity, Damping, seconds) : aim;
        if (!_isInitialized)
        {
            // What it has kept since it was last enabled would move it in its second frame, in the middle of a blend.
            Object.Position = aim;
            _velocity = Vector3.Zero;
            Aim();
            _collision.Reset();
            _isInitialized = true;
        }

        var room = (group?.Radius ?? 0f) / MathF.Sin(FieldOfView * 0.5f * Maths.DegreesToRadians);
        var wanted = _followed - Object.Forward * MathF.Max(Distance, room);
        Object.Position = _collision.Resolve(Runtime.Cameras, _followed, size: 1f, _velocity, wanted, seconds);
    }

    private static TargetGroup? GroupOf(SceneObject target) => target.Get<TargetGroup>();
}
