/*
 * Vibrates, zooms and shakes the camera when the victim that owns this chain is on the enemy team;
 * hits on other units go straight to the next handler.
 */
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Plays camera and haptic feedback for each hit on an enemy.</summary>
public sealed class ImpactEffectsHandler(IUnit unit, IConfigProviderService configProviderService, HitHaptics haptics)
    : LinearDamageHandler(unit)
{
    /// <summary>
    /// Read once when the handler is built, whereas HitHaptics fetches the same settings type anew
    /// for each vibration.
    /// </summary>
    private readonly ImpactEffectsSettings _config = configProviderService.Get<ImpactEffectsSettings>()!;

    public override string Name => "Impact effects";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (Unit.Team == UnitType.Enemy)
        {
            haptics.Play(receivedDamage);
            Unit.Animator.Zoom(_config.HitZoomEffect);
            Unit.Animator.EulerShake(_config.HitShakeEffect);
        }
    }
}

/// <summary>Puts an <see cref="ImpactEffectsHandler"/> into a chain.</summary>
public sealed class ImpactEffectsHandlerBuilder : DamageHandlerBuilder<ImpactEffectsHandler>;
