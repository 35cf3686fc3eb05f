using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Cameras;

/// <summary>
/// A camera behaviour that can drive the main camera. The enabled one with the highest priority is active; ties go to the one enabled last.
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

    /// <summary>Vertical field of view in degrees.</summary>
    public float FieldOfView { get; set; } = 60f;

    /// <summary>Seconds to blend to this camera; 0 cuts.</summary>
    public float BlendTime { get; set; } = 0.8f;

    /// <summary>The follow target.</summary>
    public SceneObject? Follow { get; set; }

    /// <summary>The aim target; null aims at the follow target.</summary>
    public SceneObject? LookAt { get; set; }

    /// <summary>Height of the aim point above the target, in metres.</summary>
    public float SubjectHeight { get; set; } = 1.4f;

    public CameraNoise Noise { get; } = new();

    /// <summary>The point that must stay unoccluded, if any.</summary>
    internal virtual Vector3? Subject => null;

    /// <summary>Computes the camera's pose for this frame.</summary>
    internal abstract CameraPose Evaluate(float seconds);

    private protected Vector3 AimAt(SceneObject target) => target.Position + Maths.Up * SubjectHeight;

    protected override void OnEnabled() => Runtime.Cameras.Add(this);

    protected override void OnDisabled() => Runtime.Cameras.Remove(this);
}
