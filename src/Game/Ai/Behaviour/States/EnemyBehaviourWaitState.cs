using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Ai.Behaviour.States;

/// <summary>The enemy recovers between attacks: it manoeuvres, or picks up a weapon if it can.</summary>
public sealed class EnemyBehaviourWaitState(
    EnemyController enemy, EnemyBehaviourStateData state, EnemyBehaviourConfiguration configuration)
    : EnemyBehaviourAbstractState(enemy, state, configuration)
{
    private const string InteractionSkillFamilyName = SkillFamilies.Interaction;

    private IActiveSkill? _interactionSkill;

    public override void Enter()
    {
        EnemyController.SetRandomMovementTactic(EnemyTactic.Wait);
        SetAgroState(true);
    }

    public override void OnUpdate()
    {
        DetectTarget(MaxDetectRadiusSqr, changeTargets: true);
        if (!TryRunInteraction())
        {
            EnemyController.WaitTacticLoop(EnemyTactic.Wait);
        }
    }

    public override void Exit() => SetAgroState(false);

    /// <summary>Some skills, such as a suicide, call themselves available for every family.</summary>
    private static IActiveSkill? TryGetAvailableInteractionSkill(IUnit unit) =>
        unit.CombatManager.SkillTaskManager?.GetPreparedSkill(InteractionSkillFamilyName) is { } skill
        && skill.Family == InteractionSkillFamilyName
        && skill.IsAvailable(InteractionSkillFamilyName, ButtonState.None)
            ? skill
            : null;

    private bool TryRunInteraction()
    {
        if (_interactionSkill?.Status == SkillStatus.Running)
        {
            return true;
        }

        _interactionSkill = TryGetAvailableInteractionSkill(EnemyUnit);
        if (_interactionSkill is null || !EnemyUnit.CanUseSkill)
        {
            return false;
        }

        _interactionSkill.Use(ButtonState.None);
        return true;
    }
}
