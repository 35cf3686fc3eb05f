namespace Skyline.Ai.Behaviour.States;

/// <summary>The enemy has switched targets and alerts its allies.</summary>
public sealed class EnemyBehaviourTargetChangedState(
    EnemyController enemy, EnemyBehaviourStateData state, EnemyBehaviourConfiguration configuration)
    : EnemyBehaviourAbstractState(enemy, state, configuration)
{
    public override void Enter() => NotifyAllies(Configuration.NotifyAlliesDistance);

    public override void OnUpdate()
    {
        base.OnUpdate();
        State.IsTargetChanged = false;
    }
}
