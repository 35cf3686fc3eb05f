/*
 * Selects one point on the first update, walks to it on later ones and stands on arrival. The
 * point is not moved when the target moves.
 */
using System.Numerics;
using Skyline.Ai.Tactics.Configs;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.Utilities.Randomness;

namespace Skyline.Ai.Tactics;

/// <summary>Moves around the target to one side, to a set distance, and stands there.</summary>
public sealed class RetreatMovementTactic(EnemyController enemy, RetreatMovementTacticConfig config)
    : AbstractBaseTactic<RetreatMovementTacticConfig>(enemy, config)
{
    protected override void OnUpdate(IUnit target)
    {
        if (!IsPointSelected)
        {
            SelectPoint(FindPoint(target.Body.Position));
        }
        else if (IsReachedPoint)
        {
            TryStand(target);
        }
        else
        {
            TryReachPoint(target);
        }
    }

    private Vector3 FindPoint(Vector3 targetPosition)
    {
        // The sign picks the side: an AngleRange of 30 to 60 gives a turn of 30 to 60 or of -60 to
        // -30, measured from the line between target and enemy, so the enemy does not simply back
        // straight off.
        var side = RandomServiceProvider.GetDefault().Value() >= 0.5f ? 1f : -1f;
        var rotation = Maths.Euler(0f, side * RandomUtility.GetRandom(Config.AngleRange), 0f);
        var direction = Vector3.Transform((Position - targetPosition).Normalized(), rotation);
        return targetPosition + direction * RandomUtility.GetRandom(Config.DistanceRange);
    }
}
