using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.World.Crowd;

namespace Skyline.Content.Characters.Pedestrians;

/// <summary>The kinds of pedestrian: every body in several outfits, each with a pace of its own.</summary>
public static class CityCrowd
{
    public static CityCrowdConfiguration Create(Cast cast)
    {
        var animations = PedestrianAnimations.Create(cast.Common.Clips);
        return new CityCrowdConfiguration { Units = [.. Enumerable.Range(0, PedestrianModels.Count).Select(Kind)] };

        CityCrowdUnitConfiguration Kind(int number) => new()
        {
            UnitPrefab = new Template<CityCrowdUnit>($"Pedestrian {number}", () => Build(cast.Pedestrians, number, animations)),
            IsFemale = PedestrianDesign.IsWoman(number),
            WalkSpeed = 1.15f + number * 3 % 7 * 0.07f,
            RunSpeed = 4.4f + number % 5 * 0.2f,
            AngularSpeed = 420f,
            CollisionRadius = 0.35f,
            ViewDistance = 4f,
            WatchRadius = new Vector2(8f, 14f + number % 4),
            PlayerGroundCollisionStateDuration = 0.8f,
            PlayerAirCollisionStateDuration = PedestrianAnimations.FallDuration,
            PlayerCollisionHeight = 1.4f,
        };
    }

    private static SceneObject Build(PedestrianModels models, int number, AnimationSet animations)
    {
        var root = new SceneObject($"Pedestrian {number}") { Layer = Runtime.Current.Physics.Layers[WorldLayers.Pedestrian] };
        var body = new SceneObject("Body", root);
        var unit = root.Add(new CityCrowdUnit(
            models.BodyOf(number).AttachTo(body, animations),
            root.Add(new NavMeshAgent { Radius = 0.3f, IsEnabled = false }),
            root.Add(new CapsuleCollider { Center = Maths.Up * 0.9f, Height = 1.8f, IsTrigger = true })));
        root.Add(new YieldToCars(unit));

        // One pool serves the whole city, so a pedestrian dresses for the district each time.
        var renderer = body.Require<SkinnedRenderer>();
        unit.Placed += waypoint => renderer.Material = models[number, CityLayout.DistrictAt(waypoint.Position.X)].Material;
        return root;
    }
}
