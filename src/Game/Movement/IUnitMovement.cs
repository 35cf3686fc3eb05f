using System.Numerics;

namespace Skyline.Movement;

/// <summary>
/// A unit's movement interface. Requests are stored in the unit's state and carried out by its movement state in the next frame. Directions
/// are world x and z.
/// </summary>
public interface IUnitMovement
{
    IUnitMovementSettings Settings { get; }

    /// <summary>Disables root motion.</summary>
    bool DisableRootMotion { get; set; }

    float SpeedScale { get; }

    float MaxSpeed { get; }

    float RunSpeed { get; set; }

    float WalkSpeed { get; }

    /// <summary>Name of the current movement state.</summary>
    string? CurrentMoveTactic { get; }

    /// <summary>The speed on the ground, kept while the unit does something else.</summary>
    float CachedGroundedSpeed { get; set; }

    void SetSettings(MovementStats settings);

    void OnLateUpdate();

    void OnUpdate();

    float GetSpeed(bool isRun);

    void Move(Vector2 moveDirection, bool isRun);

    void MoveAndLook(Vector2 moveDirection, Vector2 lookDirection, bool isRun);

    /// <summary>Slows down by one frame; true once the unit stands.</summary>
    bool TrySlowStop();

    void StopMove();

    /// <summary>Turns to a point, if need be also while the unit can't move.</summary>
    void LookAtTarget(Vector3 target, bool ignoreState);
}
