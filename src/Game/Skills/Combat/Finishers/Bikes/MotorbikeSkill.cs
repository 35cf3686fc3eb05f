/*
 * Runs a bike from behind the hero to a point beyond the enemy and sets off an explosion there.
 * The sequence turns camera input off, waits, spawns the bike, moves and turns it over the run,
 * then calls Explode and completes the skill. FinalizeSkill gives camera input back.
 */
using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Cameras;
using Skyline.Services.Audio;
using Skyline.Units;
using Skyline.Units.Creation;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Finishers.Bikes;

/// <summary>The long ram: the bike races past the hero, skids into the enemy and explodes.</summary>
public sealed class MotorbikeSkill(
    IUnit unit,
    MotorbikeSkillModel data,
    IConfigProviderService configProviderService,
    IGameObjectFactory gameObjectFactory,
    ICameraManager cameraManager)
    : AbstractMotorbikeSkill<MotorbikeSkillModel>(unit, data, configProviderService, gameObjectFactory)
{
    protected override IEnumerator SkillSequence()
    {
        cameraManager.PlayerCamera.EnabledInput = false;
        // Aim and start are taken before the delay and set the bike's heading and the run's
        // duration; the end point below uses the enemy's position after the delay.
        var aim = Target.Body.Position;
        var start =
            UnitBody.Position - UnitBody.Forward * Data.BikeToUnitBackwardOffset + UnitBody.Transform!.Right * Data.BikeToUnitSideOffset;
        yield return Wait.UnslowedSeconds(Data.SpawnBikeDelay);

        var bike = SpawnBike(start, aim);
        var end = Target.Body.Position.WithY(UnitBody.Position.Y) + UnitBody.Forward * Data.ExplosionOffset;
        var (straight, skidding) = (bike.Rotation, bike.Rotation * Maths.Euler(Data.TargetBikeRotation));
        // Keeps the average pace alike at different ranges: with 2 seconds preferred for 10 units,
        // a distance of 15 takes 3 seconds. The stretch beyond the enemy adds no time.
        var duration = Vector3.Distance(start, aim) / Data.PreferredDistance * Data.PreferredDuration;
        yield return Data.UseRealtime
            ? CoroutineExtention.StartUnslowedLerp(duration, Drive)
            : CoroutineExtention.StartLerp(duration, Drive);
        // The position is read while the bike still exists, as FinalizeSkill destroys it.
        Explode(bike.Position);
        SkillComplete();

        void Drive(float progress) => bike.SetPositionAndRotation(
            Travel(start, end, Data.MovementAcceleration, progress),
            Quaternion.Lerp(straight, skidding, Math.Clamp(Data.RotationAcceleration.Evaluate(progress), 0f, 1f)));
    }

    protected override void FinalizeSkill()
    {
        base.FinalizeSkill();
        cameraManager.PlayerCamera.EnabledInput = true;
    }

    private void Explode(Vector3 position)
    {
        // The target is left out because HitTarget deals it separate damage, so it doesn't take
        // the splash as well.
        var others = UnitUtils.GetTargetsInSphere(position, Data.SplashRadius, [Unit, Target]);
        others.RemoveAll(static unit => unit.Team == UnitType.Neutral);

        // An empty list would count as a miss, though the target is hit.
        if (others.Count > 0)
        {
            Unit.CombatManager.SendDamage(ConstructDamage(Data.SplashDamage), others);
        }

        Unit.Animator.CreateAndPlayEffect(Data.SplashEffect)?.Object.Position = position;
        HitTarget();
        GlobalAudioPlayer.PlaySFXAtPosition(Data.ExplosionSound, position);
        Unit.Animator.AnimatorEvent(Data.AnimatorEventOnExplosion);
        Unit.Animator.InterruptToIdle();
    }
}
