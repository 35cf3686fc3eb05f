using System.Numerics;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.World.Cars;

namespace Skyline.Content.Missions.Chases;

/// <summary>
/// Lets the first pursuers draw level with a car that a hero holds, and cut it off once it stands. Then its driver gives himself up.
/// </summary>
/// <param name="scene">What there is to see in the end, placed by the stopped car.</param>
internal sealed class Arrest(SceneObject scene) : Component
{
    /// <summary>How long they take to draw level, and to cut it off.</summary>
    private const float Seconds = 1.6f;

    /// <summary>Metres before a corner at which they fall back into their lane.</summary>
    private const float StraightAhead = 14f;

    /// <summary>Where they pass the hero, who is behind the car. The other side belongs to the oncoming traffic.</summary>
    private static readonly Vector3 Passage = new(3.5f, 0f, -12f);

    private static readonly (Vector3 Level, Vector3 Final, float Heading)[] Places =
    [
        (new(3.5f, 0f, 6.5f), new(0.8f, 0f, 8f), -65f), (new(3.5f, 0f, -1f), new(3.7f, 0f, 0.5f), -25f),
    ];

    /// <summary>Where the car's load lies, from its rear.</summary>
    private static readonly (float X, float Z)[] Recovered = [(0.6f, -1.2f), (3.3f, -1.6f), (3.9f, -2.8f), (2.8f, -3.1f)];

    private IMissionCarsRepository _cars = null!;
    private float _drawnLevel;
    private float _stopped;

    private IEnumerable<ICar> Police => _cars.MissionCars.Where(static car => car is { IsExist: true, State.HasPursuedCar: true });

    /// <summary>Ends a campaign chase that has no closing cutscene. Returns what is seen by the stopped car.</summary>
    /// <param name="call">The mission's call that is heard then.</param>
    public static SceneObject AddTo(MissionLayout layout, Getaway getaway, UnitId driver, string call)
    {
        var scene = new SceneObject("Arrest", layout.Root) { IsActive = false };
        var rear = getaway.Length * -0.5f;
        var culprit = layout.Person(driver, new(1.9f, 0f, rear - 1f), heading: 190f);
        culprit.SetParent(scene);
        culprit.Add(new Bystander(TownsfolkClips.HandsUp, TownsfolkClips.Despair));
        var paint = new Material("Recovered load");
        foreach (var (part, (x, z)) in getaway.Load.Zip(Recovered))
        {
            var height = -part.Mesh.Finest.Bounds.Min.Y;
            LooseParts.Build(part with { Position = new(x, height, rear + z) }, scene, paint).LocalRotation = Maths.Euler(0f, x * 10f, 0f);
        }

        var view = new SceneObject("View", scene)
        {
            LocalPosition = new(2.2f, 1.9f, rear - 8.8f), LocalRotation = Maths.Euler(4f, -6f, 0f),
        };
        view.Add(new FramingCamera { Priority = 400, FieldOfView = 42f, BlendTime = 0.6f });
        var arrest = layout.Root.Add(new Arrest(scene));
        layout.OnWin(arrest.Begin);
        layout.Call(call, _ => scene.IsActive);
        return scene;
    }

    [Inject]
    public void Construct(IMissionCarsRepository cars) => _cars = cars;

    /// <summary>After the cars have moved: they go on driving in their lane, which is where they return to.</summary>
    protected override void OnLateFrame()
    {
        if (_cars.HidingFromChaseCar is not { IsExist: true, State: var fleeing })
        {
            return;
        }

        var step = Runtime.Clock.FrameTime / Seconds;
        _drawnLevel = Maths.MoveTowards(_drawnLevel, scene.IsActive || (fleeing.StopForce > 0f && !IsTurning(fleeing)) ? 1f : 0f, step);
        _stopped = Maths.MoveTowards(_stopped, scene.IsActive ? 1f : 0f, step);
        if (_drawnLevel > 0f)
        {
            foreach (var (car, place) in Police.Zip(Places))
            {
                Place(car.State, place.Level, place.Final, place.Heading, fleeing.Body);
            }
        }
    }

    private static bool IsTurning(CarState car) =>
        (car.CurrentSignal != SignalType.None || car.NextSignal != SignalType.None) && car.DistanceToLaneEnd < StraightAhead;

    private void Place(CarState car, Vector3 level, Vector3 final, float heading, SceneObject fleeing)
    {
        var (share, stopped) = (Maths.SmoothStep(0f, 1f, _drawnLevel), Maths.SmoothStep(0f, 1f, _stopped));
        var (passage, goal) = (fleeing.ToWorld(Passage), fleeing.ToWorld(Vector3.Lerp(level, final, stopped)));
        car.Body.SetPositionAndRotation(
            Vector3.Lerp(Vector3.Lerp(car.Position, passage, share), Vector3.Lerp(passage, goal, share), share),
            Quaternion.Slerp(car.Rotation, fleeing.Rotation * Maths.Euler(0f, heading * stopped, 0f), share));
    }

    private void Begin()
    {
        if (_cars.HidingFromChaseCar is not { IsExist: true, State.Body: var stopped })
        {
            return;
        }

        scene.SetPositionAndRotation(stopped.Position, stopped.Rotation);
        scene.IsActive = true;
        foreach (var car in Police)
        {
            car.State.IsCrashed = true;
        }
    }
}
