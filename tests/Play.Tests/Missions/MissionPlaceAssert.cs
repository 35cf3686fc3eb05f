using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Missions.Encounters;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Physics;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Environments;
using Skyline.Missions.Phases.Spawning;
using Skyline.Units;

namespace Skyline.Play.Tests.Missions;

/// <summary>Checks that a placed mission can be played where it stands.</summary>
internal static class MissionPlaceAssert
{
    /// <summary>The only stops that hang in the air.</summary>
    private static readonly SpawnPointId[] Arches = [.. Enumerable.Range(0, 5).Select(Places.Arch)];

    public static void IsPlayable(MissionEnvironment environment, ISpawnPointsProvider points, SpawnPointId start)
    {
        var place = points.Get(start);
        Assert.False(place.IsInsideLocker);
        HasRoomForEnemies(environment, place);
        KeepsItsMarkers(environment);
        if (environment.MissionConfig is DeliveryMissionConfig delivery)
        {
            // The pick-up has no indicator of its own.
            Assert.Equal(start, delivery.StartPoint);
            Assert.All(delivery.PathPoints.Select(stop => points.Get(stop.Point)), static stop =>
            {
                Assert.False(stop.IsInsideLocker);
                Assert.True(
                    Arches.Contains(stop.Id)
                    || Runtime.Current.Physics.Raycast(stop.Position + Maths.Up, -Maths.Up, 1.2f, UnitUtils.EnvironmentLayers, out _),
                    $"Nobody can stand at {stop.Position}");
            });
        }
    }

    /// <summary>An encounter that ends takes away the marker of its point.</summary>
    public static void KeepsItsMarkers(MissionEnvironment environment)
    {
        SpawnPointId[] encounters =
            [.. EncounterPlaces.Roofs, .. EncounterPlaces.Corners(District.Business), .. EncounterPlaces.Corners(District.Chinatown)];
        var delivery = environment.MissionConfig as DeliveryMissionConfig;
        Assert.Empty((delivery?.PathPoints ?? []).Select(static stop => stop.Point).Intersect(encounters));
    }

    public static void HasRoomForEnemies(MissionEnvironment environment, ISpawnPoint place)
    {
        List<ActionPoint> squads = [];
        environment.Object.CollectInChildren(squads);
        foreach (var squad in squads)
        {
            for (var unit = 0; unit < squad.GetTotalUnitsCount(); unit++)
            {
                IsWalkable(squad.GetActionPointInfo(unit).Position, place);
                IsWalkable(squad.GetInstancePointInfo(unit).Position, place);
            }
        }
    }

    /// <summary>No building stands before the camera that shows the win.</summary>
    public static void ShowsItsWin(MissionEnvironment environment)
    {
        List<FramingCamera> cameras = [];
        environment.Object.CollectInChildren(cameras, includeInactive: true);
        Assert.All(cameras.Where(static camera => camera.Object.Name == "Win shot"), static camera => Assert.False(
            Runtime.Current.Physics.Raycast(
                camera.Object.Position, camera.Object.Forward, 12f, LayerMask.Of(UnitUtils.EnvironmentLayer), out _, withTriggers: false),
            $"A wall stands before the camera at {camera.Object.Position}"));
    }

    public static void IsWalkable(Vector3 position, ISpawnPoint from)
    {
        var navigation = Runtime.Current.Navigation;
        Assert.True(
            navigation.TryFindNearest(position, 0.5f, NavAreas.All, out _)
            && navigation.FindPath(position, from.Position, NavAreas.All, new NavPath()) == NavPathStatus.Complete,
            $"{position - from.Position:0.0} from {from.Id} is blocked");
    }
}
