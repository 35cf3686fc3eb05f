using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.LongAttacks;
using Skyline.Configuration;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Movement;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>An enemy charges straight ahead and hits whoever is in the way; it stops short of walls.</summary>
public sealed class RageRunFromTokenSkill(
    IUnit unit, RageRunSkillModel data, IConfigProviderService configProviderService, IPlayerProvider playerProvider,
    ILayersConfig layersConfig) : TargetFromTokenSkill<RageRunSkillModel>(unit, data, configProviderService, playerProvider)
{
    private const float WallHoldDuration = 4f;

    /// <summary>Metres that the ground may drop on the way.</summary>
    private const float DeepestStep = 1f;

    private static readonly Vector2 MinMaxThreatDistance = new(30f, -1f);

    private readonly AbstractLongAttack _longAttack = unit.Body.Transform!.GetInChildren<AbstractLongAttack>(includeInactive: true)
        ?? throw new InvalidOperationException($"'{unit.Body.Transform.Name}' needs an {nameof(AbstractLongAttack)} to charge.");

    private TweenSequence? _fixPosition;
    private IUnit? _currentTarget;

    protected override void OnUse(ButtonState buttonState)
    {
        base.OnUse(buttonState);
        _currentTarget = Target ?? Unit.Stats.LastHit.Damage?.TemporaryData.Inflictor;
        RegisterAnimatorEvents();
        UnitBody.TriggerInvoked += OnContact;
        UnitBody.CollisionEnterInvoked += OnContact;
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        StateMachine.Enter<TurnToTarget, SceneObject?>(_currentTarget?.Body.Transform);
        yield return UnitUtils.StartThreatAnimation(Unit, Data.BeginAnimation);

        _longAttack.StartCheckHit(ConstructDamage());
        Unit.Animator.SetTrigger(Data.RunAnimation);
        yield return Run();
        Unit.State.ResetThreat();
        _longAttack.StopCheckHit();

        yield return StartTrigger(Data.TurnAnimation);
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        base.FinalizeSkill();
        UnregisterAnimatorEvents();
        UnitBody.TriggerInvoked -= OnContact;
        UnitBody.CollisionEnterInvoked -= OnContact;
        _fixPosition?.Kill();
        _fixPosition = null;
        _longAttack.StopCheckHit();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT)
        {
            Unit.CombatManager.TrySendDamage(ConstructDamage());
        }
        else if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT_END)
        {
            _longAttack.StopCheckHit();
        }
    }

    private DamageObject ConstructDamage() => ConstructDamage(Data.LongAttack).AsComboEnd();

    private IEnumerator Run()
    {
        var (start, forward) = (UnitBody.Position, UnitBody.Forward);
        var walls = layersConfig.WalkableLayer | LayerMask.Of(UnitUtils.AreaLayer);
        var distance = Runtime.Current.Physics.Raycast(
            UnitBody.ColliderCenter, forward, Data.RunningDistance, walls, out var wall, withTriggers: false)
            ? wall.Distance - UnitBody.Radius
            : Data.RunningDistance;
        distance = GetLengthOfGround(forward, distance);

        var duration = distance / Data.RunningDistance * Data.RunningDuration;
        for (var elapsed = 0f; elapsed < duration; elapsed += Runtime.Current.Clock.FrameTime)
        {
            start.Y = UnitBody.Position.Y;
            UnitUtils.SetPosition(UnitBody, start, start + forward * distance, elapsed / Data.RunningDuration);
            if (HasGroundBelow(UnitBody.ColliderCenter, out var ground) && ground.Point.Y < UnitBody.Position.Y)
            {
                // The body climbs steps by itself, but from one he would run on through the air.
                UnitBody.ForceMoveTo(UnitBody.Position with { Y = ground.Point.Y });
            }

            UnitUtils.SetDistanceThreat(Unit, UnitUtils.DistanceBetweenCenters(Unit, _currentTarget), MinMaxThreatDistance);
            yield return null;
        }
    }

    /// <summary>Nothing but the skill moves the body, so it would run on past an edge.</summary>
    private float GetLengthOfGround(Vector3 forward, float distance)
    {
        for (var length = 0f; length < distance; length += UnitBody.Radius)
        {
            if (!HasGroundBelow(UnitBody.ColliderCenter + forward * (length + UnitBody.Radius), out _))
            {
                return length;
            }
        }

        return distance;
    }

    private bool HasGroundBelow(Vector3 waist, out CastHit ground) => Runtime.Current.Physics.Raycast(
        waist, -Vector3.UnitY, UnitBody.ColliderCenter.Y - UnitBody.Position.Y + DeepestStep, layersConfig.WalkableLayer, out ground,
        withTriggers: false);

    private void OnContact(SceneObject other)
    {
        if (_fixPosition is null && other.Layer == UnitUtils.StageLayer && UnitUtils.IsFacingToTarget(Unit, other))
        {
            HitWall(UnitBody.Transform!);
        }
    }

    private void HitWall(SceneObject body) => _fixPosition = new TweenSequence { Owner = body }
        .Append(Tween.To(() => body.Position.X, x => body.Position = body.Position with { X = x }, body.Position.X, WallHoldDuration))
        .Play();
}
