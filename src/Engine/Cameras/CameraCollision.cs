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
    private const float RiseTime = 0.2f;

    private const float DetourStep = 3f;
    private const float DetourPrecision = 0.1f;
    private const int MaxDetourSteps = 18;
    private const float DetourReturnTime = 0.35f;

    /// <summary>Occlusion predicted beyond this time or angle is ignored.</summary>
    private const float MaxPredictionTime = 0.4f;
    private const float MaxPredictionAngle = 40f;

    private static readonly float[] PredictionTimes = [0.13f, 0.26f];
    private static readonly float[] WhiskerAngles = [-26f, -13f, 13f, 26f];

    private float _distanceFraction = 1f;
    private float _detour;
    private float _rise;
    private Vector3 _aside;

    /// <summary>The farthest unoccluded position between target and camera, with clearance for the near plane.</summary>
    public static Vector3 ClampToVisible(CameraSystem cameras, Vector3 subject, Vector3 place)
    {
        var near = Shorten(cameras, subject, place);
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

        var boom = new Boom(cameras, subject, (wanted - subject) / length, length);
        var distance = length * PullIn(boom, velocity, seconds);
        Rise(boom, seconds);
        var place = subject + boom.Turned(_detour) * distance + Maths.Up * _rise;
        _aside = Ease(_aside, cameras.World.Depenetrate(place, Radius, cameras.ObstacleLayers), seconds / PullInTime);
        return ClampToVisible(cameras, subject, place + _aside);
    }

    /// <summary>Clears the smoothing state after a teleport.</summary>
    public void Reset() => (_distanceFraction, _detour, _rise, _aside) = (1f, 0f, 0f, Vector3.Zero);

    private static Vector3 Shorten(CameraSystem cameras, Vector3 subject, Vector3 place)
    {
        var direction = (place - subject).Normalized();
        var length = Vector3.Distance(place, subject);
        return subject + direction * cameras.World.DistanceToWall(subject, direction, length, Radius * 0.8f, cameras.ObstacleLayers);
    }

    private static Vector3 Ease(Vector3 from, Vector3 to, float times) => Vector3.Lerp(to, from, MathF.Exp(-times));

    private float PullIn(in Boom boom, Vector3 velocity, float seconds)
    {
        var least = _distanceFraction - MaxApproachSpeed * seconds / boom.Length;

        // Returning behind the corner it just avoided would make the camera oscillate.
        var straighter = _detour * MathF.Exp(-seconds / DetourReturnTime);
        _detour = boom.Clear(straighter) >= least ? straighter : _detour;
        var clear = OrbitAroundCorner(boom, least);
        var comfortable = MathF.Min(clear, PredictFreeFraction(boom, velocity));
        var time = comfortable < _distanceFraction ? PullInTime : PullOutTime;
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
        for (var turn = DetourStep; turn <= DetourStep * MaxDetourSteps && clear < least; turn += DetourStep)
        {
            var (left, right) = (boom.Clear(start - turn), boom.Clear(start + turn));
            if (MathF.Max(left, right) >= least)
            {
                var (side, open) = left > right ? (-1f, left) : (1f, right);
                _detour = FindEdge(boom, start + side * (turn - DetourStep), start + side * turn, MathF.Min(open, _distanceFraction));
                return boom.Clear(_detour);
            }
        }

        return clear;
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
            least = MathF.Min(least, Maths.Lerp(boom.Clear(_detour + degrees), 1f, MathF.Abs(degrees) / MaxPredictionAngle));
        }

        foreach (var time in PredictionTimes)
        {
            least = MathF.Min(least, Maths.Lerp(boom.After(velocity * time).Clear(_detour), 1f, time / MaxPredictionTime));
        }

        return least;
    }

    /// <summary>With no room behind, the camera rises over its subject rather than into its back.</summary>
    private void Rise(in Boom boom, float seconds)
    {
        var missing = MathF.Max(0f, MathF.Min(MinDistance, boom.Length) - boom.Clear(0f) * boom.Length);
        _rise = Maths.Lerp(missing, _rise, MathF.Exp(-seconds / RiseTime));
    }

    /// <summary>The segment from the target to the desired camera position.</summary>
    private readonly record struct Boom(CameraSystem Cameras, Vector3 Subject, Vector3 Direction, float Length)
    {
        public Vector3 Turned(float degrees) => Vector3.Transform(Direction, Maths.Euler(0f, degrees, 0f));

        /// <summary>The free fraction of the boom after rotating it by a yaw angle.</summary>
        public float Clear(float degrees) =>
            Cameras.World.DistanceToWall(Subject, Turned(degrees), Length, Radius, Cameras.ObstacleLayers) / Length;

        /// <summary>The boom after the target has moved, as far as walls allow.</summary>
        public Boom After(Vector3 move) => this with { Subject = Shorten(Cameras, Subject, Subject + move) };
    }
}
