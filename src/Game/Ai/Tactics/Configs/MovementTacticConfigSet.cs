namespace Skyline.Ai.Tactics.Configs;

/// <summary>One configuration for each movement tactic.</summary>
public sealed class MovementTacticConfigSet
{
    public string Key { get; init; } = "";

    public IdleTacticConfig IdleConfig { get; init; } = new();

    public KeepDistanceTacticConfig KeepDistance { get; init; } = new();

    /// <summary>An enemy has one random-move tactic, which keeps the first of the two configurations that it is given.</summary>
    public RandomMoveTacticConfig RandomMoveInAttackReady { get; init; } = new();

    /// <inheritdoc cref="RandomMoveInAttackReady"/>
    public RandomMoveTacticConfig RandomMoveInAttackRecovery { get; init; } = new();

    public RetreatMovementTacticConfig Retreat { get; init; } = new();

    public LostTargetMovementTacticConfig LostTarget { get; init; } = new();

    public RunAwayMovementTacticConfig RunAway { get; init; } = new();

    public IMovementTacticConfig GetConfig(EnemyMovementTactic tactic) => tactic switch
    {
        EnemyMovementTactic.KeepDistance => KeepDistance,
        EnemyMovementTactic.RandomMoveAttackRecovery => RandomMoveInAttackRecovery,
        EnemyMovementTactic.RandomMoveAttackReady => RandomMoveInAttackReady,
        EnemyMovementTactic.Retreat => Retreat,
        EnemyMovementTactic.LostTarget => LostTarget,
        EnemyMovementTactic.RunAway => RunAway,
        _ => IdleConfig,
    };
}
