using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Physics;

/// <summary>
/// A rigid body made of the colliders on its object and descendants. A kinematic body moves only from code but still reports contacts.
/// </summary>
public sealed class PhysicsBody : Component, ITransformListener
{
    private bool _isKinematic;
    private float _mass = 1f;

    public bool IsKinematic
    {
        get => _isKinematic;
        set
        {
            _isKinematic = value;
            NeedsRebuild = true;
            if (value)
            {
                Velocity = AngularVelocity = Torque = Vector3.Zero;
            }
        }
    }

    public bool UsesGravity { get; set; } = true;

    /// <summary>In kilograms.</summary>
    public float Mass
    {
        get => _mass;
        set
        {
            ArgumentOutOfRangeException.ThrowIfNegativeOrZero(value);
            _mass = value;
            NeedsRebuild = true;
        }
    }

    /// <summary>Metres per second.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Radians per second around each world axis.</summary>
    public Vector3 AngularVelocity { get; set; }

    /// <summary>Torque accumulated for the next physics step.</summary>
    internal Vector3 Torque { get; set; }

    /// <summary>Its colliders, mass or kinematic flag changed since the simulation last saw it.</summary>
    internal bool NeedsRebuild { get; set; } = true;

    /// <summary>Code has moved the object since the last step.</summary>
    internal bool IsMoved { get; set; }

    /// <summary>Applies an instant impulse; no effect on a kinematic body.</summary>
    public void AddImpulse(Vector3 impulse)
    {
        if (!_isKinematic)
        {
            Velocity += impulse / _mass;
        }
    }

    /// <summary>Applies a torque during the next physics step; no effect on a kinematic body.</summary>
    public void AddTorque(Vector3 torque)
    {
        if (!_isKinematic)
        {
            Torque += torque;
        }
    }

    void ITransformListener.OnMoved() => IsMoved = true;

    void ITransformListener.OnLayerChanged()
    {
    }

    protected override void OnEnabled()
    {
        NeedsRebuild = true;
        Runtime.Physics.Add(this);
    }

    protected override void OnDisabled() => Runtime.Physics.Remove(this);
}
