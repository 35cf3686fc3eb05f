/*
 * Carries the common part of the bike attacks. OnUse locks the first found target, turns and poses
 * the hero and starts the derived sequence, which calls SpawnBike once, moves the bike with Travel
 * and calls HitTarget for the enemy's own damage. FinalizeSkill destroys the bike.
 */
using System.Numerics;
using Skyline.Combat.LongAttacks;
using Skyline.Configuration;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Creation;

namespace Skyline.Skills.Combat.Finishers.Bikes;

/// <summary>Sends a riderless bike at the first found enemy while the hero holds a pose.</summary>
public abstract class AbstractMotorbikeSkill<T>(
    IUnit unit, T data, IConfigProviderService configProviderService, IGameObjectFactory gameObjectFactory)
    : AbstractActiveSkill<T>(unit, data, configProviderService)
    where T : AbstractMotorbikeSkillModel
{
    private SceneObject? _bike;

    /// <summary>Set for the whole of a use.</summary>
    protected IUnit Target { get; private set; } = null!;

    protected override void OnUse(ButtonState buttonState)
    {
        if (FoundTargets is not [var target, ..])
        {
            Interrupt();
            return;
        }

        // Spent only after a target was found, so a use without one costs nothing here.
        SpendAttackPower();
        TryInitTarget(Target = target);
        Unit.Movement.LookAtTarget(Target.Body.Position, ignoreState: true);
        Unit.Animator.SetTrigger(Data.UnitPoseAnimation);
        StartSkillSequence();
    }

    protected override void FinalizeSkill()
    {
        // The bike is still null if the use ends before the sequence has spawned one.
        _bike?.Destroy();
        _bike = null;
    }

    protected SceneObject SpawnBike(Vector3 spawnPosition, Vector3 targetPosition)
    {
        _bike = gameObjectFactory.Instantiate(
            Data.BikePrefab, Maths.LookRotation(targetPosition - spawnPosition), injectDependencies: true);
        // The bike is placed before its collider starts checking, so that hits are looked for from
        // the start of the run and not from where it was instantiated.
        _bike.Position = spawnPosition;
        var hitbox = _bike.Add<BikeCollider>();
        hitbox.SparesBystanders = true;
        hitbox.StartCheckHit(Unit, ConstructDamage(Data.KickDamage));
        return _bike;
    }

    protected void HitTarget() => Unit.SendDamageTo(Target, ConstructDamage(Data.TargetDamage));

    /// <summary>
    /// The clamp keeps the bike between both ends: a curve value of 1.2 counts as 1 and gives the
    /// end point itself.
    /// </summary>
    protected static Vector3 Travel(Vector3 from, Vector3 to, Curve acceleration, float progress) =>
        Vector3.Lerp(from, to, Math.Clamp(acceleration.Evaluate(progress), 0f, 1f));
}
