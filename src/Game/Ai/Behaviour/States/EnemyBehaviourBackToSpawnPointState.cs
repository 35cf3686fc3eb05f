namespace Skyline.Ai.Behaviour.States;

/// <summary>The enemy has given up on its target and returns to its spawn point.</summary>
public sealed class EnemyBehaviourBackToSpawnPointState(
    EnemyController enemy, EnemyBehaviourStateData state, EnemyBehaviourConfiguration configuration)
    : EnemyBehaviourAbstractState(enemy, state, configuration)
{
    public override void Enter()
    {
        State.IsReachPoint = false;
        SetCollisionIgnore(true);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        MoveToPosition(State.InitialPosition, lookAtTarget: false);
    }

    protected override void FinishMovement()
    {
        SetCollisionIgnore(false);
        Movement.StopMovement();
        EnemyTransform.Rotation = State.InitialRotation;
        State.IsReachPoint = true;
    }
}
