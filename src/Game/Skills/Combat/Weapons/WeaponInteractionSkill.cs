using System.Collections;
using Skyline.Combat.Weapons;
using Skyline.Configuration;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Skills.Combat.Weapons;

/// <summary>Drops the held weapon, or picks up one within reach.</summary>
public class WeaponInteractionSkill(IUnit unit, WeaponInteractionSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<WeaponInteractionSkillModel>(unit, data, configProviderService)
{
    protected IWeaponsManager Weapons => Unit.Weapons;

    /// <summary>The first weapon within reach that still exists.</summary>
    protected WeaponController? WeaponAround => Weapons.WeaponsAround.FirstOrDefault(static weapon => weapon.IsAlive);

    protected bool CanPickUpStrangeWeapon =>
        Weapons.WeaponsAround.Count > 0 && (Data.PickUpStrangeWeapon || Weapons.WeaponsAround.Contains(Weapons.LastDroppedWeapon));

    /// <summary>Whether the weapon that the unit dropped last lies free in the world.</summary>
    protected bool IsOwnWeaponLying => Weapons.LastDroppedWeapon is { IsAlive: true, RigidBody.IsKinematic: false };

    public override bool IsAvailable(string family, ButtonState buttonState) =>
        base.IsAvailable(family, buttonState) && (CanPickUpStrangeWeapon || Weapons.IsEquipped || IsOwnWeaponLying);

    protected override void OnUse(ButtonState buttonState)
    {
        TryInitTarget(null);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected sealed override IEnumerator SkillSequence()
    {
        var action = ChooseAction();
        yield return null;
        if (action is null)
        {
            Interrupt();
        }
        else
        {
            yield return action;
        }
    }

    /// <summary>Null if there is nothing to do.</summary>
    protected virtual IEnumerator? ChooseAction() =>
        Weapons.IsEquipped ? ActionRoutine(Data.DropAnimation, DropWeapon)
        : WeaponAround is not null ? ActionRoutine(Data.PickUpAnimation, PickUpWeapon)
        : null;

    /// <summary>Plays the animation, whose event performs the action; without an animation performs it at once.</summary>
    protected virtual IEnumerator ActionRoutine(AnimatorTriggerInfo actionAnimation, Action actionForEmptyTrigger)
    {
        if (actionAnimation.ParameterName.Length == 0)
        {
            actionForEmptyTrigger();
            yield return null;
        }
        else
        {
            yield return StartTrigger(actionAnimation);
        }

        yield return Wait.EndOfFrame;
        SkillComplete();
    }

    protected virtual void PickUpWeapon()
    {
        DevLogs.Log("pickUp weapon");
        Weapons.EquipWeapon(WeaponAround);
    }

    protected override void FinalizeSkill() => UnregisterAnimatorEvents();

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.THROW)
        {
            DropWeapon();
        }
        else if (eventName == AnimatorEventsConfig.PICKUP)
        {
            PickUpWeapon();
        }
    }

    private void DropWeapon()
    {
        DevLogs.Log("drop weapon");
        Weapons.DropCurrentWeapon(
            destroy: false, (UnitBody.Forward + Maths.Up * Data.DropVerticalForce) * Data.DropForce, startTriggers: true);
    }
}
