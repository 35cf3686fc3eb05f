using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Units;

namespace Skyline.Skills.Framework;

/// <summary>Takes a unit that leaps at somebody over low things, such as parked cars, and down beside them.</summary>
/// <param name="unit">The unit, which stands where it starts.</param>
internal sealed class Vault(IUnit unit)
{
    /// <summary>A little higher than a car.</summary>
    private const float HighestHurdle = 1.55f;

    /// <summary>Metres between two looks at what lies on the way.</summary>
    private const float Spacing = 0.2f;

    private const float Clearance = 0.03f;

    /// <summary>How far he may be in a wall, as whoever fights along it touches it.</summary>
    private const float WallTolerance = 0.05f;

    /// <summary>Metres a second at which he gets onto what he touches at first, and down from what ends just before his goal.</summary>
    private const float VerticalSpeed = 30f;

    /// <summary>To come down in time for his strike, he needs so many metres behind a hurdle that is higher than this.</summary>
    private const float HighHurdle = 1f;
    private const float RoomToFall = 0.4f;

    /// <summary>How far round the target he looks for room, and in which steps, in degrees.</summary>
    private const float FarthestTurn = 120f;
    private const float TurnStep = 15f;

    private readonly Vector3 _start = unit.Body.Position;
    private readonly LayerMask _small =
        Runtime.Current.Physics.Layers.MaskOf(WorldLayers.EnvironmentDecor, WorldLayers.Car, WorldLayers.DestroyableObject);

    private readonly LayerMask _solid = Runtime.Current.Physics.Layers.MaskOf(
        WorldLayers.Environment, WorldLayers.EnvironmentDecor, WorldLayers.Car, WorldLayers.DestroyableObject);

    private bool _hasLanding;
    private bool _isLifted;
    private Vector3 _side;

    /// <summary>Whether he comes down somewhere else than in front of his target.</summary>
    public bool IsSidestep => _side != Vector3.Zero;

    /// <summary>Whether he is still coming down beside a hurdle that ended right before his goal.</summary>
    public bool IsFalling { get; private set; }

    /// <summary>
    /// The goal, or if something stands there or ends just before it, the nearest place beside it that is as far from the target. He
    /// decides at the start, or his way would bend.
    /// </summary>
    public Vector3 FindLanding(Vector3 goal, Vector3 target)
    {
        if (!_hasLanding)
        {
            _hasLanding = true;
            var isTaken = FindHurdle(goal, goal) is not null || IsInside(goal, _small) || IsInWall(goal);
            if (isTaken || !HasRoomToFall(goal))
            {
                _side = FindSide(goal, target, isTaken ? int.MaxValue : GetDrawbacks(goal));
            }
        }

        return IsSidestep ? (target + _side).WithY(goal.Y) : goal;
    }

    /// <summary>Where he is in this frame: a position on his way, or above it to clear what stands there.</summary>
    public Vector3 Lift(Vector3 position, Vector3 goal)
    {
        var (current, step) = (unit.Body.Position.Y, VerticalSpeed * Runtime.Current.Clock.FrameTime);
        var height = MathF.Max(position.Y, MathF.Min(GetHeight(position, goal), current + step));
        IsFalling = _isLifted && height < current - step;
        height = IsFalling ? current - step : height;
        _isLifted = height > position.Y;
        return position.WithY(height);
    }

    /// <summary>The least height of his feet: he rises to each hurdle ahead of him, and comes down from each behind him.</summary>
    private float GetHeight(Vector3 position, Vector3 goal)
    {
        var length = (goal - _start).Flat().Length();
        var (passed, height) = ((position - _start).Flat().Length(), float.MinValue);
        for (var distance = 0f; distance < length + Spacing; distance += Spacing)
        {
            var hurdle = MathF.Min(distance, length);
            if (FindHurdle(Vector3.Lerp(_start, goal, length > 0f ? hurdle / length : 1f), goal) is { } top)
            {
                height = MathF.Max(height, passed < hurdle
                    ? Rise(_start.Y, top, passed / hurdle)
                    : Rise(goal.Y, top, hurdle < length ? (length - passed) / (length - hurdle) : 1f));
            }
        }

        return height;
    }

