using System.Numerics;
using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Actions;
using Skyline.Missions.Phases.Travel;
using Skyline.TestSupport;
using Skyline.Ui.Hud;
using Skyline.Units;
using Skyline.Units.Bodies;
using Skyline.Units.Creation;
using Skyline.Units.Player;

namespace Skyline.Tests.Missions.Phases;

public sealed class ReachPointPhaseTests : PhaseTest
{
    private readonly IUnitBody _body = Dummy.Of<IUnitBody>();
    private readonly List<SceneObject> _markers = [];

    public ReachPointPhaseTests()
    {
        Record<ShowMissionIndicatorSignal>(static signal => $"show-{signal.Point}");
        Record<HideMissionIndicatorSignal>(static signal => $"hide-{signal.IndicatorId}");
    }

    [Fact]
    public void A_player_who_starts_within_reach_has_to_leave_and_come_back()
    {
        Reach(completeIfNear: false);
        StandAt(1.9f);
        StandAt(2.1f);
        Assert.Equal("show-Goal", Told());
        StandAt(1.9f);
        Assert.Equal("action hide-Goal metric end", Told());
    }

    [Fact]
    public void Markers_go_on_arrival_or_with_the_mission()
    {
        Reach(completeIfNear: true);
        Assert.Equal("show-Goal action hide-Goal metric end", Told());
        Assert.Equal([false, true], _markers.Select(static marker => marker.IsActive));
        Await(Loop.Clear());
        Assert.DoesNotContain(_markers, static marker => marker.IsAlive);
    }

    private void StandAt(float distance)
    {
        Dummy.Set(_body, nameof(IUnitBody.Position), Maths.Up * distance);
        Frames(7);
    }

    private void Reach(bool completeIfNear)
    {
        var marker = new GameObjectAssetId("Marker");
        var goal = Dummy.Of<ISpawnPoint>((nameof(ISpawnPoint.Transform), new SceneObject("Goal")), ("Rotation", Quaternion.Identity));
        var phase = new ReachPointPhase(
            new ReachPointPhaseConfig(new SpawnPointId("Goal"), 0.5f, [new(marker), new(marker, HideOnClose: true)], false, completeIfNear),
            Dummy.Of<ISpawnPointsProvider>((nameof(ISpawnPointsProvider.Get), goal)),
            Signals,
            Dummy.Of<IAssetDatabase>(),
            Dummy.Of<IGameObjectFactory>((nameof(IGameObjectFactory.Instantiate), (Delegate)CreateMarker)),
            Dummy.Of<IPlayerProvider>(("IsPlayerExist", true), ("Player", Dummy.Of<IUnit>((nameof(IUnit.Body), _body)))))
        {
            PhaseCompleteActions = [Dummy.Of<IPhaseAction>((nameof(IPhaseAction.Invoke), () => Story.Add("action")))],
        };
        Play([phase]);
    }

    private SceneObject CreateMarker(ITemplate? template, bool inject)
    {
        _markers.Add(Game.Scenes.Add(new SceneObject("Marker")));
        return _markers[^1];
    }
}
