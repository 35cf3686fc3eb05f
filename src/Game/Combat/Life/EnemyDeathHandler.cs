using System.Collections;
using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Combat.Life;

/// <summary>A dead enemy drops its loot, flickers and is gone.</summary>
public sealed class EnemyDeathHandler(IUnit unit) : AbstractDeathHandler(unit)
{
    private const float FlickerDelay = 2f;
    private const float FlickerDuration = 1f;

    private readonly CoroutineContainer _flickRoutine = new();
    private readonly CoroutineContainer _fallRoutine = new();

    /// <summary>Anchored units don't fall.</summary>
    private bool CanFall => Unit.IsExist && !UnitUtils.HasAttribute(Unit, UnitAttributesUtility.StaticUnit);

    public override void Revive() => RaiseRevive();

    protected override void OnDeathComplete()
    {
        if (!Unit.IsExist || Unit.Body.Transform?.Get<EnemyController>() is not { } controller)
        {
            return;
        }

        Unit.DropLoot();
        controller.EnableAI = false;
        _fallRoutine.Start(FallDown());
        _flickRoutine.Start(Flicker());
    }

    private IEnumerator Flicker()
    {
        yield return Wait.Seconds(FlickerDelay);
        if (!Unit.IsExist)
        {
            yield break;
        }

        // It would lie there alone whenever the body can't be seen.
        Unit.Shadow.ChangeVisibility(false);
        yield return CoroutineExtention.FlickerCoroutine(
            [.. Unit.Animator.ActiveRenderers], delayBeforeStart: 0f, FlickerDuration, Disappear);
    }

    /// <summary>Nothing else moves a dead enemy, so one that dies in the air, or whose ground goes, would hang there.</summary>
    private IEnumerator FallDown()
    {
        Unit.Body.Gravity = true;
        while (CanFall)
        {
            var frameTime = Runtime.Current.Clock.FrameTime;
            if (Unit.Body.IsGrounded)
            {
                Unit.Body.Velocity = Vector3.Zero;
            }

            Unit.Body.ApplyGravity(frameTime);
            Unit.Body.ApplyVelocity(frameTime);
            yield return null;
        }
    }

    private void Disappear()
    {
        if (Unit.Body.Transform is { } body)
        {
            _fallRoutine.Stop();
            body.IsActive = false;
        }
    }
}
