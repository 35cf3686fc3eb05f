namespace Skyline.Ai.Behaviour.States;

/// <summary>A hit has interrupted the enemy: it alerts its allies and gives up a token that it can't use.</summary>
public sealed class EnemyBehaviourTakeHitState(
    EnemyController enemy, EnemyBehaviourStateData state, EnemyBehaviourConfiguration configuration)
    : EnemyBehaviourAbstractState(enemy, state, configuration)
{
    public override void Enter()
    {
        State.TakeHit = false;
        NotifyAllies(Configuration.NotifyAlliesDistance);
        EnemyController.Bot.TryReturnToken();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        State.TakeHit = false;
    }
}
