/*
 * Adds strands and a leap to the staged finisher. Animation events drive the strands: one event
 * shoots a strand at the selected enemy, whose arrival calls OnWebImpact, and another removes it.
 * A derived sequence yields Jump for the leap and uses ConstructWithoutFacing for its damage.
 * FinalizeSkill clears the strand before the base class restores the hero.
 */
using System.Collections;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Webs;
using Skyline.Skills.Combat.Webs;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.World.Districts;

namespace Skyline.Skills.Combat.Finishers;

/// <summary>A finisher that shoots strands at the enemy and leaps at it.</summary>
public abstract class AbstractWebFinisherSkill<T>(IUnit unit, T data, IWebSpawner webSpawner, IConfigProviderService configProviderService)
    : AbstractFinisherSkill<T>(unit, data, configProviderService)
    where T : ActiveSkillModel
{
    private IWebRenderer? _web;

    /// <summary>Called when a strand has reached the enemy.</summary>
    protected abstract void OnWebImpact();

    protected override void FinalizeSkill()
    {
        DespawnWeb();
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.InAir);
        base.FinalizeSkill();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.WEB_SPAWN)
        {
            // The field holds one strand, so an earlier one goes first; otherwise its reference
            // would be lost and nothing here could despawn it.
            DespawnWeb();
            _web = webSpawner.ShootAt(Unit, SelectedEnemy);
            // Without a strand there is nothing to subscribe to, and OnWebImpact isn't called for
            // this event.
            _web?.OnSpawnComplete += OnWebImpact;
        }
        else if (eventName == AnimatorEventsConfig.WEB_DESPAWN)
        {
            DespawnWeb();
        }
    }

    /// <summary>Leaps to a gap in front of the enemy, at a world height, or on the spot if a closed district's barrier has come between them.</summary>
    protected IEnumerator Jump(JumpAnimationSettings settings, float gap, float height)
    {
        var (enemy, vault, position) = (SelectedEnemy.Body, new Vault(Unit), UnitBody.Position);
        if (SelectedEnemy.IsExist && !DistrictBarriers.AreBetween(UnitBody.ColliderCenter, enemy.ColliderCenter))
        {
            // Measured between centres along the hero's own forward, so he should already face the
            // enemy. With radii of 0.5 and 0.4 and a gap of 1, he lands 1.9 short of the enemy's
            // centre. If this branch is skipped, the height is ignored too.
            position = enemy.Position - UnitBody.Forward * (UnitBody.Radius + enemy.Radius + gap);
            position = vault.FindLanding(position, enemy.Position).WithY(height);
        }

        yield return StateMachine.Enter<JumpAnimation, JumpAnimationSettings>(settings with { Position = position }).Play();
        if (vault.IsSidestep)
        {
            TurnToEnemy();
        }
    }

    protected DamageObject ConstructWithoutFacing(DamageObject template)
    {
        var damage = ConstructDamage(template);
        damage.Data.Attributes.Add(DamageAttributesUtility.DisableFacing);
        return damage;
    }

    private void DespawnWeb()
    {
        _web?.Despawn(detachStart: true, detachFinish: false);
        _web = null;
    }
}
