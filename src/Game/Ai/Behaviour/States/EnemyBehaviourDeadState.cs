namespace Skyline.Ai.Behaviour.States;

/// <summary>The enemy is dead and stands still.</summary>
public sealed class EnemyBehaviourDeadState(
    EnemyController enemy, EnemyBehaviourStateData state, EnemyBehaviourConfiguration configuration)
    : EnemyBehaviourAbstractState(enemy, state, configuration)
{
    public override void OnUpdate() => Movement.StopMovement();
}
