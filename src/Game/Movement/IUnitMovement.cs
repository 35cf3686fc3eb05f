using System.Numerics;

namespace Skyline.Movement;

/// <summary>
/// The only door through which a unit is asked to go somewhere. Requests are kept in the unit's state,
/// and its movement state carries them out in the unit's next frame. Directions hold x and z of the world.
/// </summary>
public interface IUnitMovement
{
    IUnitMovementSettings Settings { get; }

    /// <summary>Keeps the animation from moving the unit.</summary>
    bool DisableRootMotion { get; set; }

    float SpeedScale { get; }

    float MaxSpeed { get; }

    float RunSpeed { get; set; }

    float WalkSpeed { get; }

    /// <summary>The name of the present movement state.</summary>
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
