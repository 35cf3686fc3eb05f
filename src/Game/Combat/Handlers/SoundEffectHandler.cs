using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Services.Audio;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Plays the hit's sound.</summary>
public sealed class SoundEffectHandler(IUnit unit) : LinearDamageHandler(unit)
{
    private Vector3 _unitLastPosition = unit.Body.Position;

    public override string Name => "Hit sound player";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        var sound = receivedDamage.Effects.Sound.Key;
        if (sound.Length == 0)
        {
            return;
        }

        if (!Unit.IsExist)
        {
            GlobalAudioPlayer.PlaySFXAtPosition(sound, _unitLastPosition);
            return;
        }

        _unitLastPosition = Unit.Body.Position;
        GlobalAudioPlayer.PlaySFXAtPosition(sound, _unitLastPosition + Vector3.UnitY);
    }
}

/// <summary>Puts a <see cref="SoundEffectHandler"/> into a chain.</summary>
public sealed class SoundEffectHandlerBuilder : DamageHandlerBuilder<SoundEffectHandler>;
