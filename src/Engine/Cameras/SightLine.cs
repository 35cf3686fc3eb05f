using System.Numerics;
using Skyline.Engine.Numerics;
using Skyline.Engine.Physics;

namespace Skyline.Engine.Cameras;

/// <summary>
/// Keeps a camera on the near side of walls. It comes closer before a wall cuts the view, feeling to the sides and to where
/// the subject is going, and goes back slowly. Thin things such as lamp posts are looked past, never stood in.
/// </summary>
internal sealed class SightLine
{
    private const float Radius = 0.25f;
    private const float Closest = 1.7f;
    private const float SecondsToComeCloser = 0.07f;
    private const float SecondsToGoBack = 0.5f;
    private const float FarthestLook = 0.4f;
    private const float WidestLook = 40f;

    private const float SecondsToRise = 0.2f;
    private const float SecondsToReturn = 0.35f;
    private const float FastestApproach = 14f;
    private const float DetourStep = 3f;
    private const int MostDetourSteps = 18;

    private static readonly float[] Ahead = [0.13f, 0.26f];
    private static readonly float[] Beside = [-26f, -13f, 13f, 26f];

    private float _share = 1f;
    private float _detour;
    private float _rise;
    private Vector3 _aside;

    /// <summary>The camera's place as near to the wanted one as the walls allow.</summary>
    public Vector3 Place(
        PhysicsWorld world, Vector3 subject, Vector3 velocity, Vector3 wanted, LayerMask walls, float seconds)
    {
        var way = wanted - subject;
        var length = way.Length();
        if (length < Radius)
        {
            return wanted;
        }

        var room = world.FindWall(subject, way / length, length, Radius, walls);
        _detour *= MathF.Exp(-seconds / SecondsToReturn);
        var least = _share - FastestApproach * seconds / length;
        var clear = GoRound(world, subject, way / length, length, walls, least);
        var direction = Turned(way / length, _detour);
        var comfortable = MathF.Min(clear, Foresee(world, subject, velocity, direction, length, walls));
        var time = comfortable < _share ? SecondsToComeCloser : SecondsToGoBack;
        _share = MathF.Min(clear, MathF.Max(least, Maths.Lerp(comfortable, _share, MathF.Exp(-seconds / time))));

        // With no room behind, the camera rises over its subject rather than into its back.
        var distance = length * _share;
        _rise = Maths.Lerp(MathF.Max(0f, MathF.Min(Closest, length) - room), _rise, MathF.Exp(-seconds / SecondsToRise));
        var place = subject + direction * distance + Maths.Up * _rise;
        _aside = Vector3.Lerp(world.FindWayOut(place, Radius, walls), _aside, MathF.Exp(-seconds / SecondsToComeCloser));
        return Shorten(world, subject, place + _aside, walls);
    }

    /// <summary>
    /// A corner that cuts the view would throw the camera onto its subject: it goes round the corner instead, by the smallest
    /// turn that keeps its distance. Returns the share of the way that is clear there.
    /// </summary>
    private float GoRound(PhysicsWorld world, Vector3 subject, Vector3 direction, float length, LayerMask walls, float least)
    {
        var clear = Clear(_detour);
        var start = _detour;
        for (var step = 1; step <= MostDetourSteps && clear < least; step++)
        {
            var turn = step * DetourStep;
            var (left, right) = (Clear(start - turn), Clear(start + turn));
            if (MathF.Max(left, right) >= least)
            {
                _detour = left > right ? start - turn : start + turn;
                return MathF.Max(left, right);
            }
        }

        return clear;

        float Clear(float degrees) => world.FindWall(subject, Turned(direction, degrees), length, Radius, walls) / length;
    }

    private static Vector3 Turned(Vector3 direction, float degrees) => Vector3.Transform(direction, Maths.Euler(0f, degrees, 0f));

    /// <summary>Forgets the past, after a jump.</summary>
    public void Reset() => (_share, _detour, _rise, _aside) = (1f, 0f, 0f, Vector3.Zero);

    /// <summary>The farthest place on the way to a camera that no wall hides.</summary>
    public static Vector3 Shorten(PhysicsWorld world, Vector3 subject, Vector3 place, LayerMask walls)
    {
        var way = place - subject;
        var length = way.Length();
        return length < 0.01f ? place : subject + way * (world.FindWall(subject, way / length, length, Radius * 0.8f, walls) / length);
    }

    /// <summary>The share of the way that walls will leave soon: the sooner one cuts the view, the more it counts.</summary>
    private static float Foresee(
        PhysicsWorld world, Vector3 subject, Vector3 velocity, Vector3 direction, float length, LayerMask walls)
    {
        var least = 1f;
        var speed = velocity.Length();
        foreach (var time in Ahead)
        {
            if (speed > 1f)
            {
                var reached = world.FindWall(subject, velocity / speed, speed * time, Radius, walls);
                Feel(subject + velocity / speed * reached, direction, time / FarthestLook);
            }
        }

        foreach (var degrees in Beside)
        {
            Feel(subject, Turned(direction, degrees), MathF.Abs(degrees) / WidestLook);
        }

        return least;

        void Feel(Vector3 from, Vector3 to, float distance)
        {
            var clear = world.FindWall(from, to, length, Radius, walls) / length;
            least = MathF.Min(least, Maths.Lerp(clear, 1f, distance));
        }
    }
}
