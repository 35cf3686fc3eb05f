using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Utilities.Randomness;

namespace Skyline.Ai.Behaviour.States;

/// <summary>The enemy wanders about, listening for its lost target.</summary>
public sealed class EnemyBehaviourLookAroundState(
    EnemyController enemy, EnemyBehaviourStateData state, EnemyBehaviourConfiguration configuration)
    : EnemyBehaviourAbstractState(enemy, state, configuration)
{
    /// <summary>Null if the pause for the current destination has yet to be drawn.</summary>
    private double? _nextDestinationTime = 0;
    private bool _hasValidDestination;
    private Vector3 _destination;

    public override void Enter() => EnemyController.SetRandomMovementTactic(EnemyTactic.LookAround);

    public override void OnUpdate()
    {
        DetectTarget(MaxDetectRadiusSqr, changeTargets: true);
        UpdateDestination();
        if (!_hasValidDestination || !SetDestination(_destination))
        {
            EnemyUnit.Movement.TrySlowStop();
        }
    }

    private void UpdateDestination()
    {
        if (Configuration.WanderMaxPauseDuration <= 0f)
        {
            TrySetTarget();
            return;
        }

        var random = RandomServiceProvider.GetDefault();
        _nextDestinationTime ??= Now + random.Range(Configuration.WanderMinPauseDuration, Configuration.WanderMaxPauseDuration);
        if (Now >= _nextDestinationTime && TrySetTarget())
        {
            _nextDestinationTime = null;
        }
    }

    private bool TrySetTarget()
    {
        var random = RandomServiceProvider.GetDefault();
        var direction = EnemyTransform.Forward;
        _hasValidDestination = false;
        for (var attempt = 0; attempt < Configuration.WanderTargetRetries && !_hasValidDestination; attempt++)
        {
            direction += random.InsideUnitSphere().Flat() * Configuration.WanderRate;
            var distance = random.Range(Configuration.WanderMinDistance, Configuration.WanderMaxDistance);
            _destination = EnemyTransform.Position + direction.Normalized() * distance;
            _hasValidDestination =
                Runtime.Current.Navigation.TryFindNearest(
                    _destination, 2f * NavMesh.AgentHeight, NavAreas.Walkable | NavAreas.Crosswalk, out _);
        }

        return _hasValidDestination;
    }

    /// <summary>Walks on for this frame; false if there is no path or the destination is reached.</summary>
    private bool SetDestination(Vector3 destination) => Movement.IsPathComplete && !Movement.Move(destination, isRun: false);
}
