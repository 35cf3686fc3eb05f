/*
 * Moves a thrown object through the pull, the spin and the throw by hanging it on an anchor that
 * tweens turn and lift. StageBehaviour has to run Pull before Rotate, and Rotate before Throw:
 * Pull notes the thrower's direction, Rotate creates the anchor and sets LandObjectPosition, and
 * the subclass's Throw calls WindUp, which uses both. Tweens set only the height and the yaw of
 * the anchor, while ControlTargetAnchorPosition keeps it under the thrower. Dispose ends it all
 * and may be called more than once.
 */
using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Pools;

namespace Skyline.Skills.Combat.Webs.Throwing;

/// <summary>Carries a thrown object around the thrower as the child of a turning anchor.</summary>
public abstract class AbstractThrowingObjectBehaviour(IUnit unitInvoker, WebThrowSkillModel data, SceneObject thrown)
    : IThrowingObjectBehaviour
{
    private readonly List<TweenSequence> _sequences = [];
    private SceneObject? _anchor;
    private ProgressivePoolObject? _throwTrail;
    private Vector3 _startUnitDirection;
    /// <summary>
    /// Total degrees turned. It is kept apart from the anchor's rotation so that it can pass 360,
    /// and each Turn goes on from where the last one stopped.
    /// </summary>
    private float _yaw;

    public event Action<string>? OnThrowAction;

    public event Action? RemoveWebAction;

    public SceneObject? ThrowingObject => Thrown.IsAlive ? Thrown : null;

    protected IUnit UnitInvoker { get; } = unitInvoker;

    protected WebThrowSkillModel Data { get; } = data;

    protected SceneObject Thrown { get; } = thrown;

    protected Vector3 LandObjectPosition { get; private set; }

    /// <summary>Runs what goes on beside a stage.</summary>
    protected CoroutineContainer SideCoroutine { get; } = new();

    protected abstract float RotateHeight { get; }

    public abstract void OnUse();

    public abstract void SkillInterrupt(WebThrowStage stage);

    public abstract void SkillComplete();

    public IEnumerator StageBehaviour(WebThrowStage stage)
    {
        switch (stage)
        {
            case WebThrowStage.Pull:
                // Taken before the spin turns the thrower; CalculateLandPoint throws this way when
                // it finds no enemy.
                _startUnitDirection = UnitInvoker.Body.Forward;
                Pull();
                break;
            case WebThrowStage.Rotate:
                yield return Rotate();
                break;
            default:
                yield return Throw();
                break;
        }
    }

    /// <summary>Stops all motion, frees the object from the anchor and returns its trail.</summary>
    public void Dispose()
    {
        // The tweens write to the anchor, so they have to stop before it is destroyed and the
        // field is cleared.
        _sequences.ForEach(static sequence => sequence.Kill());
        _sequences.Clear();
        SideCoroutine.Stop();
        if (_throwTrail.Exists())
        {
            _throwTrail.ReturnElement();
        }

        if (_anchor.Exists())
        {
            // Detached while the anchor still exists, so that the object does not go with it.
            ThrowingObject?.SetParent(null);
            _anchor.Destroy();
        }

        _throwTrail = null;
        _anchor = null;
        GC.SuppressFinalize(this);
    }

    protected virtual void Pull()
    {
    }

    protected abstract void RotateObjectPreparations();

    protected abstract IEnumerator Throw();

    /// <summary>
    /// Without a pool manager the field stays null and the throw runs without a trail.
    /// </summary>
    protected void PrepareTrail(string poolKey, SceneObject parent)
    {
        _throwTrail = PoolsManager.Instance?.RetrieveElement<ProgressivePoolObject>(poolKey, trail =>
        {
            trail.Object.SetParent(parent);
            trail.Object.LocalPosition = Vector3.Zero;
        });
    }

    /// <summary>The final swing, up to the moment at which the thrower lets go.</summary>
    protected IEnumerator WindUp(float throwDuration)
    {
        var duration = UnitInvoker.Animator.SetTrigger(Data.RotateToThrowTrigger);
        // Both tweens outlast this routine, which waits only for the swing. With a swing of 0.4, a
        // throw of 0.5 and an extra share of 0.2, the turn takes 0.5 seconds and the lift 0.9, so
        // the lift goes on during the flight.
        Turn(Data.PullAngle, duration + throwDuration * Data.ExtraRotationDuration);
        Lift(duration + throwDuration, Data.ThrowHeightCurve);
        yield return Wait.Seconds(duration);

        OnThrowAction?.Invoke(WebThrowSkill.RotateEndAction);
        RemoveWebAction?.Invoke();

        // The spin leaves the thrower facing where it began; the throw has to point at the target.
        UnitInvoker.Movement.LookAtTarget(LandObjectPosition, ignoreState: true);
        UnitInvoker.Animator.SetTrigger(Data.ThrowTrigger);
    }

    protected void Play(Tween tween) => _sequences.Add(new TweenSequence { Owner = Thrown }.Append(tween).Play());

    protected DamageObject ConstructFallDamage(DamageObject template) => template.SentBy(UnitInvoker, Data.BreakPriority);

    protected void Splash() => UnitInvoker.CombatManager.TrySendDamage(ConstructFallDamage(Data.FallSplashDamage), Thrown.Position);

    private IEnumerator Rotate()
    {
        var anchor = _anchor =
            Runtime.Current.Scenes.Add(new SceneObject($"Parent_of_{Thrown.Name}") { Position = UnitInvoker.Body.Position });
        Thrown.SetParent(anchor);
        // Set before RotateObjectPreparations, so that an override can still choose another layer.
        Thrown.Layer = UnitUtils.IgnoreRaycastLayer;
        RotateObjectPreparations();

        var secondsPerDegree = UnitInvoker.Animator.SetTrigger(Data.RotateTrigger) / 360f;
        // WindUp turns the last PullAngle degrees, so they are left out here. With a MinRotation
        // of 450 and a PullAngle of 90 the spin is 360 degrees; an animation of 0.72 seconds gives
        // 0.002 seconds a degree, so it takes 0.72 seconds.
        var spin = Data.MinRotation - Data.PullAngle;
        var duration = spin * secondsPerDegree;
        Lift(duration, Data.RotateHeightCurve);
        Turn(spin, duration);
        SideCoroutine.Start(
            AbstractWebThrowSkill.MoveToRotationDistanceRoutine(
                MathF.Min(Data.CorrectDistanceDuration, duration), Thrown, Data.RotateDistance));
        yield return AbstractWebThrowSkill.ControlTargetAnchorPosition(UnitInvoker, Data, anchor, Thrown, duration);

        LandObjectPosition = AbstractWebThrowSkill.CalculateLandPoint(UnitInvoker, Data, Thrown, _startUnitDirection);
        // The object should end WindUp on the side away from the landing point. A correct angle of
        // 30 with a PullAngle of 90 gives -60, which becomes 300.
        var rest = AbstractWebThrowSkill.GetCorrectAngle(Thrown.Position, anchor.Position, LandObjectPosition) - Data.PullAngle;
        rest += rest < 0f ? 360f : 0f;
        // Recorded before a further full turn may be added, so the drawer gets the shorter angle.
        Record(anchor.Position, rest);
        // Too short a rest gains a full turn: with a RotateToThrowAngle of 320, 300 becomes 660.
        // The time is then that of 660 - 230 = 430 degrees, or 0.86 seconds at 0.002 each.
        rest += rest < Data.RotateToThrowAngle ? 360f : 0f;
        duration = (rest - MathF.Abs(Data.RotateToThrowAngle - Data.PullAngle)) * secondsPerDegree;
        Turn(rest, duration);
        yield return AbstractWebThrowSkill.ControlTargetAnchorPosition(UnitInvoker, Data, anchor, Thrown, duration);
    }

    private void Turn(float degrees, float duration) =>
        Play(Tween.By(() => _yaw, yaw => _anchor!.Rotation = Maths.Euler(0f, _yaw = yaw, 0f), degrees, duration, Ease.Linear));

    /// <summary>
    /// Changes the height alone, because ControlTargetAnchorPosition writes the other two axes in
    /// the same frames.
    /// </summary>
    private void Lift(float duration, Curve curve) =>
        Play(Tween.By(() => _anchor!.Position.Y, y => _anchor!.Position = _anchor.Position.WithY(y), RotateHeight, duration, curve));

    private void Record(Vector3 center, float rotateAngle)
    {
        // Only a thrower that carries a WebThrowDrawer gets the figures.
        if (UnitInvoker.Body.Transform?.Get<WebThrowDrawer>() is { } drawer)
        {
            var toTarget = (LandObjectPosition - center).Normalized();
            drawer.Radius = Data.RotateDistance;
            drawer.RotateAngle = rotateAngle;
            drawer.RotateToThrowAngle = Data.PullAngle;
            drawer.TargetDirection = toTarget.Flat();
            drawer.ThrowedObjectDirection = (Thrown.Position - center).Normalized().Flat();
            // The point of the circle opposite the target: with the centre at 0, the target along
            // +X and a radius of 2, it lies at X = -2.
            drawer.ThrowPosition = center - toTarget * Data.RotateDistance;
        }
    }
}
