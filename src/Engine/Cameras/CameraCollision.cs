using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;

namespace Skyline.Engine.Cameras;

/// <summary>
/// Keeps walls from occluding a camera's target. Pulls in early using whisker casts and the target's velocity, and eases back out. Thin
/// obstacles such as lamp posts may occlude, but the camera never enters them.
/// </summary>
internal sealed class CameraCollision
{
    private const float Radius = 0.25f;

    private const float MinDistance = 1.7f;
    private const float MaxApproachSpeed = 14f;
    private const float PullInTime = 0.07f;
    private const float PullOutTime = 0.5f;
    private const float OverheadDistance = 2f;

    /// <summary>Metres by which it rises for each that is missing behind its subject.</summary>
    private const float RisePerMetre = 1.3f;
    private const float RiseTime = 0.12f;

    private const float LiftSpeed = 400f;
    private const float LiftReturnTime = 0.3f;
    private const float MaxElevation = 45f;

    /// <summary>Metres by which a steeper view has to gain room.</summary>
    private const float LiftPrecision = 0.05f;

    private const float DetourStep = 3f;
    private const float DetourPrecision = 0.1f;
    private const float MaxDetour = 54f;
    private const float DetourReturnTime = 0.35f;

    /// <summary>The faster its subject, the less room will do: it would swing at every corner otherwise.</summary>
    private const float CalmSpeed = 12f;
    private const float HastySpeed = 20f;
    private const float LikedDistance = 3.2f;
    private const float MaxSwing = 150f;
    private const float SwingSpeed = 600f;
    private const float SteeringTime = 0.5f;
    private const float SettleTime = 0.35f;
    private const float MaxGlance = 22f;
    private const float GlanceTime = 0.1f;
    private const float SwungOutTime = 0.2f;

    /// <summary>Occlusion predicted beyond this time or angle is ignored.</summary>
    private const float MaxPredictionTime = 0.4f;
    private const float MaxPredictionAngle = 40f;

    private static readonly float[] PredictionTimes = [0.13f, 0.26f];
    private static readonly float[] WhiskerAngles = [13f, 26f];

    private float _distanceFraction = 1f;
    private float _lift;
    private float _detour;
    private float _rise;
    private bool _isSwinging;
    private float _swingRoom;
    private float _steeredFor;
    private Vector3 _aside;

    private bool IsSteered => _steeredFor > 0f;

    /// <summary>Degrees by which the view turns from the subject toward where the camera is pointed.</summary>
    public float Glance { get; private set; }

    /// <summary>While a player turns the camera, and shortly after, it obeys him: it only comes nearer where there is no room.</summary>
    public void Steer(bool isSteered, float seconds) => _steeredFor = isSteered ? SteeringTime : _steeredFor - seconds;

    /// <summary>The farthest unoccluded position between target and camera, with clearance for the near plane.</summary>
    public static Vector3 ClampToVisible(CameraSystem cameras, Vector3 subject, Vector3 position)
    {
        var near = Shorten(cameras, subject, position);
        return near + cameras.World.Depenetrate(near, cameras.Output.NearPlaneRadius, cameras.ObstacleLayers, WallVisitor.MinWallSize);
    }

    /// <summary>The position nearest to the desired one that the walls allow.</summary>
    public Vector3 Resolve(CameraSystem cameras, Vector3 subject, Vector3 velocity, Vector3 wanted, float seconds)
    {
        var length = Vector3.Distance(wanted, subject);
        if (length < Radius)
        {
            return wanted;
        }

        var boom = Lift(new Boom(cameras, subject, (wanted - subject) / length, length), seconds);
        var distance = length * PullIn(boom, velocity, seconds);
        Rise(boom, seconds);
        var position = subject + boom.Turned(_detour) * distance + Maths.Up * _rise;
        _aside = Ease(_aside, cameras.World.Depenetrate(position, Radius, cameras.ObstacleLayers), seconds / PullInTime);
        return ClampToVisible(cameras, subject, position + _aside);
    }

    /// <summary>
    /// Hands over part of a swing, for a camera that is to be turned from where it was pushed. What is left is how far it glances past its
    /// subject, toward where it was pointed.
    /// </summary>
    public float Settle(float seconds)
    {
        var glance = _isSwinging || IsSteered ? Math.Clamp(_detour, -MaxGlance, MaxGlance) : 0f;
        Glance = Maths.Lerp(-glance, Glance, MathF.Exp(-seconds / GlanceTime));
        var angle = _isSwinging && !IsSteered ? (_detour - glance) * (1f - MathF.Exp(-seconds / SettleTime)) : 0f;
        _detour -= angle;
        return angle;
    }

    /// <summary>Clears the smoothing state after a teleport.</summary>
    public void Reset() => (_distanceFraction, _lift, _detour, Glance, _rise, _aside) = (1f, 0f, 0f, 0f, 0f, Vector3.Zero);

    private static Vector3 Shorten(CameraSystem cameras, Vector3 subject, Vector3 position)
    {
        var direction = (position - subject).Normalized();
        var length = Vector3.Distance(position, subject);
        return subject + direction * cameras.World.DistanceToWall(subject, direction, length, Radius * 0.8f, cameras.ObstacleLayers);
    }

    private static Vector3 Ease(Vector3 from, Vector3 to, float times) => Vector3.Lerp(to, from, MathF.Exp(-times));

