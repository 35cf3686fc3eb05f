/*
 * Builds the same city twice, as colliders in the engine's scenes and as bodies in a bare Jitter
 * world, and puts like questions to both. BuildCity draws the places from a seeded random, so the
 * layout is the same in each run, and ends with one frame before anything is measured. The
 * benchmarks share the counter _turn, from which places, directions, the hero's course and the
 * cars' swaying are worked out.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Benchmarks.Engine;

/// <summary>Queries, trigger volumes and a walking hero among 10,000 houses, each beside the physics library's own calls.</summary>
[MemoryDiagnoser]
public class PhysicsBenchmark
{
    private const int Houses = 10_000;
    private const int Movers = 140;

    /// <summary>
    /// Result buffers are kept and reused, so that the memory figures show no array made for each
    /// call.
    /// </summary>
    private readonly CastHit[] _hits = new CastHit[8];
    private readonly Collider[] _found = new Collider[10];
    private readonly List<SceneObject> _movers = [];
    private readonly List<RigidBody> _libraryMovers = [];
    private readonly List<IDynamicTreeProxy> _libraryFound = [];
    private Runtime _game = null!;
    private Jitter2.World _library = null!;
    private CharacterController _hero = null!;
    private int _turn;

    [GlobalSetup]
    public void BuildCity()
    {
        _game = new Runtime(new ManualTimeSource());
        _library = new Jitter2.World();
        var random = new Random(1);
        var city = new SceneObject("city");
        for (var i = 0; i < Houses; i++)
        {
            var position = new Vector3(random.Next(2000), 10f, random.Next(2000));
            new SceneObject("house", city) { Position = position }.Add(new BoxCollider { Size = new Vector3(9f, 20f, 9f) });
            AddToLibrary(new BoxShape(9f, 20f, 9f), position);
        }

        var ground = new SceneObject("ground", city) { Position = new Vector3(1000f, -1f, 1000f) };
        ground.Add(new BoxCollider { Size = new Vector3(3000f, 2f, 3000f) });
        AddToLibrary(new BoxShape(3000f, 2f, 3000f), ground.Position);
        // The city enters the scenes after all houses and the ground have been attached to it, so
        // one call adds them together.
        _game.Scenes.Add(city);
        for (var i = 0; i < Movers; i++)
        {
            var position = new Vector3(random.Next(2000), 1f, random.Next(2000));
            var mover = new SceneObject("car") { Position = position };
            mover.Add(new BoxCollider { Size = new Vector3(2f, 1.5f, 4f) });
            _movers.Add(_game.Scenes.Add(mover));
            // The sphere reaches from 3 to 13 m beside the car's starting point, so a car that
            // sways 20 m along X can pass in and out of it.
            var volume = new SceneObject("volume") { Position = position + Vector3.UnitX * 8f };
            volume.Add(new SphereCollider { Radius = 5f, IsTrigger = true });
            _game.Scenes.Add(volume);
            _libraryMovers.Add(AddToLibrary(new BoxShape(2f, 1.5f, 4f), position));
            AddToLibrary(new SphereShape(5f), volume.Position);
        }

        var hero = new SceneObject("hero") { Position = new Vector3(1000f, 30f, 1000f) };
        _hero = hero.Add(new CharacterController { Center = Vector3.UnitY });
        _game.Scenes.Add(hero);
        _game.Frame(1f / 60f);
    }

    [GlobalCleanup]
    public void Dispose()
    {
        _game.Dispose();
        _library.Dispose();
    }

    [Benchmark]
    public bool Ray60Metres() => _game.Physics.Raycast(NextPlace(), NextWay(), 60f, LayerMask.All, out _);

    [Benchmark]
    public bool Ray60MetresOfTheLibrary()
    {
        // The tuple is evaluated from left to right, so NextPlace advances _turn before NextWay
        // reads it, as in the engine's call. The offset is 60 m long and the limit is 1, which
        // gives the same reach as a unit direction with a limit of 60.
        var (from, offset) = (NextPlace(), NextWay() * 60f);
        return _library.DynamicTree.RayCast(
            new JVector(from.X, from.Y, from.Z), new JVector(offset.X, offset.Y, offset.Z), 1f, null, null, out _, out _, out _);
    }

    [Benchmark]
    public int CapsuleSweep10MetresForMany()
    {
        var from = NextPlace();
        return _game.Physics.CapsuleCastAll(from, from + Vector3.UnitY, 0.4f, NextWay(), 10f, LayerMask.All, _hits);
    }

    [Benchmark]
    public bool CapsuleSweep10MetresOfTheLibrary()
    {
        var (from, direction) = (NextPlace(), NextWay());
        // A half length of 0.5 makes a segment of 1 m, as between the two points of the engine's
        // sweep, though here it is centred on the starting point.
        return _library.DynamicTree.SweepCastCapsule(
            0.4f, 0.5f, JQuaternion.Identity, new JVector(from.X, from.Y, from.Z), new JVector(direction.X, direction.Y, direction.Z), 10f,
            null, null, out _, out _, out _, out _, out _);
    }

    /// <summary>
    /// NextPlace runs before the rotation is made, so the yaw already uses the new _turn and grows
    /// by one radian a call.
    /// </summary>
    [Benchmark]
    public int TurnedBoxOverlap() =>
        _game.Physics.OverlapBox(NextPlace(), new Vector3(4f), Quaternion.CreateFromYawPitchRoll(_turn, 0f, 0f), LayerMask.All, _found);

    [Benchmark]
    public void HeroPressedDown()
    {
        // Back to the start before the ground ends: a free fall would cost next to nothing.
        if (_turn % 5000 == 0)
        {
            // The ground's top lies at y = 0, so the hero starts 2 mm above it. Within 5000 moves
            // of 0.1 m he gets at most 500 m along Z, to 1500, while the ground reaches to 2500.
            _hero.Object.Position = new Vector3(1000f, 0.002f, 1000f);
        }

        _hero.Move(new Vector3(MathF.Sin(_turn++ * 0.01f) * 0.2f, -1f, 0.1f));
    }

    /// <summary>The least that such a move asks of the library: one sweep along the ground and one down to it.</summary>
    [Benchmark]
    public bool HeroPressedDownOfTheLibrary()
    {
        // The height is the hero's 0.002 plus his controller's centre at 1. Z follows from _turn
        // alone, which must be read here before the next line advances it.
        var from = new JVector(1000f, 1.002f, 1000f + _turn % 5000 * 0.1f);
        var step = new JVector(MathF.Sin(_turn++ * 0.01f) * 0.2f, 0f, 0.1f);
        // A single | runs both sweeps; with || a hit in the first would skip the second and its
        // cost.
        return Sweep(from, step) | Sweep(from + step, -JVector.UnitY);

        bool Sweep(JVector start, JVector offset) => _library.DynamicTree.SweepCastCapsule(
            0.5f, 0.5f, JQuaternion.Identity, start, offset, 1f, null, null, out _, out _, out _, out _, out _);
    }

    /// <summary>A frame in which 140 cars move among as many trigger volumes.</summary>
    [Benchmark]
    public void FrameWithTriggers()
    {
        _turn++;
        foreach (var mover in _movers)
        {
            // Goes 0.2 m a frame one way for 100 frames and back for the next 100, so 200 frames
            // bring a car to where it began.
            mover.Position += Vector3.UnitX * (_turn % 200 < 100 ? 0.2f : -0.2f);
        }

        _game.Frame(1f / 60f);
    }

    /// <summary>The library has no triggers: this only moves the same cars in its tree and asks what lies near each.</summary>
    [Benchmark]
    public int FrameWithTriggersOfTheLibrary()
    {
        _turn++;
        // Cleared once a frame and not for each car, so the count returned covers the finds of all
        // cars.
        _libraryFound.Clear();
        foreach (var mover in _libraryMovers)
        {
            mover.Position += JVector.UnitX * (_turn % 200 < 100 ? 0.2f : -0.2f);
            _library.DynamicTree.Query(_libraryFound, mover.Shapes[0].WorldBoundingBox);
        }

        return _libraryFound.Count;
    }

    private RigidBody AddToLibrary(RigidBodyShape shape, Vector3 position)
    {
        var body = _library.CreateRigidBody();
        // This world is never stepped: its bodies stay where they are until a benchmark sets their
        // position.
        body.MotionType = MotionType.Static;
        body.Position = new JVector(position.X, position.Y, position.Z);
        body.AddShape(shape, MassInertiaUpdateMode.Preserve);
        return body;
    }

    private Vector3 NextPlace()
    {
        _turn++;
        // Factors 7 and 13 spread the points over the city's square: turn 1 gives (7, 5, 13) and
        // turn 300 gives (100, 5, 1900).
        return new Vector3(_turn * 7 % 2000, 5f, _turn * 13 % 2000);
    }

    /// <summary>
    /// Level and of length 1, so a factor or a limit is in metres. It doesn't advance _turn:
    /// without a NextPlace before it, the direction stays the same.
    /// </summary>
    private Vector3 NextWay() => new(MathF.Sin(_turn), 0f, MathF.Cos(_turn));
}
