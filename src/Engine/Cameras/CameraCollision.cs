using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;

namespace Skyline.Engine.Cameras;

/// <summary>
/// Keeps walls from occluding a camera's target. Pulls in early using whisker casts and the target's velocity, and eases back out. With
/// little room behind the target, the camera stands in the wall and looks out. Thin obstacles such as lamp posts may occlude, but the
/// camera never enters them.
/// </summary>
internal sealed class CameraCollision
{
    private const float Radius = 0.25f;

    /// <summary>A roof is drawn a little below the top of its house.</summary>
    private const float RoofThickness = 0.5f;
    private const float Skin = 0.01f;

    /// <summary>Half of what has to be seen of the subject.</summary>
    private const float SubjectWidth = 0.25f;

    /// <summary>Smaller things, such as vans and kiosks, are faded out where they hide the subject.</summary>
    private const float MinHouseSize = 5f;

    private const float PullInTime = 0.07f;
    private const float PullOutTime = 0.5f;

    /// <summary>Metres a second by which it goes to a place that has leapt away.</summary>
    private const float CatchUpSpeed = 10f;

    private const float LiftReturnTime = 0.3f;
    private const float MaxElevation = 45f;

    /// <summary>Metres by which a steeper view has to gain room.</summary>
    private const float LiftPrecision = 0.05f;

    private const float DetourStep = 3f;
    private const float DetourPrecision = 0.1f;
    private const float MaxDetour = 54f;
    private const float DetourReturnTime = 0.35f;

    /// <summary>The part of the least distance with which it needs no detour.</summary>
    private const float Sufficient = 0.8f;

    /// <summary>The part of the wanted distance with which it still stands in a wall rather than behind it.</summary>
    private const float SufficientInside = 0.7f;

    /// <summary>Below it, the subject counts as standing.</summary>
    private const float StandingSpeed = 0.5f;

    /// <summary>The faster its subject, the nearer it may come, so that it doesn't enter every wall he passes.</summary>
    private const float CalmSpeed = 12f;
    private const float HastySpeed = 20f;
    private const float MinCalmDistance = 3f;
    private const float MinHastyDistance = 2.3f;

    /// <summary>Occlusion predicted beyond this time or angle is ignored.</summary>
    private const float MaxPredictionTime = 0.4f;
    private const float MaxPredictionAngle = 40f;

    private static readonly float[] PredictionTimes = [0.13f, 0.26f];
    private static readonly float[] WhiskerAngles = [13f, 26f];

    private float _distanceFraction = 1f;
    private float _lift;
    private float _detour;
    private Vector3 _aside;
    private Vector3? _position;
    private Vector3 _offset;
    private Vector3 _wantedOffset;

    /// <summary>The farthest position between target and camera that sees the target, with clearance for the near plane.</summary>
    public static Vector3 ClampToVisible(CameraSystem cameras, Vector3 subject, Vector3 position)
    {
        var boom = Boom.Between(cameras, subject, position, MinCalmDistance);
        var free = boom.Clear(0f, Radius * 0.8f);
        var clear = boom.Enter(0f, free, boom.LeastClear);
        var near = subject + boom.Direction * (boom.Length * clear);
        return clear > free
            ? near
            : near + cameras.World.Depenetrate(near, cameras.Output.NearPlaneRadius, cameras.ObstacleLayers, WallVisitor.MinWallSize);
    }

    /// <summary>The position nearest to the desired one that the walls allow. A large subject keeps it farther away.</summary>
    public Vector3 Resolve(CameraSystem cameras, Vector3 subject, float size, Vector3 velocity, Vector3 wanted, float seconds)
    {
        var place = FindPlace(cameras, subject, size, velocity, wanted, seconds);

        // As the player sees it, so that the camera follows his hand at once.
        var view = Maths.Euler(0f, Maths.Heading(subject - wanted), 0f);
        var toView = Quaternion.Conjugate(view);
        var offset = Vector3.Transform(place - subject, toView);
        var wantedOffset = Vector3.Transform(wanted - subject, toView);
        if (_position is { } last)
        {
            offset = CatchUp(offset, Vector3.Transform(last - subject, toView), _offset + wantedOffset - _wantedOffset, seconds);
        }

        _offset = offset;
        _wantedOffset = wantedOffset;
        _position = subject + Vector3.Transform(offset, view);
        return _position.Value;
    }

