using Skyline.Ai.Tactics.Configs;
using Skyline.Units;

namespace Skyline.Ai.Tactics;

/// <summary>Does nothing and is complete at once.</summary>
public sealed class EmptyMovementTactic(EnemyController enemy, EmptyMovementConfig config)
    : AbstractBaseTactic<EmptyMovementConfig>(enemy, config)
{
    protected override void OnUpdate(IUnit target)
    {
    }
}
