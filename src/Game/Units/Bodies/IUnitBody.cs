using System.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Units.Bodies;

/// <summary>Where a character is in the world, and how it moves there.</summary>
public interface IUnitBody
{
    event Action<IUnit>? OnUnitDisable;

    event Action<IUnit>? OnUnitDestroyed;

    /// <summary>Raised when the body enters a trigger.</summary>
    event Action<SceneObject>? TriggerInvoked;

    event Action<SceneObject>? CollisionEnterInvoked;

    event Action<SceneObject>? CollisionExitInvoked;

    /// <summary>Null once the body is destroyed.</summary>
    SceneObject? Transform { get; }

    Vector3 Forward { get; set; }

    /// <summary>Half the body's height above its feet.</summary>
    Vector3 ColliderCenter { get; }

    Vector3 Position { get; }

    /// <summary>Where the current fall began.</summary>
    Vector3 StartFallingPosition { get; }

    CharacterController? CharacterController { get; }

    bool IsGrounded { get; }

    /// <summary>Passes through everything.</summary>
    bool IsTrigger { get; set; }

    float Radius { get; set; }

    float Height { get; }

    /// <summary>In metres per second; only gravity changes it implicitly.</summary>
    Vector3 Velocity { get; set; }

    Vector3 HorizontalVelocity { get; }

    /// <summary>0 while gravity is disabled for the body.</summary>
    float CalculatedMaxFallSpeed { get; }

    bool Gravity { get; set; }

    void SetColliderSize(CharacterControllerConfig cfg);

    /// <summary>Moves the body by its velocity for so many seconds.</summary>
    void ApplyVelocity(float deltaTime);

    /// <summary>Accelerates the body downwards up to its maximum fall speed, if gravity is enabled.</summary>
    void ApplyGravity(float deltaTime);

    /// <summary>Moves there at once, stopping at collisions.</summary>
    void ForceMoveTo(Vector3 position);

    /// <summary>Eases towards a point by this frame's fraction of the distance.</summary>
    void MoveTo(Vector3 newPosition);

    void Move(Vector3 offset);

    void MoveBodyToAnimator();

    /// <summary>Resets the model's position to the body's.</summary>
    void MoveAnimatorToBody();

    void Destroy();

    /// <summary>Lets the body follow its animation.</summary>
    void MoveToAnimator();
}
