/*
 * Lets a bot strike its combo through without any input. The base class runs the attacks; the
 * overrides here make the skill unavailable unless the target is on the ground, and set
 * ContinueAttack at the start and in TryAutoContinueAttack, in place of a press.
 */
using Skyline.Ai;
using Skyline.Configuration;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Skills.Combat;

/// <summary>An enemy's basic attack: plays the whole combo, against grounded targets only.</summary>
public sealed class BotActiveAttackSkill(IUnit unit, AttackSkillModel data, ComboModel? combo, IConfigProviderService configProviderService)
    : ActiveAttackSkill(unit, data, combo, configProviderService)
{
    private readonly EnemyController? _enemy = unit.Body.Transform?.Get<EnemyController>();

    /// <summary>
    /// True when the target stands on the ground, whatever the name suggests. Without a controller
    /// or target it is false, so the attack is unavailable.
    /// </summary>
    private bool CanAttackInAir => _enemy?.Data?.Target is { IsExist: true, State.IsOnGround: true };

    public override bool IsAvailable(string family, ButtonState buttonState) => base.IsAvailable(family, buttonState) && CanAttackInAir;

    protected override void StartAttack()
    {
        if (IsAttackPrepared)
        {
            ContinueAttack = true;
            StartSkillSequence();
            return;
        }

        DevLogs.Log(
            $"Can't start attack in state, index of attack {CurrentAttackIndex} combo {Key}"
            + $" playerOnGround {CanAttackInAir} canAttackInAir {CanAttackInAir}");
        Interrupt();
    }

    protected override void TryAutoContinueAttack() => ContinueAttack = true;
}
