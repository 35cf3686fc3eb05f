/*
 * Calls TryStand on each update and withholds completion while RotateToTargetRoutine is playing,
 * so whoever waits for IsComplete lets the turn finish.
 */
using Skyline.Ai.Tactics.Configs;
using Skyline.Units;

namespace Skyline.Ai.Tactics;

/// <summary>Stands and turns to the target.</summary>
public sealed class IdleTactic(EnemyController enemy, IdleTacticConfig config) : AbstractBaseTactic<IdleTacticConfig>(enemy, config)
{
    public override bool IsComplete => base.IsComplete && !RotateToTargetRoutine.IsPlaying;

    protected override void OnUpdate(IUnit target) => TryStand(target);
}
