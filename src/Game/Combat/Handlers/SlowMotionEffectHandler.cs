using Skyline.Combat.Damage;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Slows the world down for a hit that asks for it.</summary>
public sealed class SlowMotionEffectHandler(IUnit unit, IGameSettingsConfiguration gameSettingsConfiguration) : LinearDamageHandler(unit)
{
    public override string Name => "Slow motion effect";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        var effects = receivedDamage.Effects;
        if (!effects.SlowMotion || receivedDamage.TemporaryData.Inflictor is not { } inflictor || inflictor.Team == Unit.Team)
        {
            return;
        }

        if (effects.SlowMotionConfig.Duration != 0f)
        {
            Unit.Animator.SlowMotion(effects.SlowMotionConfig);
        }
        else
        {
            Unit.Animator.SlowMotion(gameSettingsConfiguration.SlowMotionDuration);
        }
    }
}

/// <summary>Puts a <see cref="SlowMotionEffectHandler"/> into a chain.</summary>
public sealed class SlowMotionEffectHandlerBuilder : DamageHandlerBuilder<SlowMotionEffectHandler>;