    /// <summary>Clears the smoothing state after a teleport.</summary>
    public void Reset()
    {
        _distanceFraction = 1f;
        _lift = 0f;
        _detour = 0f;
        _aside = Vector3.Zero;
        _position = null;
    }

    /// <summary>
    /// Comes nearer, rises or swings aside bit by bit where a corner or an edge is suddenly between; houses open until then. It takes no time
    /// to go along with the subject or to stay where it is, as on the ground while he falls.
    /// </summary>
    private static Vector3 CatchUp(Vector3 offset, Vector3 staying, Vector3 following, float seconds)
    {
        var start = Vector3.Clamp(offset, Vector3.Min(staying, following), Vector3.Max(staying, following));
        return Maths.MoveTowards(start, offset, CatchUpSpeed * seconds);
    }

    /// <summary>Where it should stand, which may leap from one frame to the next.</summary>
    private Vector3 FindPlace(CameraSystem cameras, Vector3 subject, float size, Vector3 velocity, Vector3 wanted, float seconds)
    {
        var haste = Maths.InverseLerp(CalmSpeed, HastySpeed, velocity.Length());
        var boom = Boom.Between(cameras, subject, wanted, Maths.Lerp(MinCalmDistance, MinHastyDistance, haste) * size);
        if (boom.Length < Radius)
        {
            return wanted;
        }

        boom = Lift(boom, seconds);
        var clear = PullIn(boom, velocity, haste > 0f, seconds);
        var position = subject + boom.Turned(_detour) * (boom.Length * clear);
        var isInWall = clear > boom.Clear(_detour);
        var aside = isInWall ? Vector3.Zero : cameras.World.Depenetrate(position, Radius, cameras.ObstacleLayers);
        _aside = Vector3.Lerp(aside, _aside, MathF.Exp(-seconds / PullInTime));
        return isInWall ? position + _aside : ClampToVisible(cameras, subject, position + _aside);
    }

    /// <summary>Looks over the ground, a roof's edge or a parked car instead of coming nearer. No tall wall raises it.</summary>
    private Boom Lift(in Boom boom, float seconds)
    {
        var lower = _lift * MathF.Exp(-seconds / LiftReturnTime);
        var lift = boom.Raised(lower).Clear(_detour) >= 1f ? lower : FindLift(boom);
        _lift = MathF.Max(lift, lower);
        return boom.Raised(_lift);
    }

    /// <summary>The least lift with which the camera stands as far behind its subject as any lift allows.</summary>
    private float FindLift(in Boom boom)
    {
        var (lift, reach) = (0f, boom.Reach(_detour));
        var most = MaxElevation - boom.Elevation;
        for (var degrees = DetourStep; degrees <= most; degrees += DetourStep)
        {
            var farther = boom.Raised(degrees).Reach(_detour);
            (lift, reach) = farther > reach + LiftPrecision ? (degrees, farther) : (lift, reach);
        }

        var lowest = MathF.Max(lift - DetourStep, 0f);
        while (lift - lowest > DetourPrecision)
        {
            var middle = (lowest + lift) * 0.5f;
            (lowest, lift) = boom.Raised(middle).Reach(_detour) > reach - LiftPrecision ? (lowest, middle) : (middle, lift);
        }

        return lift;
    }

