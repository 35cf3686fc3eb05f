using Skyline.Ai.Tactics.Configs;
using Skyline.Units;

namespace Skyline.Ai.Tactics;

/// <summary>Keeps moving straight away from the target.</summary>
public sealed class RunAwayMovementTactic(EnemyController enemy, RunAwayMovementTacticConfig config)
    : AbstractBaseTactic<RunAwayMovementTacticConfig>(enemy, config)
{
    private const float StepLength = 3f;

    protected override void OnUpdate(IUnit target)
    {
        if (!IsPointSelected)
        {
            SelectPoint(Position + DirectionFrom(target) * StepLength);
        }
        else if (IsReachedPoint)
        {
            IsPointSelected = false;
        }
        else
        {
            TryReachPoint(target);
        }
    }
}
