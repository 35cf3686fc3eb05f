/*
 * Runs a finisher in three steps: slow time down, fly a trail along a chain of enemies, then
 * release the strikes. OnUse picks the chain first, because the target, the flight path and the
 * damage all come from it. The spirit at an index belongs to the target at the same index, so both
 * lists must keep their order. The steps wait in unslowed time, since the skill itself changes the
 * time scale. FinalizeSkill ends the time hold and removes the figures that the skill still owns.
 */
using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Units.Creation;
using Skyline.Units.Services;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Combat.Finishers.Shadows;

/// <summary>In slowed time a trail flies through a chain of enemies and leaves a spirit behind each; then all strike at once.</summary>
public sealed class ShadowStrikeSkill(
    IUnit unit,
    ShadowStrikeSkillModel data,
    IConfigProviderService configProviderService,
    IGameObjectFactory gameObjectFactory,
    ICameraManager cameraManager,
    ITimeScaleService timeScaleService)
    : AbstractActiveSkill<ShadowStrikeSkillModel>(unit, data, configProviderService)
{
    /// <summary>
    /// Lower bound for the held time scale: a curve that ends at 0 gives 0.01, so game time still
    /// creeps on.
    /// </summary>
    private const float SlowestTimeScale = 0.01f;

    private readonly List<IUnit> _targets = [];
    private readonly List<Spirit> _spirits = [];
    private SceneObject? _trail;
    /// <summary>
    /// True while this skill holds the time scale, so that a release without a hold leaves the
    /// clock alone.
    /// </summary>
    private bool _isHoldingTime;

    protected override void OnUse(ButtonState buttonState)
    {
        PrepareTargets();
        SpendAttackPower();
        TryInitTarget(_targets.FirstOrDefault());
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        cameraManager.PlayerCamera.EnabledInput = true;
        yield return PrepareStep(Data.TimeScaleStartDuration);
        // Distance over duration gives the flight speed: 10 units in 0.5 seconds make 20 units a
        // second, used for all legs.
        yield return ReleaseSpiritsStep(Data.ReleaseSpiritsPreferredDistance / Data.ReleaseSpiritsPreferredDuration);
        yield return HitTargetsStep(Data.TimeScaleReleaseDuration);
        SkillComplete();
    }

    protected override void OnInterrupt()
    {
        // The effect is otherwise played in HitTargetsStep, which an interrupted sequence may not
        // reach.
        Unit.Animator.CreateAndPlayEffect(Data.DissolveShadowEffect);
        base.OnInterrupt();
    }

    protected override void FinalizeSkill()
    {
        HoldTime(false);
        DestroyTrail();
        // Only spirits that haven't been released are still listed here; released ones are left to
        // finish their strikes.
        _spirits.ForEach(static spirit => spirit.Destroy());
        _spirits.Clear();
        cameraManager.PlayerCamera.EnabledInput = true;
    }

    /// <summary>
    /// With two poses, spirits 0 and 1 take them in order and any later one gets a random pick. The
    /// list must not be empty.
    /// </summary>
    private static AnimatorTriggerInfo GetSpiritPose(int index, List<AnimatorTriggerInfo> poses) =>
        index < poses.Count ? poses[index] : RandomUtility.GetRandom(poses);

    /// <summary>The search goes on from each chosen enemy; the hero stands there for it and is put back before anybody sees.</summary>
    private void PrepareTargets()
    {
        var body = UnitBody.Transform!;
        var (position, rotation) = (body.Position, body.Rotation);
        _targets.Clear();
        // Except keeps an enemy from being chosen twice. The chain is shorter than Data.Targets
        // when the search finds nobody new, and may be empty.
        while (_targets.Count < Data.Targets && UnitSearcher.GetUnits().OfType<IUnit>().Except(_targets).FirstOrDefault() is { } next)
        {
            _targets.Add(next);
            // The rotation is computed before the body moves, so it points from the old place to
            // the next enemy.
            body.SetPositionAndRotation(next.Body.Position, Maths.LookRotation(next.Body.Position - body.Position));
        }

        body.SetPositionAndRotation(position, rotation);
    }

    private IEnumerator PrepareStep(float duration)
    {
        Unit.Animator.SlowMotion(new SlowMotionSettings { Duration = duration, ScaleCurve = Data.TimeScaleStart });
        StateMachine.Enter<TurnToTarget, SceneObject?>(_targets.FirstOrDefault()?.Body.Transform);
        Unit.Animator.SetTrigger(Data.PrepareAnimation);
        yield return Wait.UnslowedSeconds(Data.SpawnShadowAfter * duration);
        Unit.Animator.CreateAndPlayEffect(Data.ShawnShadowEffect);
        _trail = SpawnFigure(Data.TrailPrefab, UnitBody.Position, UnitBody.Forward, Data.TrailPose).Object;
        yield return Wait.UnslowedSeconds((1f - Data.SpawnShadowAfter) * duration);
    }

    private IEnumerator ReleaseSpiritsStep(float speed)
    {
        var clock = Runtime.Current.Clock;
        // The hero stands at both ends. Two targets make three legs: hero to first, first to
        // second, and second back to hero.
        IUnit[] path = [Unit, .. _targets, Unit];
        for (var leg = 0; leg < path.Length - 1; leg++)
        {
            var (origin, target) = (path[leg].Body, path[leg + 1].Body);
            // The duration is fixed when the leg starts: at speed 20, a gap of 5 takes 0.25
            // seconds. Units at the same place give 0, and the flight loop is skipped.
            var (start, duration) = (clock.UnslowedTime, Vector3.Distance(origin.Position, target.Position) / speed);
            for (var elapsed = 0f; elapsed < duration; elapsed = (float)(clock.UnslowedTime - start))
            {
                // Repeated every frame, so the slow scale is set again once a pause is over.
                HoldTime(true);
                // Read anew every frame, so the trail keeps to its line even if either end moves.
                var (from, to) = (origin.Position, target.Position);
                var share = Math.Clamp(Data.ReleaseSpiritAcceleration.Evaluate(elapsed / duration), 0f, 1f);
                _trail?.SetPositionAndRotation(Vector3.Lerp(from, to, share), Maths.LookRotation(to - from));
                yield return null;
            }

            // The last leg returns to the hero and leaves no spirit.
            if (leg < _targets.Count)
            {
                SpawnSpirit(target.Position, leg);
            }

            yield return Wait.UnslowedSeconds(Data.SpiritJumpDelay);
        }
    }

    private IEnumerator HitTargetsStep(float duration)
    {
        // The hold must end before the release curve takes over the time scale.
        HoldTime(false);
        Unit.Animator.SlowMotion(new SlowMotionSettings { Duration = duration, ScaleCurve = Data.TimeScaleRelease });
        Unit.Animator.SetTrigger(Data.ReleaseAnimation);
        yield return Wait.UnslowedSeconds(Data.DissolveShadowAfter * duration);
        for (var i = 0; i < _spirits.Count; i++)
        {
            // Copied into locals because the callback runs after the delay, when the loop has
            // moved on.
            var (target, damage) = (_targets[i], GetDamage(i));
            // The trigger's result is scaled to get the delay: 0.8 seconds at a share of 0.5 make
            // the hit come after 0.4.
            var delay = _spirits[i].Animator.SetTrigger(GetSpiritPose(i, Data.SpiritFinalPoses)) * Data.SpiritSendDamageTimeScale;
            _spirits[i].Destroy(Data.DissolveSpiritEffect, Data.SpiritDestroyDuration, delay, () => Hit(target, damage));
        }

        // Gives up ownership; otherwise FinalizeSkill would destroy the spirits before their
        // delayed hits.
        _spirits.Clear();
        Unit.Animator.CreateAndPlayEffect(Data.DissolveShadowEffect);
        DestroyTrail();
        Unit.Animator.AnimatorEvent(Data.DisableCameraEvent);
        yield return Wait.UnslowedSeconds((1f - Data.DissolveShadowAfter) * duration);
    }

    private void Hit(IUnit target, DamageObject damage)
    {
        // A spirit can strike after the skill has ended, so the hero may be gone by then.
        if (Unit.IsExist)
        {
            Unit.SendDamageTo(target, damage);
        }
    }

    private DamageObject GetDamage(int index)
    {
        var damage = ConstructDamage(Data.StrikeDamage);
        // Indexes past the end take the last value: with 100, 200 and 300, index 4 deals 300. The
        // list needs at least one value.
        damage.Data.Damage = Data.StrikeDamageValues[Math.Min(index, Data.StrikeDamageValues.Count - 1)];
        return damage;
    }

    private void SpawnSpirit(Vector3 target, int index)
    {
        // Points from the hero to the enemy. With the hero at 0, the enemy at 5 and a hero radius
        // of 0.5, the spirit stands at 6 and faces back.
        var away = (target - UnitBody.Position).Normalized();
        var spirit = new Spirit(
            SpawnFigure(Data.SpiritPrefab, target + away * (2f * UnitBody.Radius), -away, GetSpiritPose(index, Data.SpiritPoses)));
        spirit.Spawn(Data.SpawnSpiritEffect, Data.SpiritSpawnDuration);
        _spirits.Add(spirit);
    }

    private UnitAnimator SpawnFigure(ITemplate<UnitAnimator> template, Vector3 position, Vector3 forward, AnimatorTriggerInfo pose)
    {
        var figure = gameObjectFactory.Instantiate(template, Maths.LookRotation(forward), injectDependencies: true).Require<UnitAnimator>();
        figure.Object.Position = position;
        figure.SetTrigger(pose);
        return figure;
    }

    private void DestroyTrail()
    {
        _trail?.Destroy();
        _trail = null;
    }

    /// <summary>Keeps time slow between the two slow motions, unless a window has paused the game.</summary>
    private void HoldTime(bool isHeld)
    {
        // Any requested scale other than 1 is left untouched. The flag below is updated even then.
        if ((isHeld || _isHoldingTime) && timeScaleService.RequestedTimeScale == 1f)
        {
            Runtime.Current.Clock.TimeScale = isHeld ? Math.Clamp(Data.TimeScaleStart.Evaluate(1f), SlowestTimeScale, 1f) : 1f;
        }

        _isHoldingTime = isHeld;
    }
}
