using System.Collections;
using System.Numerics;
using Skyline.Combat.LongAttacks;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Movement;
using Skyline.Presentation.Effects;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Shields;

/// <summary>One shield in flight, with its hitbox and trail.</summary>
public sealed class ThrownShield
{
    private const int CurveSteps = 30;

    private readonly AbstractShieldSkillModel _model;
    private readonly SceneObject _projectile;
    private readonly EffectPoolableElement? _trail;
    private readonly CoroutineContainer _flight = new();

    public ThrownShield(IUnit unit, AbstractShieldSkillModel model, SceneObject projectile)
    {
        _model = model;
        _projectile = projectile;
        projectile.Layer = UnitUtils.ProjectileLayer;
        LongAttack = projectile.Get<ObjectLongAttack>() ?? projectile.Add<ObjectLongAttack>();
        LongAttack.InitUnit(unit);
        LongAttack.SparesBystanders = true;
        LongAttack.SetMaxTimeSinceLastHit(model.LongAttackCheckTime);
        _trail = unit.Animator.CreateAndPlayEffect(model.TrailEffectPreset);
        _trail?.Object.SetParent(projectile);
        _trail?.Object.LocalPosition = Vector3.Zero;
    }

    public ObjectLongAttack LongAttack { get; }

    public Vector3 Position => _projectile.Position;

    public void Fly(IEnumerator flight) => _flight.Start(flight);

    /// <summary>Follows a moving point until it is reached, or is gone.</summary>
    public IEnumerator MoveTo(Func<Vector3?> destination)
    {
        var arrival = _model.Damage.Collider.Size / 3f;
        while (_projectile.IsAlive && destination() is { } point)
        {
            var step = _model.ShieldSpeed * Runtime.Current.Clock.FrameTime;
            _projectile.Position = Maths.MoveTowards(Position, point, step);
            var isThere = Vector3.Distance(Position, point) <= MathF.Min(arrival, step);
            yield return null;
            if (isThere)
            {
                yield break;
            }
        }
    }

    /// <summary>Flies a Bézier curve, whose control points are given as offsets from the start.</summary>
    public IEnumerator CurveTo(Func<Vector3?> destination, Vector3 first, Vector3 second)
    {
        var start = Position;
        var length = BezierCurvePathUtility.GetPathLength(start, start + first, start + second, destination() ?? start, CurveSteps);
        for (var flown = 0f; flown < length && _projectile.IsAlive && destination() is { } point;)
        {
            flown = MathF.Min(flown + _model.ShieldSpeed * Runtime.Current.Clock.FrameTime, length);
            _projectile.Position = BezierCurvePathUtility.CalculatePathPoint(start, start + first, start + second, point, flown / length);
            yield return null;
        }
    }

    public void Destroy()
    {
        _flight.Stop();
        LongAttack.StopCheckHit();
        if (_trail.Exists())
        {
            _trail.ReturnElement();
        }

        _projectile.Destroy();
    }
}
