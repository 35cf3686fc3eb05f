/*
 * Swings the hero forward on a strand, with the swing animation setting the pace. SkillSequence
 * prepares layer, gravity and attributes, starts the animation and waits for a part of its length;
 * meanwhile its events reach AnimatorEventsListener, which switches invulnerability, the kick's
 * hitbox and the strand. The strand in _web is owned here, and the field is cleared when it is let
 * go. FinalizeSkill undoes all of this, whichever events have come by then.
 */
using System.Collections;
using Skyline.Combat.LongAttacks;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Presentation.Webs;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat.Aerial;

/// <summary>A short swing on a strand that kicks everybody in its way.</summary>
public sealed class WebSwingSkill(IUnit unit, WebSwingSkillModel data, IWebSpawner webSpawner, IConfigProviderService configProviderService)
    : AbstractActiveSkill<WebSwingSkillModel>(unit, data, configProviderService)
{
    private static readonly UnitAttribute[] FlyingUpAttributes = [UnitAttributesUtility.InAir, UnitAttributesUtility.FlyingUp];

    /// <summary>
    /// Looked up at construction, so a body without a long attack fails there and not in the middle
    /// of a swing.
    /// </summary>
    private readonly AbstractLongAttack _longAttack = unit.Body.Transform!.GetInChildren<AbstractLongAttack>()
        ?? throw new InvalidOperationException($"{unit} needs a long attack for its swing kick.");

    private IWebRenderer? _web;

    protected override void OnUse(ButtonState buttonState)
    {
        TryInitTarget(null);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        UnitUtils.UseSkillLayer(UnitBody);
        UnitBody.Gravity = false;
        if (FoundTargets is [var target, ..])
        {
            Unit.Movement.LookAtTarget(target.Body.Position, ignoreState: true);
            TryInitTarget(target);
        }

        Unit.State.Attributes.TryApply(FlyingUpAttributes);
        // SetTrigger returns the animation's length: 2 seconds at a scale of 0.8 give a swing of
        // 1.6.
        yield return Wait.Seconds(Unit.Animator.SetTrigger(Data.SwingTrigger) * Data.SkillDurationScale);
        // Let go before completion, so FinalizeSkill finds null and doesn't destroy the strand
        // outright.
        DespawnWeb();
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        _web?.Destroy();
        _web = null;
        UnitBody.Gravity = true;
        Unit.State.Attributes.TryRemove(FlyingUpAttributes);
        UnitUtils.MadeNonInvulnerable(Unit);
        UnitUtils.RestoreLayer(Unit);
        UnregisterAnimatorEvents();
        // An interrupted swing may never raise the end event, which would leave the hitbox active.
        _longAttack.StopCheckHit();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        switch (eventName)
        {
            case AnimatorEventsConfig.START_JUMP:
                UnitUtils.MadeInvulnerable(Unit);
                break;
            case AnimatorEventsConfig.CHECK_FOR_HIT_START:
                _longAttack.StartCheckHit(ConstructDamage(Data.DamageObject).AsComboEnd());
                break;
            case AnimatorEventsConfig.CHECK_FOR_HIT_END:
                _longAttack.StopCheckHit();
                break;
            case AnimatorEventsConfig.WEB_SPAWN:
                UnitUtils.MadeNonInvulnerable(Unit);
                SpawnWeb();
                break;
            case AnimatorEventsConfig.WEB_DESPAWN:
                DespawnWeb();
                break;
        }
    }

    private void SpawnWeb()
    {
        // A second spawn event would otherwise lose hold of the first strand.
        DespawnWeb();
        // For a hero at the origin facing +z, the default offset puts the anchor at (0, 8, 3).
        var offset = (UnitBody.Forward * Data.WebConstraintOffset.X).WithY(Data.WebConstraintOffset.Y);
        _web = webSpawner.Spawn();
        _web.Shoot(Unit.Animator.GetBone(HumanBone.RightHand)!, UnitBody.Position + offset);
    }

    private void DespawnWeb()
    {
        _web?.Despawn(detachStart: true, detachFinish: false);
        _web = null;
    }
}
