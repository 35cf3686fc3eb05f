using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Changes the victim's attributes.</summary>
public sealed class UnitAttributesModificationHandler(IUnit unit, UnitAttributesModificationHandlerBuilder config)
    : LinearDamageHandler(unit)
{
    public override string Name => config.Name;

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        Unit.State.Attributes.TryApply(config.AddAttributes);
        Unit.State.Attributes.TryRemove(config.RemoveAttributes);
    }
}
