using System.Numerics;
using Skyline.Engine.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Cameras;

/// <summary>
/// One way to look at the scene. Among those whose objects are active, the one with the highest priority is shown,
/// and among equals the one switched on last. It carries its object to where it looks from.
/// </summary>
public abstract class VirtualCamera : Component
{
    private int _priority;

    public int Priority
    {
        get => _priority;
        set
        {
            _priority = value;
            if (IsRunning)
            {
                Runtime.Cameras.Sort();
            }
        }
    }

    /// <summary>The vertical angle of view in degrees.</summary>
    public float FieldOfView { get; set; } = 60f;

    /// <summary>How many seconds the picture takes to change over to this camera; 0 cuts.</summary>
    public float BlendTime { get; set; } = 0.8f;

    /// <summary>The object that the camera goes with.</summary>
    public SceneObject? Follow { get; set; }

    /// <summary>What the camera looks at; none looks at what it follows.</summary>
    public SceneObject? LookAt { get; set; }

    /// <summary>How high on what it follows or looks at the camera aims, in metres.</summary>
    public float SubjectHeight { get; set; } = 1.4f;

    public CameraNoise Noise { get; } = new();

    /// <summary>The point that has to stay in sight, where there is one.</summary>
    internal virtual Vector3? Subject => null;

    /// <summary>Places the camera for this frame.</summary>
    internal abstract CameraShot Shoot(float seconds);

    private protected Vector3 AimAt(SceneObject target) => target.Position + Maths.Up * SubjectHeight;

    protected override void OnEnabled() => Runtime.Cameras.Add(this);

    protected override void OnDisabled() => Runtime.Cameras.Remove(this);
}
