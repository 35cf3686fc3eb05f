using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Utilities.Geometry;
using Skyline.World.Interaction.Actions;

namespace Skyline.Content.Missions.Talks;

/// <summary>Looks at a beaten enemy where he lies, with the hero beside him if he is near.</summary>
internal sealed class WatchFallenAction(UnitId kind) : AbstractCameraAction
{
    private const float Distance = 3.8f;
    private const float Height = 1.6f;

    /// <summary>He may still be on his knees when the picture begins.</summary>
    private const float HeightOfLying = 0.6f;

    /// <summary>Nearer to the line of sight, the hero would hide him.</summary>
    private const float RoomForHero = 1.2f;

    /// <summary>Whatever is nearer to the line of sight fills much of the picture, such as a loudspeaker's horns.</summary>
    private const float RoomForThings = 0.7f;

    private static readonly SlowMotionSettings Lingering = new() { Duration = 2f, ScaleCurve = Curve.Constant(0.45f) };

    private IActiveEnemyProvider _enemies = null!;

    public override Task Invoke(CancellationToken token)
    {
        if (_enemies.AllEnemies.LastOrDefault(enemy => enemy.Stats.Preset?.Id == kind) is { IsExist: true } fallen)
        {
            var (body, feet) = (fallen.Animator.GetBone(HumanBone.Hips)?.Position ?? fallen.Body.Position, fallen.Body.Position);
            var sight = body with { Y = feet.Y + HeightOfLying };
            CameraManager.SetCamera(CameraType.Static);
            var camera = CameraManager.GetCamera(CameraType.Static)!.Transform;
            camera.Position = ChoosePlace(sight);
            camera.Forward = sight - camera.Position;
            PlayerProvider.Player!.Animator.SlowMotion(Lingering);
        }

        return Tasks.NextFrame(token);
    }

    protected override void OnInitialize(Container container)
    {
        base.OnInitialize(container);
        _enemies = container.Resolve<IActiveEnemyProvider>();
    }

    /// <summary>Of the places from which he is seen best, the one to which the camera has to turn least.</summary>
    private Vector3 ChoosePlace(Vector3 sight)
    {
        var (hero, cameras, physics) = (PlayerProvider.Player!.Body.ColliderCenter, Runtime.Current.Cameras, Runtime.Current.Physics);
        var obstacles = cameras.ObstacleLayers | physics.Layers.MaskOf(WorldLayers.DestroyableObject, WorldLayers.EnvironmentDecor);
        var back = (cameras.Output.Position - sight).Flat().Normalized() * Distance + Maths.Up * Height;
        return new[] { 0f, 35f, -35f, 70f, -70f, 110f, -110f, 150f, -150f }
            .Select(turn => sight + Vector3.Transform(back, Maths.Euler(0f, turn, 0f)))
            .MinBy(CountObstacles);

        int CountObstacles(Vector3 place)
        {
            var isBehindHero = Vector3.Distance(hero, VectorUtility.GetClosestPointOnLine(hero, sight, place)) < RoomForHero;
            var isBehindThing = physics.Raycast(
                sight, place - sight, Vector3.Distance(sight, place), obstacles, out _, withTriggers: false);
            return (isBehindHero ? 1 : 0) + (isBehindThing ? 2 : 0) + (IsTaken(place, 2f * RoomForThings) ? 1 : 0)
                + (IsTaken((sight + place) * 0.5f, RoomForThings) ? 1 : 0);
        }

        bool IsTaken(Vector3 place, float radius) => physics.CheckSphere(place, radius, obstacles, withTriggers: false);
    }
}
