using System.Collections;
using Skyline.Configuration;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat.Webs.Throwing;

/// <summary>Swings the webbed enemy, or its weapon, around the hero and flings it at another enemy.</summary>
public sealed class WebThrowSkill(IUnit unit, WebThrowSkillModel data, IConfigProviderService configProviderService)
    : AbstractWebThrowSkill(unit, data, configProviderService)
{
    /// <summary>Raised by the behaviour when it lets go of the object.</summary>
    public const string RotateEndAction = "rotateEnded";

    protected override void OnUse(ButtonState buttonState)
    {
        TryInitTarget(SelectedEnemy);
        ThrowStage = WebThrowStage.Pull;
        ThrowingObjectBehaviour = SelectedEnemy is { } enemy ? ConstructBehaviour(enemy) : null;
        if (ThrowingObjectBehaviour is not { } behaviour)
        {
            Interrupt();
            return;
        }

        behaviour.OnUse();
        behaviour.OnThrowAction += HandleBehaviourAction;
        behaviour.RemoveWebAction += RemoveWebRope;
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        UnitBody.Gravity = false;
        TurnToTarget();
        yield return StartTrigger(Data.PullTrigger);
        foreach (var stage in Enum.GetValues<WebThrowStage>())
        {
            if (ThrowingObjectBehaviour!.ThrowingObject is null)
            {
                Interrupt();
                yield break;
            }

            Unit.Movement.DisableRootMotion = stage == WebThrowStage.Rotate;
            yield return ThrowingObjectBehaviour.StageBehaviour(ThrowStage = stage);
        }

        TurnToTarget();
        SkillComplete();
    }

    protected override void OnSkillComplete()
    {
        ResetState();
        ThrowingObjectBehaviour?.SkillComplete();
    }

    protected override void OnInterrupt()
    {
        ResetState();
        ThrowingObjectBehaviour?.SkillInterrupt(ThrowStage);
        if (ThrowStage == WebThrowStage.Rotate)
        {
            // The spin is a loop, which never ends by itself.
            Unit.Animator.InterruptToIdle();
        }
    }

    /// <summary>Null for a weapon throw without a weapon that can be torn away.</summary>
    private IThrowingObjectBehaviour? ConstructBehaviour(IUnit enemy)
    {
        if (Data.ThrowTargetType != WebThrowSkillModel.ThrowTarget.Weapon)
        {
            return new ThrowingUnitBehaviour(Unit, Data, enemy);
        }

        if (enemy.Weapons.CurrentWeapon is not { } weapon || UnitUtils.HasAttribute(enemy, UnitAttributesUtility.IgnoreDropWeapon))
        {
            return null;
        }

        Web?.SetTargetConstraint(weapon.Object);
        return new ThrowingWeaponBehaviour(Unit, Data, enemy, weapon);
    }

    private void HandleBehaviourAction(string action)
    {
        if (action == RotateEndAction)
        {
            RemoveWebRope(detachSpawn: true, detachTarget: true);
        }
    }

    private void TurnToTarget()
    {
        if (ThrowingObjectBehaviour?.ThrowingObject is { } thrown)
        {
            Unit.Movement.LookAtTarget(thrown.Position, ignoreState: true);
        }
    }

    private void ResetState()
    {
        UnitBody.Gravity = true;
        Unit.Movement.DisableRootMotion = false;
        SelectedEnemy = null;
        RemoveWebRope();
    }
}
