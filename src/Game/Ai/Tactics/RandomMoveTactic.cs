/*
 * Alternates between walking to a random point and standing for a random time. Before
 * _allowedMoveTime OnUpdate stands; from then on TryMoveToAllowedPlace selects a point, walks
 * there and, on arrival, sets the next pause.
 */
using System.Numerics;
using Skyline.Ai.Tactics.Configs;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;

namespace Skyline.Ai.Tactics;

/// <summary>Drifts between random points of a ring around the target, pausing at each.</summary>
public sealed class RandomMoveTactic(EnemyController enemy, RandomMoveTacticConfig config)
    : AbstractBaseTactic<RandomMoveTacticConfig>(enemy, config)
{
    private const int Attempts = 20;

    private double _allowedMoveTime;

    protected override void OnUpdate(IUnit target)
    {
        if (Now >= _allowedMoveTime)
        {
            TryMoveToAllowedPlace(target);
        }
        else
        {
            TryStand(target);
        }
    }

    private void TryMoveToAllowedPlace(IUnit target)
    {
        if (!IsPointSelected)
        {
            SelectPoint(FindPoint(target));
        }

        if (IsReachedPoint)
        {
            // Arriving at 12 with a drawn pause of 3 means standing until 15. Dropping the point
            // makes the next walk choose a new one.
            _allowedMoveTime = Now + RandomUtility.GetRandom(Config.StayInPointDuration);
            IsPointSelected = false;
        }
        else
        {
            TryReachPoint(target);
        }
    }

    private Vector3 FindPoint(IUnit target)
    {
        var targetRing = new Ring(target.Body.Position.WithY(Position.Y), Config.TargetAreasRadius);
        var unitRing = new Ring(Position, Config.UnitAreasRadius);
        // The point must lie in both rings, which bounds its distance from the target and from the
        // enemy alike. If none is found, the enemy heads for the target ring at radius
        // TargetAreasRadius.Y.
        return CircleAreasUtility.TryFindRandomPointInIntersectionOfRings(targetRing, unitRing, out var point, Attempts)
            ? point
            : targetRing.Center + DirectionFrom(target) * Config.TargetAreasRadius.Y;
    }
}
