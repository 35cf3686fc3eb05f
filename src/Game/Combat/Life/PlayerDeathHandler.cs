using Skyline.Services.Audio;
using Skyline.Skills.Framework.Passive;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Combat.Life;

/// <summary>A dead hero can come back, and can't be hurt while it flickers.</summary>
public sealed class PlayerDeathHandler(IUnit unit) : AbstractDeathHandler(unit)
{
    private const float FlickerDuration = 2f;

    private readonly CoroutineContainer _flickRoutine = new();

    public override void Revive()
    {
        var attributes = Unit.State.Attributes;
        if (!attributes.Has(UnitAttributesUtility.Dead))
        {
            return;
        }

        UnitUtils.RestoreLayer(Unit);
        Unit.IsActive = true;
        Unit.Health.Receive(Unit.Health.MaxHp, RestoreHealthMethod.PickUp);
        attributes.Reset();
        attributes.TryApply(
            [.. Unit.Stats.Preset.Skills.PassiveSkills.OfType<AddAttributesModel>().SelectMany(static skill => skill.Attributes)]);
        Unit.CombatManager.PassiveSkills.Refresh();
        attributes.TryApply(UnitAttributesUtility.Invulnerable);
        _flickRoutine.Start(CoroutineExtention.FlickerCoroutine(
            [.. Unit.Animator.ActiveRenderers], 0f, FlickerDuration, () => attributes.TryRemove(UnitAttributesUtility.Invulnerable)));
        Unit.Animator.Death(false, 0);
        RaiseRevive();
    }

    protected override void OnDeathComplete() => GlobalAudioPlayer.PlaySFXAtPosition(Unit.DeathSound, Unit.Body.Position);
}
