/*
 * Keeps the place in one combo: CurrentAttack reads the attack at the index, and PrepareNextAttack
 * moves the index on, or jumps to a closing attack once the locked target has died. Nothing sets
 * the index back, so an instance serves for a single run.
 */
using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Skills.Combat;

/// <summary>How far a hero has come in a combo.</summary>
internal sealed class ComboState(IUnit unit, ComboModel currentCombo)
{
    private int _totalAttacks = currentCombo.Attacks.Count;
    private int _currentAttackIndex;

    /// <summary>The locked target, if any.</summary>
    public IUnit? ClosestTarget { get; set; }

    /// <summary>A final hit on a target that died early.</summary>
    public bool IsFinalAttack { get; private set; }

    public bool IsOver => _currentAttackIndex >= _totalAttacks;

    public bool CanAttackTarget => ClosestTarget is null || ClosestTarget.Health.Normalize > 0f || IsFinalAttack;

    public bool CanExecuteAttack => !IsOver && CanAttackTarget;

    public DamageObject? CurrentAttack => CanExecuteAttack ? currentCombo.Attacks[_currentAttackIndex] : null;

    public bool IsLastAttack => _currentAttackIndex + 1 == _totalAttacks || IsFinalAttack;

    public void PrepareNextAttack()
    {
        if (IsFinalAttack)
        {
            _currentAttackIndex = _totalAttacks;
        }
        else if (ClosestTarget is { IsExist: true, Health.Normalize: <= 0f } && !IsLastAttack)
        {
            // With five attacks, a kill at index 1 and the next knockdown at index 3, the index
            // becomes 3 and the total 4. If a blocker attribute keeps IsFinalAttack false,
            // CurrentAttack is null while the target stays dead.
            _currentAttackIndex = currentCombo.FindFinalAttack(_currentAttackIndex);
            _totalAttacks = _currentAttackIndex + 1;
            IsFinalAttack = !UnitUtils.HasAnyAttribute(unit, currentCombo.FinalAttackBlockerAttributes);
        }
        else
        {
            _currentAttackIndex++;
        }
    }
}
