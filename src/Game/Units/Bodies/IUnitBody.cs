using System.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Units.Bodies;

/// <summary>Where a character is in the world, and how it moves there.</summary>
public interface IUnitBody
{
    event Action<IUnit>? OnUnitDisable;

    event Action<IUnit>? OnUnitDestroyed;

    /// <summary>The body came into a trigger volume.</summary>
    event Action<SceneObject>? TriggerInvoked;

    event Action<SceneObject>? CollisionEnterInvoked;

    event Action<SceneObject>? CollisionExitInvoked;

    /// <summary>None once the body is gone.</summary>
    SceneObject? Transform { get; }

    Vector3 Forward { get; set; }

    /// <summary>Half the body's height above its feet.</summary>
    Vector3 ColliderCenter { get; }

    Vector3 Position { get; }

    /// <summary>Where the present fall began.</summary>
    Vector3 StartFallingPosition { get; }

    CharacterController? CharacterController { get; }

    bool IsGrounded { get; }

    /// <summary>Passes through everything.</summary>
    bool IsTrigger { get; set; }

    float Radius { get; set; }

    float Height { get; }

    /// <summary>Metres a second; only gravity changes it by itself.</summary>
    Vector3 Velocity { get; set; }

    Vector3 HorizontalVelocity { get; }

    /// <summary>0 while gravity is switched off for the body.</summary>
    float CalculatedMaxFallSpeed { get; }

    bool Gravity { get; set; }

    void SetColliderSize(CharacterControllerConfig cfg);

    /// <summary>Moves the body by its velocity for so many seconds.</summary>
    void ApplyVelocity(float deltaTime);

    /// <summary>Makes the body fall faster for so many seconds, up to its own limit; only while gravity is switched on for it.</summary>
    void ApplyGravity(float deltaTime);

    /// <summary>Goes the whole way at once, as far as the world allows.</summary>
    void ForceMoveTo(Vector3 position);

    /// <summary>Eases towards a point: each call covers the frame's share of the way.</summary>
    void MoveTo(Vector3 newPosition);

    void Move(Vector3 offset);

    void MoveBodyToAnimator();

    /// <summary>Puts the visible figure back onto the body.</summary>
    void MoveAnimatorToBody();

    void Destroy();

    /// <summary>Lets the body follow its animation.</summary>
    void MoveToAnimator();
}
