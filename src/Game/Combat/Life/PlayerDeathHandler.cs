using Skyline.Presentation.Animation;
using Skyline.Services.Audio;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Combat.Life;

/// <summary>A dead hero can come back, and can't be hurt while it flickers.</summary>
public sealed class PlayerDeathHandler(IUnit unit) : AbstractDeathHandler(unit)
{
    private const float FlickerDuration = 2f;

    /// <summary>How to get up for a hero who is in control at once.</summary>
    private const int QuickStandUp = 1;

    /// <summary>A revived unit still holds the weapon that it held.</summary>
    private static readonly UnitAttribute[] WeaponAttributes =
        [UnitAttributesUtility.EquippedWeapon, UnitAttributesUtility.EquippedMeleeWeapon, UnitAttributesUtility.EquippedRangeWeapon];

    private readonly CoroutineContainer _flickRoutine = new();

    public override void Revive()
    {
        var attributes = Unit.State.Attributes;
        if (!attributes.HasAny(UnitAttributesUtility.DeadAttributes))
        {
            return;
        }

        // A hero who is still dying is in the middle of a reaction.
        StopDeathRequest();
        Unit.CombatManager.InterruptAll();
        UnitUtils.RestoreLayer(Unit);
        Unit.IsActive = true;
        Unit.Health.Receive(Unit.Health.MaxHp);
        UnitAttribute[] lasting = [.. UnitUtils.GetLastingAttributes(Unit), .. WeaponAttributes.Where(attributes.Has)];
        attributes.Reset();
        attributes.TryApply(lasting);
        Unit.CombatManager.PassiveSkills.Refresh();
        attributes.TryApply(UnitAttributesUtility.Invulnerable);
        _flickRoutine.Start(CoroutineExtention.FlickerCoroutine(
            [.. Unit.Animator.ActiveRenderers], 0f, FlickerDuration, () => attributes.TryRemove(UnitAttributesUtility.Invulnerable)));
        Unit.Animator.Death(false, 0);
        Unit.Animator.SetTrigger(UnitAnimatorUtility.StandUpTrigger, QuickStandUp);
        RaiseRevive();
    }

    protected override void OnDeathComplete() => GlobalAudioPlayer.PlaySFXAtPosition(Unit.DeathSound, Unit.Body.Position);
}
