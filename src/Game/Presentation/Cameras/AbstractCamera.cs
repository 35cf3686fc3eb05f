using System.Collections;
using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Presentation.Cameras;

/// <summary>Base of the game's cameras. It lives on the object of its virtual camera.</summary>
public abstract class AbstractCamera : Component, ICamera
{
    private readonly ICoroutineContainer _turn = new CoroutineContainer();
    private CamShake? _shakeComponent;
    private bool _enableInput = true;

    /// <summary>Frames several things together, where a camera has it.</summary>
    public TargetGroup? TargetGroup { get; init; }

    /// <summary>Where <see cref="Reset"/> turns to.</summary>
    public Vector2 BaseRotation { get; init; }

    public SceneObject Transform => Object;

    public abstract Vector2 AxisRotations { get; set; }

    public abstract Vector2 AxisRotationsInput { get; set; }

    public abstract float FOV { get; }

    public SceneObject? FollowedTraget { get; private set; }

    public Vector3 Position => Object.Position;

    public virtual Vector2 Forward
    {
        get
        {
            var forward = Object.Forward;
            return new Vector2(forward.X, forward.Z).Normalized();
        }
    }

    public bool IsActive
    {
        get => Object.IsActiveInScene;
        set => Object.IsActive = value;
    }

    public bool EnabledInput
    {
        get => _enableInput;
        set
        {
            AxisRotationsInput = Vector2.Zero;
            _enableInput = value;
        }
    }

    public abstract void SetFOV(float fov);

    public virtual void SetCameraDistance(float distanceToTarget)
    {
    }

    public void Reset()
    {
        AxisRotationsInput = Vector2.Zero;
        AxisRotations = BaseRotation;
    }

    public void SetFollowTarget(SceneObject unit)
    {
        if (TargetGroup is null)
        {
            FollowedTraget = unit;
            SetFollowTargetTransform(unit);
        }

        Object.Position = unit.Position;
    }

    public void SetTargets(IReadOnlyList<SceneObject> units)
    {
        TargetGroup?.Members.Clear();
        foreach (var unit in units)
        {
            if (TargetGroup is null)
            {
                SetLookAtTarget(unit);
            }
            else
            {
                TargetGroup.Members.Add(new TargetGroup.Member(unit, Weight: 1f, Radius: 1f));
            }
        }
    }

    public void Shake(float scale) => (_shakeComponent ??= Object.Get<CamShake>())?.Shake(scale);

    public void Shake(float scale, float duration) => (_shakeComponent ??= Object.Get<CamShake>())?.Shake(scale, duration);

    /// <summary>A turn must not go on when the camera is next used.</summary>
    protected override void OnDisabled()
    {
        if (_turn.IsPlaying)
        {
            _turn.Stop();
            EnabledInput = true;
        }
    }

    protected abstract void SetLookAtTarget(SceneObject target);

    protected abstract void SetFollowTargetTransform(SceneObject target);

    /// <summary>Turns the shorter way; meanwhile the player can't.</summary>
    protected void RotateToAngle(float duration, Vector2 from, Vector2 to) => _turn.Start(Turn(duration, from, to));

    private IEnumerator Turn(float duration, Vector2 from, Vector2 to)
    {
        EnabledInput = false;
        var offset = new Vector2(Maths.DeltaAngle(from.X, to.X), to.Y - from.Y);
        for (var elapsed = 0f; elapsed < duration; elapsed += Runtime.Clock.FrameTime)
        {
            AxisRotations = from + offset * (elapsed / duration);
            yield return null;
        }

        EnabledInput = true;
    }
}
