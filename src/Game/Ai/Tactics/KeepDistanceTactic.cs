/*
 * Stands or walks depending on the flat distance to the target. OnUpdate stands once the selected
 * point is reached and the enemy itself is in range; otherwise TryMoveToAllowedPlace selects a
 * point on an edge of the range, walks to it and drops it on arrival.
 */
using System.Numerics;
using Skyline.Ai.Tactics.Configs;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Ai.Tactics;

/// <summary>Approaches or backs away to stay within a range of the target.</summary>
public sealed class KeepDistanceTactic(EnemyController enemy, KeepDistanceTacticConfig config)
    : AbstractBaseTactic<KeepDistanceTacticConfig>(enemy, config)
{
    /// <summary>Points are chosen on the very edge of the range, where rounding must not put them outside.</summary>
    private const float RangeTolerance = 0.01f;

    /// <summary>
    /// Set while TryStand has not yet succeeded; until it does, later updates keep trying to stand,
    /// even if the target has left the range meanwhile.
    /// </summary>
    private bool _isSlowing;

    protected override void OnExit()
    {
    }

    protected override void OnUpdate(IUnit target)
    {
        if (_isSlowing || (IsReachedPoint && IsPointInValidRange(Position, target)))
        {
            _isSlowing = !TryStand(target);
        }
        else
        {
            TryMoveToAllowedPlace(target);
        }
    }

    private void TryMoveToAllowedPlace(IUnit target)
    {
        if (!IsPointSelected || !IsPointInValidRange(TargetPoint, target))
        {
            InitAllowedPoints(target);
        }

        if (!IsPointInValidRange(TargetPoint, target))
        {
            TryStand(target);
        }
        else if (IsReachedPoint)
        {
            // The point was reached although OnUpdate did not accept the position, so it is
            // dropped and the next update selects another from the current positions.
            IsPointSelected = false;
            TryStand(target);
        }
        else
        {
            TryReachPoint(target);
        }
    }

    private void InitAllowedPoints(IUnit target)
    {
        var center = target.Body.Position.WithY(Position.Y);
        var near = center + DirectionFrom(target) * Config.AllowedDistance.X;
        var far = center + DirectionFrom(target) * Config.AllowedDistance.Y;
        // With a range of 4 to 8 and the enemy 10 away, the far edge is 2 off and the near one 6,
        // so the far edge wins.
        SelectPoint(Vector3.DistanceSquared(near, Position) < Vector3.DistanceSquared(far, Position) ? near : far);
    }

    private bool IsPointInValidRange(Vector3 point, IUnit target) =>
        (Config.AllowedDistance + new Vector2(-RangeTolerance, RangeTolerance)).IsBetween((point - target.Body.Position).Flat().Length());
}
