/*
 * Builds a playable city crossing inside a running Runtime. Open generates the city plan, picks a
 * crossing and creates the scene around its centre, then adds the city, ground, fighters, crowd,
 * crates and frame rate panel. Person and Place both shift positions by that centre, so the
 * coordinates in this class are offsets from the crossing. Person returns the Animator, through
 * which callers reach the object to add movers or aim the camera.
 */
using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Pedestrians;
using Skyline.Content.City.Lighting;
using Skyline.Content.City.Looks;
using Skyline.Content.City.Looks.Props;
using Skyline.Content.City.Planning;
using Skyline.Engine.Animation;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Showroom.StreetCorner;

/// <summary>
/// A crossing of the city with two fighters, pedestrians and falling crates. The mouse or the right stick orbits the camera.
/// </summary>
public sealed class StreetCornerScene
{
    public const string Name = "StreetCorner";

    private static readonly Vector2 Downtown = new(-175f, -280f);

    private readonly Runtime _runtime;
    private readonly Cast _cast = new();
    private readonly PedestrianModels _pedestrians = new();
    private readonly Vector3 _center;

    private StreetCornerScene(Runtime runtime, Vector3 center)
    {
        _runtime = runtime;
        _center = center;
    }

    public static void Open(Runtime runtime)
    {
        var plan = CityPlanner.Generate();
        // Takes the crossing nearest to Downtown. The plan is flat, so its Y becomes world Z
        // below. A plan without crossings would give null and fail on the next line.
        var crossing = plan.Crossings.MinBy(crossing => Vector2.Distance(crossing.Position, Downtown))!;
        var scene = new StreetCornerScene(runtime, new Vector3(crossing.Position.X, 0f, crossing.Position.Y));
        runtime.Scenes.Add(CityVisualsBuilder.Build(plan, new CityPalettes().Day));
        // Sits 1 below street level, half the box's height of 2, so that a box centred on its
        // object has its top at 0.
        scene.Place("Ground", -Vector3.UnitY, 0f).Add(new BoxCollider { Size = new Vector3(200f, 2f, 200f) });
        scene.AddFighters();
        scene.AddCrowd(kerb: crossing.Area.Width / 2f);
        scene.Place("Crates", new Vector3(4f, 0f, 9.6f), 30f).Add(new CrateDrop(new StreetProps(), 7));
        runtime.Scenes.Add(FrameRatePanel.Make());
    }

    private void AddFighters()
    {
        // The opponent stands 1.36 along X and 0.14 along Z from the hero, a heading of about 84
        // degrees; 264 is the reverse, so the two face each other. Change positions and headings
        // together.
        var hero = Person(_cast["velkar_default"].Model, _cast["velkar_default"].Animations, new Vector3(-0.9f, 0f, 1.4f), 84f);
        var opponent = Person(_cast["City_Melee_GangRed"].Model, _cast.Common.Set, new Vector3(0.46f, 0f, 1.54f), 264f);
        var crusher = Person(_cast["Crusher"].Model, _cast.Common.Set, new Vector3(2.7f, 0f, 3.6f), 240f);
        foreach (var fighter in new[] { hero, opponent, crusher })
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
        _runtime.Cameras.Output.Near = 0.25f;
        _runtime.Cameras.Output.Far = 2500f;
    }

    private void AddCrowd(float kerb)
    {
        for (var i = 0; i < 18; i++)
        {
            var side = i % 2 == 0 ? 1f : -1f;
            // Even walkers take the positive X side, odd ones the negative, in lanes 1.9 to 3.55
            // beyond the kerb. Walker 5 gets side -1 and lane 1, so 2.45 beyond it, starting at Z
            // 29.5.
            var x = side * (kerb + 1.9f + i % 4 * 0.55f);
            var start = new Vector3(x, 0f, 9f + i * 4.1f);
            var person = Person(_pedestrians[i], _cast.Common.Set, start, i % 3 == 0 ? 180f : 0f);
            // The with expression binds before the plus, so 8 and 90 replace the offset's Z and
            // the centre is added afterwards. Starts run from 9 to 78.7, inside that range.
            var (near, far) = (_center + start with { Z = 8f }, _center + start with { Z = 90f });
            // Every third walker is turned by 180 degrees and gets its end points swapped to
            // match.
            person.Object.Add(
                i % 3 == 0 ? new BackAndForthMover(far, near, 1.35f, person) : new BackAndForthMover(near, far, 1.35f, person));
        }
    }

    private Animator Person(CharacterModel model, AnimationSet animations, Vector3 position, float heading)
    {
        var person = new SceneObject(model.Name);
        person.SetPositionAndRotation(_center + position, Maths.Euler(0f, heading, 0f));
        var animator = person.Add(new Animator(model.Skeleton, animations));
        person.Add(new SkinnedRenderer { Lods = model.Levels, Material = model.Material, Animator = animator, OutlineWidth = 0.009f });
        _runtime.Scenes.Add(person);
        return animator;
    }

    private SceneObject Place(string name, Vector3 position, float heading)
    {
        var thing = new SceneObject(name);
        thing.SetPositionAndRotation(_center + position, Maths.Euler(0f, heading, 0f));
        return _runtime.Scenes.Add(thing);
    }
}
