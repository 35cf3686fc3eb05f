using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Physics;

/// <summary>
/// Makes the colliders of its object, and of those below it, one body that falls, bounces and is pushed.
/// Kinematic, it goes only where code puts it, and still tells what it touches.
/// </summary>
public sealed class PhysicsBody : Component, IPlaceListener
{
    private bool _isKinematic;
    private float _mass = 1f;

    public bool IsKinematic
    {
        get => _isKinematic;
        set
        {
            _isKinematic = value;
            IsChanged = true;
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
            IsChanged = true;
        }
    }

    /// <summary>Metres a second.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Radians a second about each axis of the world.</summary>
    public Vector3 AngularVelocity { get; set; }

    /// <summary>What turns the body in the next physics step.</summary>
    internal Vector3 Torque { get; set; }

    /// <summary>Its colliders, mass or kind are no longer those that the simulation knows.</summary>
    internal bool IsChanged { get; set; } = true;

    /// <summary>Code has put the object elsewhere since the last step.</summary>
    internal bool IsMoved { get; set; }

    /// <summary>Pushes the body at once by a mass times a speed; a kinematic one stays.</summary>
    public void AddImpulse(Vector3 impulse)
    {
        if (!_isKinematic)
        {
            Velocity += impulse / _mass;
        }
    }

    /// <summary>Turns the body through the next physics step; a kinematic one stays.</summary>
    public void AddTorque(Vector3 torque)
    {
        if (!_isKinematic)
        {
            Torque += torque;
        }
    }

    void IPlaceListener.OnMoved() => IsMoved = true;

    void IPlaceListener.OnLayerChanged()
    {
    }

    protected override void OnEnabled()
    {
        IsChanged = true;
        Runtime.Physics.Add(this);
    }

    protected override void OnDisabled() => Runtime.Physics.Remove(this);
}
