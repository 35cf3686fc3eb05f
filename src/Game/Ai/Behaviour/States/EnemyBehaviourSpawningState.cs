using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Ai.Behaviour.States;

/// <summary>The enemy enters the fight, intangible, walking to its spawn point if it has one.</summary>
public sealed class EnemyBehaviourSpawningState(
    EnemyController enemy, EnemyBehaviourStateData state, EnemyBehaviourConfiguration configuration)
    : EnemyBehaviourAbstractState(enemy, state, configuration)
{
    public override void Enter()
    {
        State.IsInitialized = false;
        UnitUtils.UseTransparentLayer(EnemyUnit.Body);
        EnemyUnit.State.Attributes.TryApply(UnitAttributesUtility.Spawning);
        if (State.HasSpawningPoint)
        {
            SetCollisionIgnore(true);
        }
        else
        {
            InitializationComplete();
        }
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (State.HasSpawningPoint)
        {
            MoveToPosition(State.InitialPosition, lookAtTarget: false);
        }
    }

    public override void Exit()
    {
        State.IsInitialized = true;
        EnemyUnit.State.Attributes.TryRemove(UnitAttributesUtility.Spawning);
        UnitUtils.RestoreLayer(EnemyUnit.Body, EnemyUnit.Team);
    }

    protected override void FinishMovement()
    {
        SetCollisionIgnore(false);
        EnemyTransform.Rotation = State.InitialRotation;
        InitializationComplete();
    }

    private void InitializationComplete()
    {
        Movement.StopMovement();
        State.IsInitialized = true;
    }
}
