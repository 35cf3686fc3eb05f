using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Utilities.Diagnostics;
using Skyline.World.Cars;

namespace Skyline.Skills.Framework.Passive;

/// <summary>Damages a car that the hero runs into fast enough.</summary>
public sealed class RammingGromdarPassiveSkill(RammingGromdarPassiveSkillModel model, IUnit unit, IMissionCarsRepository missionCars)
    : AbstractPassiveSkill<RammingGromdarPassiveSkillModel>(model, unit)
{
    /// <summary>
    /// The body reports a contact in every frame in which it pushes: those less than so many seconds apart are one collision.
    /// </summary>
    private const float ContactGap = 0.5f;

    private ICar? _lastCar;
    private double _lastHitTime;

    protected override void EnableOnUnit() => Unit.Body.CollisionEnterInvoked += OnCollision;

    protected override void DisableOnUnit() => Unit.Body.CollisionEnterInvoked -= OnCollision;

    private void OnCollision(SceneObject other)
    {
        if (other.Get<CarController>() is not { } car || !CanHit(car))
        {
            return;
        }

        var now = Runtime.Current.Clock.GameTime;
        var isSameCollision = car == _lastCar && now - _lastHitTime < ContactGap;
        _lastCar = car;
        _lastHitTime = now;
        if (!isSameCollision)
        {
            DevLogs.Log($"Res:{GetRelativeSpeed(car)} {GetVelocity(car)} {Unit.Body.Velocity}");
            car.TakeDamage(Model.DamageToCar);
        }
    }

    private static Vector3 GetVelocity(CarController car) => car.State.Body.Forward * car.State.Velocity;

    private float GetRelativeSpeed(CarController car) => Vector3.Distance(GetVelocity(car), Unit.Body.Velocity);

    private bool CanHit(CarController car) => Unit.Body.Velocity.Length() > Model.MinimalUnitVelocityToHit
        && !car.State.IsCrashed
        && (Model.CanHitAllCars || (car.Type == CarType.Mission && car == missionCars.HidingFromChaseCar))
        && GetRelativeSpeed(car) >= Model.MinimalVelocityToHit;
}
