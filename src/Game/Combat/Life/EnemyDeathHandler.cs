using Skyline.Ai;
using Skyline.Units;
using Skyline.Utilities.Sequences;

namespace Skyline.Combat.Life;

/// <summary>A dead enemy drops its loot, flickers and is gone.</summary>
public sealed class EnemyDeathHandler(IUnit unit) : AbstractDeathHandler(unit)
{
    private const float FlickerDelay = 2f;
    private const float FlickerDuration = 1f;

    private readonly CoroutineContainer _flickRoutine = new();

    public override void Revive() => RaiseRevive();

    protected override void OnDeathComplete()
    {
        if (!Unit.IsExist || Unit.Body.Transform?.Get<EnemyController>() is not { } controller)
        {
            return;
        }

        Unit.DropLoot();
        controller.EnableAI = false;
        _flickRoutine.Start(CoroutineExtention.FlickerCoroutine([.. Unit.Animator.ActiveRenderers], FlickerDelay, FlickerDuration, Disappear));
    }

    private void Disappear()
    {
        if (Unit.Body.Transform is { } body)
        {
            body.IsActive = false;
        }
    }
}