    private float PullIn(in Boom boom, Vector3 velocity, bool isHasty, float seconds)
    {
        _detour = velocity.Length() < StandingSpeed ? SwingToRoom(boom, seconds) : Straighten(boom, seconds);
        var room = boom.Enter(_detour, boom.Clear(_detour), boom.LeastClear);
        var comfortable = isHasty ? MathF.Min(room, MathF.Max(PredictFreeFraction(boom, velocity), boom.LeastClear)) : room;
        var time = comfortable < _distanceFraction ? PullInTime : PullOutTime;
        _distanceFraction = Maths.Lerp(comfortable, _distanceFraction, MathF.Exp(-seconds / time));
        return _distanceFraction;
    }

    /// <summary>Returns behind the subject, but not behind the corner it just avoided, which would make the camera oscillate.</summary>
    private float Straighten(in Boom boom, float seconds)
    {
        var straighter = GetStraighter(seconds);
        return boom.Enter(straighter, boom.Clear(straighter), boom.LeastClear) >= boom.LeastClear ? straighter : _detour;
    }

    private float GetStraighter(float seconds) => _detour * MathF.Exp(-seconds / DetourReturnTime);

    /// <summary>Leads round a corner behind a subject who stands, as nobody steers by the view then.</summary>
    /// <returns>The angle to which it swings.</returns>
    private float SwingToRoom(in Boom boom, float seconds)
    {
        var straighter = GetStraighter(seconds);
        return boom.HasRoom(straighter) ? straighter : FindRoom(boom);
    }

    /// <summary>
    /// The smallest angle at which the camera has room, as the wall between two houses hides the subject from within the farther one.
    /// None where no angle gives room.
    /// </summary>
    private float FindRoom(in Boom boom)
    {
        // The side that it is on comes first, so that it doesn't hop between two that are equally near.
        var side = _detour < 0f ? -1f : 1f;
        for (var angle = DetourStep; angle <= MaxDetour; angle += DetourStep)
        {
            if (boom.HasRoom(side * angle))
            {
                return Narrow(boom, side * angle);
            }

            if (boom.HasRoom(-side * angle))
            {
                return Narrow(boom, -side * angle);
            }
        }

        return 0f;
    }

    /// <summary>The smallest angle with room within the last step of the search.</summary>
    private static float Narrow(in Boom boom, float clear)
    {
        var hidden = clear - MathF.CopySign(DetourStep, clear);
        while (MathF.Abs(clear - hidden) > DetourPrecision)
        {
            var middle = (hidden + clear) * 0.5f;
            if (boom.HasRoom(middle))
            {
                clear = middle;
            }
            else
            {
                hidden = middle;
            }
        }

        return clear;
    }

    /// <summary>The predicted free fraction of the boom; the sooner a wall occludes, the more it weighs.</summary>
    private float PredictFreeFraction(in Boom boom, Vector3 velocity)
    {
        var least = 1f;
        foreach (var degrees in WhiskerAngles)
        {
            // A wall along which he runs is on one side only, and comes no nearer.
            var clear = MathF.Max(boom.Clear(_detour - degrees), boom.Clear(_detour + degrees));
            least = MathF.Min(least, Maths.Lerp(clear, 1f, degrees / MaxPredictionAngle));
        }

        foreach (var time in PredictionTimes)
        {
            least = MathF.Min(least, Maths.Lerp(boom.After(velocity.Flat() * time).Clear(_detour), 1f, time / MaxPredictionTime));
        }

        return least;
    }

