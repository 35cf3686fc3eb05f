/*
 * Drives the bike along two legs in one timed run: from the hero's right to the enemy's current
 * position, then on to a finish on the left. Drive is called with the progress of the run and
 * lands the hit between the legs.
 */
using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.Units.Creation;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Finishers.Bikes;

/// <summary>The short ram: the bike crosses in front of the hero, from right to left, through the enemy.</summary>
public sealed class MotorbikeCloseSkill(
    IUnit unit, MotorbikeCloseSkillModel data, IConfigProviderService configProviderService, IGameObjectFactory gameObjectFactory)
    : AbstractMotorbikeSkill<MotorbikeCloseSkillModel>(unit, data, configProviderService, gameObjectFactory)
{
    protected override IEnumerator SkillSequence()
    {
        // With the enemy 4 away and a Distance of 10, the middle lies 4 ahead of the hero, and the
        // run starts 5 to its right and finishes 5 to its left.
        var middle = UnitBody.Position + UnitBody.Forward * UnitUtils.DistanceBetweenCenters(Unit, Target);
        var aside = UnitBody.Transform!.Right * (Data.Distance * 0.5f);
        var (start, finish) = (middle + aside, middle - aside);
        var bike = SpawnBike(start, Target.Body.Position);
        Vector3? impact = null;
        yield return CoroutineExtention.StartUnslowedLerp(Data.Duration, Drive);
        SkillComplete();

        void Drive(float progress)
        {
            if (progress <= 0.5f)
            {
                Steer(start, Target.Body.Position, Data.MoveToTargetAcceleration, progress * 2f);
            }
            else if (impact is { } from)
            {
                Steer(from, finish, Data.MoveFromTargetAcceleration, progress * 2f - 1f);
            }
            else
            {
                // The first step past the half only hits and stores the enemy's position. The
                // stored value keeps the hit from repeating and fixes the start of the second leg,
                // where a progress of 0.75 becomes 0.5.
                impact = Target.Body.Position;
                HitTarget();
            }
        }

        void Steer(Vector3 from, Vector3 to, Curve acceleration, float progress) =>
            bike.SetPositionAndRotation(Travel(from, to, acceleration, progress), Maths.LookRotation(to - from));
    }
}
