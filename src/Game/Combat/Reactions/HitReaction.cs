using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Combat.Reactions;

/// <summary>The unit flinches, and may be driven away from whoever hit it, or drawn to him.</summary>
public sealed class HitReaction(IUnit unit) : UnitReaction<HitReactionData>(unit)
{
    private const float Distance = 0.5f;
    private const float SmoothShare = 0.6f;

    private readonly CoroutineContainer _distanceCoroutine = new();

    protected override void Start()
    {
        Unit.State.Attributes.TryApply(UnitAttributesUtility.TakingDamage);
        Unit.Movement.StopMove();
        var duration = Unit.Animator.TakeHit(Data.HitIndex);
        if (!Data.DisableControlDistance
            && Unit.Team != UnitType.Player
            && !UnitUtils.HasAttribute(Unit, UnitAttributesUtility.StaticUnit)
            && Unit.Stats.LastHit.Damage is { TemporaryData.Inflictor: { } inflictor } hit)
        {
            _distanceCoroutine.Start(ControlDistance(inflictor, hit.HasAttributes(DamageAttributesUtility.PullToSource), duration));
        }

        CoroutineContainer.Start(CoroutineExtention.WaitAndStart(duration, Complete));
    }

    protected override void StopRoutine()
    {
        base.StopRoutine();
        _distanceCoroutine.Stop();
    }

    protected override void OnComplete()
    {
        Unit.Body.MoveBodyToAnimator();
        _distanceCoroutine.Stop();
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.TakingDamage);
        Unit.DeathHandler.RequestDeath(Data.BlockDeath);
    }

    protected override void OnInterrupt() => Unit.State.Attributes.TryRemove(UnitAttributesUtility.TakingDamage);

    private IEnumerator ControlDistance(IUnit inflictor, bool isPulled, float duration)
    {
        var clock = Runtime.Current.Clock;
        var velocity = Vector3.Zero;
        for (var elapsed = 0f; elapsed <= duration;)
        {
            elapsed += clock.FrameTime;
            var step = Maths.SmoothDamp(Vector3.Zero, FindWay(inflictor, isPulled), ref velocity, SmoothShare * duration, clock.FrameTime);
            yield return null;
            if (!Unit.IsExist)
            {
                yield break;
            }

            Unit.Body.Move(step);
        }

        Unit.Movement.StopMove();
    }

    /// <summary>Farther away by an arm's length, or to that distance.</summary>
    private Vector3 FindWay(IUnit inflictor, bool isPulled)
    {
        if (!inflictor.IsExist)
        {
            return Vector3.Zero;
        }

        var offset = (Unit.Body.Position - inflictor.Body.Position).Flat();
        var armsLength = offset.Normalized() * (Unit.Body.Radius + inflictor.Body.Radius + Distance);
        return isPulled ? armsLength - offset : armsLength;
    }
}
