namespace Skyline.Ai.Behaviour.States;

/// <summary>The enemy could attack and manoeuvres until it gets a token.</summary>
public sealed class EnemyBehaviourReadyToAttackState(
    EnemyController enemy, EnemyBehaviourStateData state, EnemyBehaviourConfiguration configuration)
    : EnemyBehaviourAbstractState(enemy, state, configuration)
{
    public override void Enter()
    {
        EnemyController.SetRandomMovementTactic(EnemyTactic.ReadyToAttack);
        SetAgroState(true);
    }

    public override void OnUpdate()
    {
        DetectTarget(MaxDetectRadiusSqr, changeTargets: true);
        EnemyController.WaitTacticLoop(EnemyTactic.ReadyToAttack);
    }

    public override void Exit() => SetAgroState(false);
}
