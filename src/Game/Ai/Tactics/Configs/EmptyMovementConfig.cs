using System.Numerics;

namespace Skyline.Ai.Tactics.Configs;

/// <summary>Settings of the tactic that does nothing and is complete at once.</summary>
public sealed class EmptyMovementConfig : IMovementTacticConfig
{
    public BotNearWallBehaviour WallBehaviour => BotNearWallBehaviour.Idle;

    public MoveSpeed MoveSpeed => MoveSpeed.Default;

    public float RandomDuration => 0f;

    public bool LookAtTarget => false;

    public float AngleToStartRotation => 0f;

    public float AngleToStopRotation => 0f;

    public float AngleOfRotateAnimation => 0f;

    public float RotateSpeed => 0f;

    public Vector2 DelayBeforeRotate => Vector2.Zero;
}
