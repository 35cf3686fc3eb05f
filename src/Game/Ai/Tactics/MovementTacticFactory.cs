/*
 * Supplies one enemy with movement tactics and reuses them, so a tactic comes back with the state
 * it had when last used. Build answers a null configuration with the shared empty tactic, then
 * looks in the cache, and calls BuildTacticInstance only on a miss.
 */
using Skyline.Ai.Tactics.Configs;

namespace Skyline.Ai.Tactics;

/// <inheritdoc cref="IMovementTacticsFactory"/>
public sealed class MovementTacticFactory(EnemyController enemy) : IMovementTacticsFactory
{
    private readonly Dictionary<Type, IMovementTactic?> _tacticsCache = [];
    private readonly EmptyMovementTactic _emptyMovementTactic = new(enemy, new EmptyMovementConfig());

    public IMovementTactic? Build(IMovementTacticConfig? config)
    {
        if (config is null)
        {
            return _emptyMovementTactic;
        }

        // The key is the configuration's runtime type, not the instance: the tactic keeps the
        // first configuration of that type it was built with.
        if (!_tacticsCache.TryGetValue(config.GetType(), out var tactic))
        {
            // A null for an unknown type is cached too, so the switch runs once per type.
            _tacticsCache.Add(config.GetType(), tactic = BuildTacticInstance(config));
        }

        return tactic;
    }

    private IMovementTactic? BuildTacticInstance(IMovementTacticConfig config) => config switch
    {
        EmptyMovementConfig => _emptyMovementTactic,
        IdleTacticConfig idle => new IdleTactic(enemy, idle),
        KeepDistanceTacticConfig keepDistance => new KeepDistanceTactic(enemy, keepDistance),
        LostTargetMovementTacticConfig lostTarget => new LostTargetMovementTactic(enemy, lostTarget),
        RandomMoveTacticConfig randomMove => new RandomMoveTactic(enemy, randomMove),
        RetreatMovementTacticConfig retreat => new RetreatMovementTactic(enemy, retreat),
        RunAwayMovementTacticConfig runAway => new RunAwayMovementTactic(enemy, runAway),
        _ => null,
    };
}
