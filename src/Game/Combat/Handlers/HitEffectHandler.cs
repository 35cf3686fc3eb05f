/*
 * Passes the hit's shake value to the animator and then shows its particle effect, if effects are
 * on and the tag isn't empty. The shake comes before that check, so hiding the effect doesn't
 * suppress it.
 */
using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Plays the hit's particle effect and camera shake.</summary>
public sealed class HitEffectHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Hit effect";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        var effects = receivedDamage.Effects;
        Unit.Animator.CamShake(effects.ShakeCamera);
        if (!effects.ShowFX || effects.Effect.Tag.Length == 0)
        {
            return;
        }

        // A detached effect is shown without a bone, while the other kind is given the bone to
        // show on.
        if (effects.DetachEffect)
        {
            Unit.Animator.ShowHitEffect(effects.Effect.Tag);
        }
        else
        {
            Unit.Animator.ShowHitEffect(effects.Effect.Tag, effects.TargetBone);
        }
    }
}

/// <summary>Puts a <see cref="HitEffectHandler"/> into a chain.</summary>
public sealed class HitEffectHandlerBuilder : DamageHandlerBuilder<HitEffectHandler>;
