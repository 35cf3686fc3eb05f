using System.Numerics;

namespace Skyline.Ai.Tactics.Configs;

/// <summary>The settings that all movement tactics share. Angles are in degrees.</summary>
public interface IMovementTacticConfig
{
    /// <summary>Nothing reads it.</summary>
    BotNearWallBehaviour WallBehaviour { get; }

    MoveSpeed MoveSpeed { get; }

    /// <summary>Seconds for one run of the tactic, drawn anew on every read.</summary>
    float RandomDuration { get; }

    /// <summary>Whether the enemy faces its target while walking and standing.</summary>
    bool LookAtTarget { get; }

    /// <summary>A standing enemy starts turning when its target is this far off.</summary>
    float AngleToStartRotation { get; }

    /// <summary>It stops turning when its target is at most this far off.</summary>
    float AngleToStopRotation { get; }

    /// <summary>The angle for which the turn animation plays at full strength.</summary>
    float AngleOfRotateAnimation { get; }

    /// <summary>How much the turn may ease off per update.</summary>
    float RotateSpeed { get; }

    /// <summary>Range of the delay before a turn, in seconds.</summary>
    Vector2 DelayBeforeRotate { get; }
}
