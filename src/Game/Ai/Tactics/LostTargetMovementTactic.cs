/*
 * Walks to one random point around the target and stands there. Nothing here clears the selection,
 * so the point stays put when the target moves on.
 */
using Skyline.Ai.Tactics.Configs;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;

namespace Skyline.Ai.Tactics;

/// <summary>Moves to a random side of the target and stands there.</summary>
public sealed class LostTargetMovementTactic(EnemyController enemy, LostTargetMovementTacticConfig config)
    : AbstractBaseTactic<LostTargetMovementTacticConfig>(enemy, config)
{
    protected override void OnUpdate(IUnit target)
    {
        if (!IsPointSelected)
        {
            // Normalizing keeps only the direction of the random point, so the distance comes from
            // DistanceRange alone.
            var direction = RandomServiceProvider.GetDefault().InsideUnitCircle().Normalized().ToVector3();
            SelectPoint(target.Body.Position.WithY(Position.Y) + direction * RandomUtility.GetRandom(Config.DistanceRange));
        }

        if (IsReachedPoint)
        {
            TryStand(target);
        }
        else
        {
            TryReachPoint(target);
        }
    }
}
