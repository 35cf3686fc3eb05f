using System.Numerics;
using Skyline.Ai.Tactics.Configs;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;

namespace Skyline.Ai.Tactics;

/// <summary>Keeps moving straight away from the target, or along what stands in the way.</summary>
public sealed class RunAwayMovementTactic(EnemyController enemy, RunAwayMovementTacticConfig config)
    : AbstractBaseTactic<RunAwayMovementTacticConfig>(enemy, config)
{
    private const float StepLength = 3f;

    /// <summary>Metres from the ground within which a point counts as free.</summary>
    private const float Tolerance = 1f;

    /// <summary>Degrees off the straight way.</summary>
    private static readonly float[] Detours = [0f, 30f, -30f, 60f, -60f, 90f, -90f];

    protected override void OnUpdate(IUnit target)
    {
        if (!IsPointSelected)
        {
            SelectPoint(FindPoint(DirectionFrom(target) * StepLength));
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

    private Vector3 FindPoint(Vector3 step)
    {
        foreach (var degrees in Detours)
        {
            var point = Position + Vector3.Transform(step, Maths.Euler(0f, degrees, 0f));
            if ((Enemy.EnemyMovement.ValidatePoint(point) - point).Flat().Length() < Tolerance)
            {
                return point;
            }
        }

        return Position + step;
    }
}
