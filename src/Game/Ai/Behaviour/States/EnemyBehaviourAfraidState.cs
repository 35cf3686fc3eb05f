namespace Skyline.Ai.Behaviour.States;

/// <summary>The enemy flees from its target.</summary>
public sealed class EnemyBehaviourAfraidState(
    EnemyController enemy, EnemyBehaviourStateData state, EnemyBehaviourConfiguration configuration)
    : EnemyBehaviourAbstractState(enemy, state, configuration)
{
    public override void OnUpdate() => EnemyController.WaitTacticLoop(EnemyTactic.Afraid);
}