    /// <summary>The segment from the target to the desired camera position, of which the walls leave at least a part.</summary>
    private readonly record struct Boom(CameraSystem Cameras, Vector3 Subject, Vector3 Direction, float Length, float LeastClear)
    {
        public static Boom Between(CameraSystem cameras, Vector3 subject, Vector3 position, float leastDistance)
        {
            var offset = position - subject;
            var length = MathF.Max(offset.Length(), 1e-3f);
            return new Boom(cameras, subject, offset / length, length, MathF.Min(leastDistance / length, 1f));
        }

        public float Elevation => MathF.Asin(Direction.Y) * Maths.RadiansToDegrees;

        /// <summary>The boom at a steeper angle.</summary>
        public Boom Raised(float degrees)
        {
            var axis = Vector3.Cross(Direction, Maths.Up).Normalized();
            var turn = Quaternion.CreateFromAxisAngle(axis, degrees * Maths.DegreesToRadians);
            return this with { Direction = Vector3.Transform(Direction, turn) };
        }

        public Vector3 Turned(float degrees) => Vector3.Transform(Direction, Maths.Euler(0f, degrees, 0f));

        /// <summary>The free fraction of the boom after rotating it by a yaw angle.</summary>
        public float Clear(float degrees, float radius = Radius) =>
            Cameras.World.DistanceToWall(Subject, Turned(degrees), Length, radius, Cameras.ObstacleLayers) / Length;

        /// <summary>
        /// With less than a wanted part free, the camera stands in the wall: houses only show their outside, so the subject is seen from
        /// within. Where another house or a corner is in between, that one opens.
        /// </summary>
        public float Enter(float degrees, float clear, float wanted)
        {
            var (direction, inside) = (Turned(degrees), Length * wanted);
            if (inside <= Length * clear + Radius)
            {
                return MathF.Max(clear, wanted);
            }

            while (inside > Length * wanted * SufficientInside)
            {
                var start = inside + RoofThickness;
                var passed = Cameras.World.DistanceToWall(
                    Subject + direction * start, -direction, start, 0f, Cameras.ObstacleLayers, MinHouseSize);
                if (passed >= start)
                {
                    return IsBelowGround(Subject + direction * inside) ? clear : inside / Length;
                }

                // That was behind the wall, or behind something before it.
                inside -= passed + Skin;
            }

            return IsBelowGround(Subject + direction * (Length * wanted)) ? clear : wanted;
        }

        /// <summary>Whether the camera has about enough room after the same rotation, with no corner before the subject.</summary>
        public bool HasRoom(float degrees)
        {
            var direction = Turned(degrees);
            var aside = Vector3.Cross(direction, Maths.Up).Normalized() * SubjectWidth;
            var room = Enter(degrees, Clear(degrees), LeastClear);
            return room >= LeastClear * Sufficient && IsSeenFrom(this, aside) && IsSeenFrom(this, -aside);

            bool IsSeenFrom(in Boom boom, Vector3 offset)
            {
                var distance = boom.Length * room;
                var position = boom.Subject + direction * distance + offset;
                return boom.Cameras.World.DistanceToWall(
                    position, -direction, distance, 0f, boom.Cameras.ObstacleLayers, MinHouseSize) >= distance;
            }
        }

        /// <summary>How far away the camera can stand after the same rotation, without the part that lies in a wall.</summary>
        public float Reach(float degrees)
        {
            var clear = Clear(degrees);
            var entered = Enter(degrees, clear, LeastClear);

            // A view from below gains nothing by rising, or it would leap up whenever it touches the ground.
            var rise = MathF.Max(Direction.Y, 0f);
            return Length * (clear < entered ? entered : clear * MathF.Sqrt(1f - rise * rise));
        }

        /// <summary>The boom after the target has moved, as far as walls allow.</summary>
        public Boom After(Vector3 move) =>
            this with { Subject = Subject + move * Between(Cameras, Subject, Subject + move, 0f).Clear(0f) };

        /// <summary>A floor inside a house isn't seen, and doesn't count.</summary>
        private bool IsBelowGround(Vector3 position)
        {
            var height = Subject.Y - position.Y;
            var above = position.WithY(Subject.Y);
            return height > 0f
                && Cameras.World.DistanceToWall(above, -Maths.Up, height, 0f, Cameras.ObstacleLayers) < height
                && !Cameras.World.CheckSphere(above, Skin, Cameras.ObstacleLayers, withTriggers: false);
        }
    }
}
