using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Physics;

/// <summary>
/// A kinematic capsule that collides and slides along walls and climbs steps and slopes. Its up axis is its object's, which may be a wall's
/// normal.
/// </summary>
/// <remarks>
/// Horizontal and downward motion are swept separately: at full fall speed a combined sweep
/// would lose horizontal speed on every bump. Other characters only block and push sideways: nobody stands on a head.
/// </remarks>
public sealed class CharacterController : CapsuleCollider
{
    /// <summary>Clearance kept from all colliders, so that rounding never turns the ground into an obstacle.</summary>
    public const float SkinWidth = 0.002f;

    private const int MostSlides = 4;
    private const float Shortest = 1e-5f;

    /// <summary>The upward part of the normal at which an edge still carries; farther from the feet, it grazes the side.</summary>
    private const float LowestCarryingNormal = 0.4f;

    /// <summary>Metres a second at which it is led out of another character who was passable for it until now.</summary>
    private const float PartingSpeed = 4f;

    private readonly Collider[] _touched = new Collider[8];
    private int _touchedCount;
    private Capsule _capsule;
    private Vector3 _up;
    private Vector3 _ground = Vector3.UnitY;
    private bool _isParting;
    private double _lastMoveTime;

    public CharacterController() : base(isMobile: true)
    {
    }

    /// <summary>The highest obstacle that is walked over.</summary>
    public float StepHeight { get; set; } = 0.3f;

    /// <summary>The steepest ground that can be stood on, in degrees.</summary>
    public float SlopeLimit { get; set; } = 50f;

    /// <summary>When false it moves through everything; queries and triggers still find it.</summary>
    public bool DetectsCollisions { get; set; } = true;

    /// <summary>Whether a move starts by resolving overlaps.</summary>
    public bool RecoversFromOverlaps { get; set; } = true;

    /// <summary>Whether the last move ended on ground that can be stood on.</summary>
    public bool IsGrounded { get; private set; }

    /// <summary>Moves by an offset as far as the world allows.</summary>
    public void Move(Vector3 offset)
    {
        if (!DetectsCollisions || !IsRunning)
        {
            IsGrounded = false;
            Object.Position += offset;
            return;
        }

        Runtime.Physics.SyncTransforms();
        _capsule = Shape.Capsule;
        _up = Object.Up;
        var start = _capsule.Center;
        var rise = Vector3.Dot(offset, _up);
        if (RecoversFromOverlaps)
        {
            LeaveOverlaps();
        }

        _lastMoveTime = Runtime.Clock.GameTime;

        if (rise > 0f)
        {
            IsGrounded = false;
            Rise(rise);
        }

        Walk(offset - _up * rise);
        if (rise <= 0f)
        {
            Sink(-rise);
        }

        if (_capsule.Center != start)
        {
            Object.Position += _capsule.Center - start;
        }

        TellTouched();
    }

    internal bool IsBlockedBy(Collider collider) =>
        collider != this && collider.IsRunning && CanCollideWith(collider) && !collider.Object.IsDescendantOf(Object)
        && collider is not CharacterController { DetectsCollisions: false };

    private void LeaveOverlaps()
    {
        // A frame may have several moves.
        var longestParting = Runtime.Clock.GameTime > _lastMoveTime ? PartingSpeed * Runtime.Clock.FrameTime : 0f;
        var hasParted = false;
        for (var i = 0; i < MostSlides; i++)
        {
            var visitor = new PenetrationVisitor(this, _capsule, passesCharacters: hasParted);
            Runtime.Physics.FindObstacles(_capsule.Bounds, ref visitor);
            if (visitor.Obstacle is null)
            {
                _isParting = hasParted;
                return;
            }

            Touch(visitor.Obstacle);
            var way = visitor.Deepest.Normal;
            var depth = SkinWidth - visitor.Deepest.Distance;
            if (visitor.Obstacle is CharacterController)
            {
                way -= _up * Vector3.Dot(way, _up);

                // Slowly only if one of them has just become solid by a change of layer. Whoever falls onto a head has to be beside it before
                // he lands.
                _isParting |= Math.Max(LayerTime, visitor.Obstacle.LayerTime) >= _lastMoveTime;
                if (_isParting)
                {
                    depth = MathF.Min(depth, longestParting);
                    hasParted = true;
                }
            }

            _capsule = _capsule.At(_capsule.Center + way * depth);
        }
    }

    private void Rise(float height)
    {
        var offset = _up * height;
        for (var i = 0; i < MostSlides && Advance(ref offset, out var touch); i++)
        {
            offset -= touch.Normal * Vector3.Dot(offset, touch.Normal);
        }
    }

    /// <summary>Moves along the ground, keeping the full horizontal distance on slopes and steps.</summary>
    private void Walk(Vector3 motion)
    {
        var ground = IsGrounded && IsWalkable(_ground) ? _ground : _up;
        var wall = Vector3.Zero;
        for (var i = 0; i < MostSlides && motion.Length() > Shortest; i++)
        {
            var along = motion - _up * (Vector3.Dot(motion, ground) / Vector3.Dot(_up, ground));
            var whole = along.Length();
            if (!Advance(ref along, out var touch))
            {
                return;
            }

            motion *= along.Length() / whole;
            if (IsWalkable(touch.Normal))
            {
                ground = touch.Normal;
                continue;
            }

            if (IsGrounded && StepOver(ref motion))
            {
                ground = _up;
                continue;
            }

            // Slide along the crease between obstacle and ground: on a slope, even a level ceiling acts as a wall.
            var side = (touch.Normal - ground * (Vector3.Dot(touch.Normal, _up) / Vector3.Dot(ground, _up))).Normalized();
            motion -= side * Vector3.Dot(motion, side);
            if (side == Vector3.Zero || Vector3.Dot(motion, wall) < -Shortest)
            {
                return;
            }

            wall = side;
        }
    }

