using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Creation;
using Skyline.Units.Events;
using Skyline.Utilities.Diagnostics;
using Skyline.World.Cars;

namespace Skyline.Skills.Combat.Shields;

/// <summary>Throws a shield per press, at the found targets in turn or at a fleeing car; each hits whatever it touches.</summary>
public sealed class ShieldRainSkill(
    IUnit unit,
    ShieldRainSkillModel data,
    IConfigProviderService configProviderService,
    IGameObjectFactory gameObjectFactory,
    IWebPositionProvider webPositionProvider,
    IMissionCarsRepository missionCarsRepository)
    : AbstractShieldSkill<ShieldRainSkillModel>(unit, data, configProviderService, gameObjectFactory)
{
    private const float NoTargetDistance = 10f;

    private bool _allowContinue;
    private double _allowedContinueTime;

    /// <summary>The body of the fleeing car, while the use is aimed at it.</summary>
    private SceneObject? _car;

    public override bool IsAvailable(string family, ButtonState buttonState)
    {
        if (!IsReady(family, buttonState))
        {
            return false;
        }

        _car = missionCarsRepository.HidingFromChaseCar is { } car && webPositionProvider.IsAimingAt(car) ? car.State.Body : null;
        return TrySearchTargets() || _car is not null;
    }

    public override bool TryContinue(ButtonState buttonState)
    {
        // A button that is still down has not been pressed again.
        var isAccepted = buttonState != ButtonState.Hold
            && CanTriggerUse(buttonState)
            && Runtime.Current.Clock.GameTime >= _allowedContinueTime;
        _allowContinue |= isAccepted;
        return isAccepted;
    }

    protected override IEnumerator SkillSequence()
    {
        var (throws, most) = (0, _car is null ? Data.ChargesCount : 1);
        do
        {
            Aim();
            _allowContinue = false;
            yield return null;
            var duration = Unit.Animator.SetTrigger(Data.AnimatorTriggerInfo);
            _allowedContinueTime = Runtime.Current.Clock.GameTime + duration * Data.AllowContinueAfter;
            yield return Wait.Seconds(duration * Data.SkillDurationScale);
            TryInitNextTarget(++throws);
        }
        while (_allowContinue && throws < most);

        while (IsShieldFlying)
        {
            yield return null;
        }

        DevLogs.Log("Skill complete shield");
        SkillComplete();
    }

    protected override IEnumerator FlyOut(ThrownShield shield)
    {
        shield.LongAttack.StartCheckHit(ConstructDamage(Data.Damage));
        var destination = _car is { } car ? () => car.IsAlive ? car.Position : null : GetDestination(NoTargetDistance);
        var angle = destination() is { } point ? GetAngleToTarget(point) : 0f;
        var aside = UnitBody.Transform!.Right * (angle >= 0f ? 1f : -1f);
        yield return MathF.Abs(angle) < Data.LookAtAngle
            ? shield.MoveTo(destination)
            : shield.CurveTo(destination, UnitBody.Forward * Data.CurvePathMultipliers.X, aside * Data.CurvePathMultipliers.Y);
    }

    private void Aim()
    {
        if ((_car ?? (FoundTargets is [var first, ..] ? first.Body.Transform : null)) is not { IsAlive: true } target)
        {
            return;
        }

        if (_car is not null)
        {
            Unit.Events.Fire(new ProjectileToCarStartedSignal(target));
        }

        if (Unit.State.IsOnGround && MathF.Abs(GetAngleToTarget(target.Position)) < Data.LookAtAngle)
        {
            Unit.Movement.LookAtTarget(target.Position, ignoreState: true);
        }
    }

    private void TryInitNextTarget(int throws)
    {
        var candidates = FoundTargets.Where(static target => target.IsAlive()).ToList();
        SelectedTarget = candidates.Count > 0 ? candidates[throws % candidates.Count] : null;
        if (SelectedTarget is not null)
        {
            TryInitTarget(SelectedTarget);
        }
    }
}
