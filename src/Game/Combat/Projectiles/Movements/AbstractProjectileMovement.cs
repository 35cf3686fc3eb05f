using System.Numerics;
using Skyline.Combat.Projectiles.Targets;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Combat.Projectiles.Movements;

/// <summary>Base of the movements: each physics step picks the next position, and the frames move towards it.</summary>
public abstract class AbstractProjectileMovement : IProjectileMovement
{
    /// <summary>Physics steps since the last frame.</summary>
    private int _steps;

    /// <summary>Whom the last step saw ahead, and where he was.</summary>
    private (SceneObject? Unit, Vector3 Position) _ahead;

    public abstract IProjectileTarget? Target { get; }

    public bool IsMove { get; private set; }

    protected static Clock Clock => Runtime.Current.Clock;

    protected Projectile Projectile { get; private set; } = null!;

    protected SceneObject Transform => Projectile.Object;

    /// <summary>The farthest the projectile may get before the next physics step.</summary>
    protected Vector3 NextPosition { get; set; }

    /// <summary>
    /// Seconds of the next frame that its physics steps fly themselves: at a low frame rate there are several, and one long move could jump
    /// over the target.
    /// </summary>
    protected float SecondsFlown => MathF.Max(_steps - 1, 0) * Clock.StepTime;

    public virtual void SetProjectile(Projectile projectile) => Projectile = projectile;

    public virtual void OnMoveStart()
    {
        NextPosition = Transform.Position;
        IsMove = true;
    }

    public virtual void OnMoveStop() => IsMove = false;

    public void Update()
    {
        if (IsMove && Projectile.Exists())
        {
            OnUpdate();
        }

        _steps = 0;
    }

    public void FixedUpdate()
    {
        if (IsMove && Projectile.Exists())
        {
            _steps++;
            OnFixedUpdate();
        }
    }

    protected abstract void OnUpdate();

    protected abstract void OnFixedUpdate();

    /// <summary>
    /// Ends the step on the surface of a unit ahead, so that a fast projectile can't tunnel through it. One that ignores contacts would
    /// stay there for good.
    /// </summary>
    protected void FindColliderInFront()
    {
        if (Projectile.HasAutoExplodeComponent)
        {
            return;
        }

        var (position, layers) = (Transform.Position, ~LayerMask.Of(UnitUtils.IgnoreRaycastLayer));
        var length = Vector3.Distance(position, NextPosition);
        if (Runtime.Current.Physics.Raycast(position, Transform.Forward, length, layers, out var hit, withTriggers: false)
            && Projectile.WouldHit(hit.Collider))
        {
            // Whoever runs from the shot leaves that surface before it arrives: it would stay a little behind him for good.
            var retreat = hit.Object == _ahead.Unit ? Vector3.Dot(hit.Object.Position - _ahead.Position, Transform.Forward) : 0f;
            NextPosition = Maths.MoveTowards(hit.Point, NextPosition, MathF.Max(retreat, 0f));
            _ahead = (hit.Object, hit.Object.Position);
        }
    }
}
