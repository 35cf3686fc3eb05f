using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Pedestrians;
using Skyline.Content.City.Looks.Props;
using Skyline.Engine.Animation;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Showroom.StreetCorner;

/// <summary>
/// An engine demo scene with two fighters, pedestrians, traffic and falling crates. The mouse or the right stick orbits the camera.
/// </summary>
public sealed class StreetCornerScene
{
    public const string Name = "StreetCorner";

    private const float Pavement = 0.16f;

    private readonly Runtime _runtime;
    private readonly StreetProps _props = new();
    private readonly Cast _cast = new();
    private readonly PedestrianModels _pedestrians = new();

    private StreetCornerScene(Runtime runtime)
    {
        _runtime = runtime;
    }

    public static void Open(Runtime runtime)
    {
        var scene = new StreetCornerScene(runtime);
        runtime.Rendering.Daylight.Clouds = CloudPainter.Paint();
        scene.AddCity();
        scene.AddFighters();
        scene.AddCrowd();
        scene.AddTraffic();
        scene.Place("Crates", new Vector3(7.4f, Pavement, 9.6f), 30f).Add(new CrateDrop(scene._props, 7));
        runtime.Scenes.Add(FrameRatePanel.Make());
    }

    private void AddCity()
    {
        var city = new SceneObject("Corner");
        new CornerScenery(city.Add<InstanceSet>(), _props).Build();
        city.Add(new BoxCollider { Size = new Vector3(600f, 2f, 900f), Center = new Vector3(0f, -1f, 0f) });
        foreach (var (x, z) in new[] { (1f, 1f), (-1f, 1f), (1f, -1f), (-1f, -1f) })
        {
            const float edgeX = CornerScenery.AvenueHalf, edgeZ = CornerScenery.StreetHalf, width = CornerScenery.PavementWidth;
            city.Add(new BoxCollider { Size = new Vector3(100f, Pavement, 400f), Center = new Vector3(x * (edgeX + 50f), Pavement * 0.5f, z * (edgeZ + 200f)) });
            city.Add(new BoxCollider { Size = new Vector3(100f, 40f, 400f), Center = new Vector3(x * (edgeX + width + 50f), 20f, z * (edgeZ + width + 200f)) });
        }

        _runtime.Scenes.Add(city);
    }

    private void AddFighters()
    {
        var hero = Person(_cast["velkar_default"].Model, _cast["velkar_default"].Animations, new Vector3(-0.9f, 0f, 1.4f), 84f);
        var opponent = Person(_cast["City_Melee_GangRed"].Model, _cast.Common.Set, new Vector3(0.46f, 0f, 1.54f), 264f);
        foreach (var fighter in new[] { hero, opponent, Person(_cast["Crusher"].Model, _cast.Common.Set, new Vector3(2.7f, 0f, 3.6f), 240f) })
        {
            fighter.SetInt("IdleStyleId", CommonAnimations.GuardIdle);
        }

        Place("Duel", Vector3.Zero, 0f).Add(new DemoFight(hero, opponent));
        var camera = Place("Camera", new Vector3(-3f, 2f, -6f), 0f).Add(new FreeLookCamera
        {
            Follow = hero.Object, LookAt = hero.Object, Horizontal = 10f, Vertical = 0.42f, FieldOfView = 60f,
            Orbits = [new(5f, 3.6f), new(1.7f, 4.4f), new(0.35f, 4f)],
        });
        camera.Object.Add(new OrbitCameraInput(camera));
        (_runtime.Cameras.Output.Near, _runtime.Cameras.Output.Far) = (0.25f, 2500f);
    }

    private void AddCrowd()
    {
        for (var i = 0; i < 18; i++)
        {
            var side = i % 2 == 0 ? 1f : -1f;
            var x = side * (CornerScenery.AvenueHalf + 1.9f + i % 4 * 0.55f);
            var start = new Vector3(x, Pavement, 9f + i * 4.1f);
            var person = Person(_pedestrians[i], _cast.Common.Set, start, i % 3 == 0 ? 180f : 0f);
            var (near, far) = (start with { Z = 8f }, start with { Z = 90f });
            person.Object.Add(i % 3 == 0 ? new BackAndForthMover(far, near, 1.35f, person) : new BackAndForthMover(near, far, 1.35f, person));
        }
    }

    private void AddTraffic()
    {
        for (var i = 0; i < 16; i++)
        {
            var isAhead = i % 2 == 0;
            var car = Place("Car", new Vector3(isAhead ? 4.6f : -4.6f, 0f, 24f + i * 19f), isAhead ? 0f : 180f);
            var renderer = car.Add(new MeshRenderer(i % 5 == 4 ? _props.DeliveryVan : _props.Sedan, _props.Painted) { OutlineWidth = 0.015f });
            renderer.Values.Set("Tint", CornerScenery.CarColor(i * 3 + 1));
            car.Add(new LoopingCar(isAhead ? 9f : 8f, 20f, 330f));
        }
    }

    private Animator Person(CharacterModel look, AnimationSet animations, Vector3 place, float heading)
    {
        var person = new SceneObject(look.Name);
        person.SetPositionAndRotation(place, Maths.Euler(0f, heading, 0f));
        var animator = person.Add(new Animator(look.Skeleton, animations));
        person.Add(new SkinnedRenderer { Lods = look.Levels, Material = look.Material, Animator = animator, OutlineWidth = 0.009f });
        _runtime.Scenes.Add(person);
        return animator;
    }

    private SceneObject Place(string name, Vector3 place, float heading)
    {
        var thing = new SceneObject(name);
        thing.SetPositionAndRotation(place, Maths.Euler(0f, heading, 0f));
        return _runtime.Scenes.Add(thing);
    }
}
