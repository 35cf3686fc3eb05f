namespace Skyline.Ai.Tactics.Configs;

/// <summary>Names one configuration of a tactic set.</summary>
public enum EnemyMovementTactic
{
    Idle,
    KeepDistance,
    RandomMoveAttackRecovery,
    RandomMoveAttackReady,
    Retreat,
    LostTarget,
    RunAway,
}
