using Skyline.Ai;
using Skyline.Combat.Damage;
using Skyline.Combat.Handlers;
using Skyline.Configuration;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Services;

namespace Skyline.Content.Combat;

/// <summary>
/// Slows time when a combo's last blow kills. That blow brings a knockdown, which lets the enemy die only once he has landed, so
/// <see cref="SubtractHealthHandler"/> leaves the kill to it.
/// </summary>
public sealed class ComboKillHandler(IUnit unit, IConfigProviderService configProviderService, IActiveEnemyProvider activeEnemyProvider)
    : LinearDamageHandler(unit)
{
    private bool _isBeaten;

    public override string Name => "Combo kill";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (_isBeaten || Unit.Team == UnitType.Player || Unit.Health.CurrentHp > 0f
            || !receivedDamage.HasAttributes(DamageAttributesUtility.ComboFinished))
        {
            return;
        }

        _isBeaten = true;

        // Only one slow motion plays at a time: the long one of an ultimate's last blow is still to start.
        var own = receivedDamage.Effects.SlowMotion ? receivedDamage.Effects.SlowMotionConfig.Duration : 0f;
        if (configProviderService.Get<ImpactEffectsSettings>()!.ForKill(activeEnemyProvider.ActiveEnemy.Count) is { } slowMotion
            && slowMotion.Duration > own)
        {
            Unit.Animator.SlowMotion(slowMotion);
        }
    }
}

/// <summary>Puts a <see cref="ComboKillHandler"/> into a chain.</summary>
public sealed class ComboKillHandlerBuilder : DamageHandlerBuilder<ComboKillHandler>;