    /// <summary>Looks over the ground, a roof's edge or a parked car instead of coming nearer. No tall wall raises it.</summary>
    private Boom Lift(in Boom boom, float seconds)
    {
        var lower = _lift * MathF.Exp(-seconds / LiftReturnTime);
        var lift = boom.Raised(lower).Clear(_detour) >= 1f ? lower : FindLift(boom);
        _lift = Math.Clamp(lift, lower, _lift + LiftSpeed * seconds);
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

    private float PullIn(in Boom boom, Vector3 velocity, float seconds)
    {
        var least = _distanceFraction - MaxApproachSpeed * seconds / boom.Length;
        var haste = Maths.InverseLerp(CalmSpeed, HastySpeed, velocity.Length());
        var isCalm = haste == 0f;
        var liked = MathF.Max(least, MathF.Min(Maths.Lerp(LikedDistance, MinDistance, haste) / boom.Length, 1f));

        // Returning behind the corner it just avoided would make the camera oscillate.
        var straighter = _detour * MathF.Exp(-seconds / DetourReturnTime);
        _detour = boom.Clear(straighter) >= liked ? straighter : _detour;
        var clear = isCalm ? boom.Clear(_detour) : OrbitAroundCorner(boom, least);
        _isSwinging = !IsSteered && (clear < liked || (isCalm && _detour != 0f));
        clear = _isSwinging ? SwingToFreeSide(boom, liked, SwingSpeed * seconds) : clear;
        var comfortable = isCalm ? clear : MathF.Min(clear, PredictFreeFraction(boom, velocity));
        var time = comfortable < _distanceFraction ? PullInTime : isCalm ? SwungOutTime : PullOutTime;
        var eased = Maths.Lerp(comfortable, _distanceFraction, MathF.Exp(-seconds / time));
        return _distanceFraction = MathF.Min(clear, MathF.Max(least, eased));
    }

    /// <summary>
    /// Orbits around an occluding corner by the smallest angle instead of snapping onto the target. Returns the free fraction of the boom.
    /// </summary>
    private float OrbitAroundCorner(in Boom boom, float least)
    {
        var start = _detour;
        var clear = boom.Clear(start);
        for (var angle = DetourStep; angle <= MaxDetour && clear < least; angle += DetourStep)
        {
            var (left, right) = (boom.Clear(start - angle), boom.Clear(start + angle));
            if (MathF.Max(left, right) >= least)
            {
                var (side, open) = left > right ? (-1f, left) : (1f, right);
                _detour = FindEdge(boom, start + side * (angle - DetourStep), start + side * angle, MathF.Min(open, _distanceFraction));
                return boom.Clear(_detour);
            }
        }

        return clear;
    }

    /// <summary>
    /// Turns toward the angle with enough room that is nearest to where it is pointed, or else with the most. Returns the free fraction of
    /// the boom.
    /// </summary>
    private float SwingToFreeSide(in Boom boom, float liked, float most)
    {
        var (goal, best) = (0f, boom.Clear(0f));
        for (var degrees = DetourStep; degrees <= MaxSwing && best < liked; degrees += DetourStep)
        {
            foreach (var angle in (ReadOnlySpan<float>)[-degrees, degrees])
            {
                var open = boom.Clear(angle);
                (goal, best) = open > best + DetourPrecision ? (angle, open) : (goal, best);
            }
        }

        _swingRoom = best;
        if (best >= liked && goal != 0f)
        {
            goal = FindEdge(boom, goal - MathF.CopySign(DetourStep, goal), goal, liked);
        }

        _detour += Math.Clamp(goal - _detour, -most, most);
        return boom.Clear(_detour);
    }

    /// <summary>Bisects between an occluded and a clear angle: whole steps would show as jolts.</summary>
    private static float FindEdge(in Boom boom, float hidden, float clear, float least)
    {
        while (MathF.Abs(clear - hidden) > DetourPrecision)
        {
            var middle = (hidden + clear) * 0.5f;
            (hidden, clear) = boom.Clear(middle) >= least ? (hidden, middle) : (middle, clear);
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

    /// <summary>With no room behind, the camera rises over its subject rather than into its back.</summary>
    private void Rise(in Boom boom, float seconds)
    {
        var room = (_isSwinging ? _swingRoom : boom.Clear(_detour)) * boom.Length;
        var missing = MathF.Max(0f, MathF.Min(OverheadDistance, boom.Length) - room) * RisePerMetre;

        // From below, it first has to come up past him.
        missing *= 1f - 2f * MathF.Min(0f, boom.Direction.Y);
        _rise = Maths.Lerp(missing, _rise, MathF.Exp(-seconds / RiseTime));
    }

    /// <summary>The segment from the target to the desired camera position.</summary>
    private readonly record struct Boom(CameraSystem Cameras, Vector3 Subject, Vector3 Direction, float Length)
    {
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
        public float Clear(float degrees) =>
            Cameras.World.DistanceToWall(Subject, Turned(degrees), Length, Radius, Cameras.ObstacleLayers) / Length;

        /// <summary>The free horizontal distance after the same rotation.</summary>
        public float Reach(float degrees) => Clear(degrees) * Length * MathF.Sqrt(1f - Direction.Y * Direction.Y);

        /// <summary>The boom after the target has moved, as far as walls allow.</summary>
        public Boom After(Vector3 move) => this with { Subject = Shorten(Cameras, Subject, Subject + move) };
    }
}
