using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Zooms the camera for hits that request it.</summary>
public sealed class ZoomEffectHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Zoom handler";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (receivedDamage.Effects.Zoom.Duration > 0f)
        {
            Unit.Animator.Zoom(receivedDamage.Effects.Zoom);
        }
    }
}

/// <summary>Puts a <see cref="ZoomEffectHandler"/> into a chain.</summary>
public sealed class ZoomEffectHandlerBuilder : DamageHandlerBuilder<ZoomEffectHandler>;
