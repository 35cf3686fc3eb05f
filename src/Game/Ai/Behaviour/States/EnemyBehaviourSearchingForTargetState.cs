using Skyline.Presentation.Animation;

namespace Skyline.Ai.Behaviour.States;

/// <summary>The enemy idles at its post until it notices a target.</summary>
public sealed class EnemyBehaviourSearchingForTargetState(
    EnemyController enemy, EnemyBehaviourStateData state, EnemyBehaviourConfiguration configuration)
    : EnemyBehaviourAbstractState(enemy, state, configuration)
{
    public override void Enter()
    {
        State.IsInitialized = true;
        EnemyUnit.Animator.ToggleTrigger(UnitAnimatorUtility.BehaviourScenarioTrigger);
        EnemyUnit.Animator.SetAnimatorBool(UnitAnimatorUtility.IsRelaxedParameterHash, true);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        EnemyController.WaitTacticLoop(EnemyTactic.SearchingForTarget);
    }

    public override void Exit() => EnemyUnit.Animator.SetAnimatorBool(UnitAnimatorUtility.IsRelaxedParameterHash, false);
}
