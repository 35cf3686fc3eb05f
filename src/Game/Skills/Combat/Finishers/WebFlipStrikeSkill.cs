/*
 * Brings the hero to a distant enemy through a chain of awaited animations and a jump. Damage
 * doesn't come from that chain but from two callbacks, one for the strand's impact and one for hit
 * events in the clips. Each callback has a counter that decides what it sends.
 */
using System.Collections;
using Skyline.Configuration;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Webs;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat.Finishers;

/// <summary>A finisher from afar: the hero pulls itself over to the enemy in a flip, strikes it and launches it.</summary>
public sealed class WebFlipStrikeSkill(
    IUnit unit, WebFlipStrikeSkillModel data, IWebSpawner webSpawner, IConfigProviderService configProviderService)
    : AbstractWebFinisherSkill<WebFlipStrikeSkillModel>(unit, data, webSpawner, configProviderService)
{
    private int _webHitNumber;
    private int _hitNumber;

    protected override IEnumerator SkillSequence()
    {
        // The skill object can be used again, so both counters must start from zero each time.
        _webHitNumber = 0;
        _hitNumber = 0;
        TurnToEnemy();
        yield return Play(Data.ShootAnimation);
        Unit.State.Attributes.TryApply(UnitAttributesUtility.InAir);
        yield return Play(Data.PoolAnimation);
        // Ends with no gap, at the enemy's own height.
        yield return Jump(Data.JumpAnimation, gap: 0f, SelectedEnemy.Body.Position.Y);
        yield return Play(Data.EndAnimation);
        SkillComplete();
    }

    protected override void OnWebImpact()
    {
        // The count rises on every call, so only the first strand can do damage, even if no enemy
        // existed then.
        if (_webHitNumber++ == 0 && SelectedEnemy.IsExist)
        {
            SelectedEnemy.Movement.StopMove();
            Unit.SendDamageTo(SelectedEnemy, ConstructDamage(Data.WebImpactDamage));
        }
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        base.AnimatorEventsListener(eventName);
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT)
        {
            // The first event sends StrikeDamage; the second, third and later ones send
            // LaunchDamage.
            Unit.SendDamageTo(SelectedEnemy, ConstructWithoutFacing(_hitNumber++ == 0 ? Data.StrikeDamage : Data.LaunchDamage));
        }
    }
}
