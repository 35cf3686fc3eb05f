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

/// <summary>Shows how the driver of a stopped car gives himself up, before his pursuers.</summary>
/// <param name="scene">What there is to see, placed by the car.</param>
internal sealed class Arrest(SceneObject scene) : Component
{
    /// <summary>Where the car's load lies, from its rear.</summary>
    private static readonly (float X, float Z)[] Recovered = [(0.6f, -1.2f), (3.3f, -1.6f), (3.9f, -2.8f), (2.8f, -3.1f)];

    private IMissionCarsRepository _cars = null!;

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

    private void Begin()
    {
        if (_cars.HidingFromChaseCar is not { IsExist: true, State.Body: var stopped })
        {
            return;
        }

        scene.SetPositionAndRotation(stopped.Position, stopped.Rotation);
        scene.IsActive = true;
        foreach (var car in _cars.MissionCars.Where(static car => car is { IsExist: true, State.HasPursuedCar: true }))
        {
            car.State.IsCrashed = true;
        }
    }
}
