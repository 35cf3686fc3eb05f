namespace Skyline.Ai.Behaviour.States;

/// <summary>The enemy has noticed a target and alerts its allies.</summary>
public sealed class EnemyBehaviourTargetFoundState(
    EnemyController enemy, EnemyBehaviourStateData state, EnemyBehaviourConfiguration configuration)
    : EnemyBehaviourAbstractState(enemy, state, configuration)
{
    public override void Enter() => NotifyAllies(Configuration.NotifyAlliesDistance);
}