    /// <summary>The first half of a throw.</summary>
    private static float Rise(float from, float to, float t) => from + (to - from) * t * (2f - t);

    /// <summary>The nearest place with the fewest drawbacks, if that is fewer than so many.</summary>
    private Vector3 FindSide(Vector3 goal, Vector3 target, int drawbacks)
    {
        var (offset, best) = ((goal - target).Flat(), Vector3.Zero);
        for (var turn = TurnStep; turn <= FarthestTurn && drawbacks > 0; turn += TurnStep)
        {
            foreach (var angle in (ReadOnlySpan<float>)[turn, -turn])
            {
                var side = Vector3.Transform(offset, Maths.Euler(0f, angle, 0f));
                var place = (target + side).WithY(goal.Y);
                if (HasRoom(place, target) && GetDrawbacks(place) is var found && found < drawbacks)
                {
                    (best, drawbacks) = (side, found);
                }
            }
        }

        return best;
    }

    /// <summary>Right behind a hurdle he is late for his strike. Inside another enemy, which is worse, he is pushed out of him.</summary>
    private int GetDrawbacks(Vector3 place) =>
        (HasRoomToFall(place) ? 0 : 1) + (IsInside(place, LayerMask.Of(UnitUtils.EnemyLayer)) ? 2 : 0);

    private bool HasRoomToFall(Vector3 goal)
    {
        var way = (goal - _start).Flat();
        return !(FindHurdle(goal - way.Normalized() * MathF.Min(RoomToFall, way.Length()), goal) > goal.Y + HighHurdle);
    }

    /// <summary>Whether he gets to a place, can stand there and step up to the target.</summary>
    private bool HasRoom(Vector3 place, Vector3 target)
    {
        var (waist, way, step) = (unit.Body.ColliderCenter - unit.Body.Position, place - unit.Body.Position, (target - place).Flat());
        var (foot, head) = GetBody(place);
        return !IsInside(place, _solid)
            && unit.Detector.HasSurface(out _, way + waist, -Maths.Up, unit.Body.Height)
            && !unit.Detector.HasSurface(out _, waist, way, way.Length())
            && !Runtime.Current.Physics.CapsuleCast(
                foot, head, unit.Body.Radius, step, step.Length() - 2f * unit.Body.Radius, _solid, out _, withTriggers: false);
    }

    private bool IsInside(Vector3 place, LayerMask things)
    {
        Span<Collider> found = [null!];
        var (foot, head) = GetBody(place);
        return Runtime.Current.Physics.OverlapCapsule(foot, head, unit.Body.Radius, things, found, withTriggers: false) > 0;
    }

    /// <summary>Whether he would stand in the side of something high, such as a van. The ground doesn't reach up to his head.</summary>
    private bool IsInWall(Vector3 place) =>
        Runtime.Current.Physics.CheckSphere(GetBody(place).Head, unit.Body.Radius - WallTolerance, _solid, withTriggers: false);

    /// <summary>The ends of his capsule, just off the ground.</summary>
    private (Vector3 Foot, Vector3 Head) GetBody(Vector3 place) =>
        (place + Maths.Up * (unit.Body.Radius + Clearance), place + Maths.Up * (unit.Body.Height - unit.Body.Radius));

    /// <summary>The height at which he clears what stands in his way at a place, if he can. Ground at either end is none.</summary>
    private float? FindHurdle(Vector3 place, Vector3 goal)
    {
        var radius = unit.Body.Radius;
        var above = place + Maths.Up * (HighestHurdle + radius);
        if (!Runtime.Current.Physics.SphereCast(
            above, radius, -Maths.Up, HighestHurdle - Clearance, _solid, out var hit, withTriggers: false))
        {
            return null;
        }

        var top = place.Y + HighestHurdle - hit.Distance;
        return _small.Contains(hit.Object.Layer) || top > MathF.Max(_start.Y, goal.Y) + Clearance ? top : null;
    }
}