    /// <summary>Retries the remaining motion from step height; the capsule stays put if that fails.</summary>
    private bool StepOver(ref Vector3 motion)
    {
        var before = _capsule;
        var rest = motion;
        var lift = _up * StepHeight;
        Advance(ref lift, out _);
        Advance(ref rest, out _);
        var hasMoved = (motion - rest).Length() > SkinWidth * 0.1f;
        var drop = -_up * (Vector3.Dot(_capsule.Center - before.Center, _up) + SkinWidth);

        // Creeping toward the same wall is no step: it would use up every slide and leave a runner stuck against a wall he only grazes.
        if (hasMoved
            && Advance(ref drop, out var landing, out var obstacle, passesCharacters: true)
            && CanStandOn(landing, obstacle, before)
            && (rest == Vector3.Zero || Vector3.Dot(_capsule.Center - before.Center, _up) > SkinWidth * 0.1f))
        {
            motion = rest;
            return true;
        }

        _capsule = before;
        return false;
    }

    private void Sink(float depth)
    {
        // A move with no downward component still has to probe for ground.
        var isProbe = depth == 0f;
        var before = _capsule;
        var length = isProbe ? SkinWidth * 2f : depth;
        var offset = -_up * length;
        var hasSlidOff = false;
        IsGrounded = false;
        for (var i = 0; i < MostSlides; i++)
        {
            if (!Advance(ref offset, out var touch, out var obstacle, passesCharacters: true))
            {
                break;
            }

            if (CanStandOn(touch, obstacle, _capsule))
            {
                if (!HangsOn(touch))
                {
                    IsGrounded = true;
                    _ground = IsWalkable(touch.Normal) ? touch.Normal : _up;
                    break;
                }

                hasSlidOff = true;
            }

            offset -= touch.Normal * Vector3.Dot(offset, touch.Normal);
        }

        // In a gap too narrow to fall through, the edges carry it after all.
        if (hasSlidOff && !IsGrounded && Vector3.Dot(before.Center - _capsule.Center, _up) < length * 0.1f)
        {
            IsGrounded = true;
            _ground = _up;
        }

        if (isProbe)
        {
            _capsule = before;
        }
    }

    private bool IsWalkable(Vector3 normal) => Vector3.Dot(normal, _up) >= MathF.Cos(SlopeLimit * Maths.DegreesToRadians);

    /// <summary>
    /// The rounded bottom hits a step's edge at any angle, so the surface behind the edge decides, if it is within step height.
    /// </summary>
    private bool CanStandOn(in Separation touch, Collider obstacle, in Capsule foot)
    {
        if (IsWalkable(touch.Normal))
        {
            return true;
        }

        var height = Vector3.Dot(touch.Point - foot.Center, _up) + foot.HalfAxis.Length() + foot.Radius;
        var outward = (touch.Normal - _up * Vector3.Dot(touch.Normal, _up)).Normalized();
        if (height > StepHeight + SkinWidth * 2f)
        {
            return false;
        }

        var above = new Capsule(touch.Point + _up * 0.05f - outward * 0.01f, default, 0f);
        return ShapeCast.Cast(above, -_up, 0.1f, 0f, obstacle.Shape, out var distance, out var surface)
            && distance > 0f && IsWalkable(surface.Normal);
    }

    /// <summary>Whether an edge only grazes the capsule's side, with nothing below that a step could lead up from.</summary>
    private bool HangsOn(in Separation touch)
    {
        if (Vector3.Dot(touch.Normal, _up) > LowestCarryingNormal)
        {
            return false;
        }

        var core = new Capsule(_capsule.Center, _capsule.HalfAxis, _capsule.Radius * 0.5f);
        var visitor = new ObstacleVisitor(this, core, -_up, StepHeight + _capsule.Radius * 0.5f, passesCharacters: true);
        Runtime.Physics.FindObstacles(core, -_up, ref visitor);
        return visitor.Obstacle is null;
    }

    /// <summary>Moves the capsule up to the first obstacle and leaves the remaining motion in the argument.</summary>
    private bool Advance(ref Vector3 motion, out Separation touch) => Advance(ref motion, out touch, out _);

    private bool Advance(ref Vector3 motion, out Separation touch, out Collider obstacle, bool passesCharacters = false)
    {
        var length = motion.Length();
        touch = default;
        obstacle = this;
        if (length < Shortest)
        {
            return false;
        }

        var direction = motion / length;
        var visitor = new ObstacleVisitor(this, _capsule, direction, length, passesCharacters);
        Runtime.Physics.FindObstacles(_capsule, direction, ref visitor);
        _capsule = _capsule.At(_capsule.Center + direction * visitor.MaxDistance);
        motion = direction * (length - visitor.MaxDistance);
        if (visitor.Obstacle is null)
        {
            return false;
        }

        touch = visitor.Contact;
        obstacle = visitor.Obstacle;
        Touch(obstacle);
        return true;
    }

    private void Touch(Collider collider)
    {
        if (_touchedCount < _touched.Length && Array.IndexOf(_touched, collider, 0, _touchedCount) < 0)
        {
            _touched[_touchedCount++] = collider;
        }
    }

    private void TellTouched()
    {
        // A listener may move the controller again, so each hit is removed from the list before its callback.
        while (_touchedCount > 0)
        {
            var touched = _touched[--_touchedCount];
            _touched[_touchedCount] = null!;
            if (touched.IsRunning && IsRunning)
            {
                Object.SendPhysicsEvent(Callbacks.ControllerHit, touched);
            }
        }
    }
}
