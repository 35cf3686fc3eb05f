using Skyline.Combat.Damage;
using Skyline.Engine.Core;
using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Combat.Handlers;

/// <summary>Keeps the hit as the victim's last.</summary>
public sealed class StoreHitDataHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Store attack data";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args) =>
        Unit.Stats.LastHit = new LastHitData(
            receivedDamage, receivedDamage.Effects.DeathAnimationIndex, (float)Runtime.Current.Clock.GameTime);
}

/// <summary>Puts a <see cref="StoreHitDataHandler"/> into a chain.</summary>
public sealed class StoreHitDataHandlerBuilder : DamageHandlerBuilder<StoreHitDataHandler>;
