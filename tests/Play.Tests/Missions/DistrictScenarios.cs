using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Enemies.Grappler;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Desktop;
using Skyline.Engine.Input;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;
using Skyline.Missions.Phases;
using Skyline.Play.Tests.Hud;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.World.Districts;

namespace Skyline.Play.Tests.Missions;

public sealed class DistrictScenarios
{
    private static readonly DistrictId Business = new("Business");
    private static readonly DistrictId Chinatown = new("Chinatown");

    private readonly GameDriver _player = new() { PlaysCampaign = true };
    private readonly List<DistrictId> _entered = [];
    private IUnit? _enemy;
    private float _health;

    private IEnumerable<(bool IsInChinatown, ISpawnPoint Point)> Points =>
        from location in GameDriver.Plan.SpawnLocations
        where !location.Id.StartsWith("Bridge", StringComparison.Ordinal)
        select (location.Position.X > Point(Places.Bridge(2)).Position.X, Point(new SpawnPointId(location.Id)));

    [Fact]
    public void The_wall_closes_Chinatown_until_the_campaign_unlocks_it() => Stage.Play(_player.Begin("The canal wall")
        .Do("listen for new districts", () =>
            _player.Service<SignalBus>().Subscribe<PlayerDistrictChangedSignal>(signal => _entered.Add(signal.DistrictId)))
        .Expect("Chinatown is locked and counts as the first district", () =>
            Points.All(static at => at.Point.IsInsideLocker == at.IsInChinatown && at.Point.DistrictId == Business))
        .Do("go to the quay", () => _player.Teleport(new Vector3(151f, 0f, 70f), new Vector3(1f, 0f, -1.5f)))
        .Wait(1)
        .Screenshot("wall from the quay")
        .Do("look at lamps on both sides of it", () => _player.Teleport(Point(Places.Bridge(4)).Position + Maths.Right * 4f, Maths.Right))
        .Wait(0.5)
        .Tap(Key.E)
        .Until("the zip leads to the last one before it", () =>
            _player.State == "SittingOnPillar" && _player.Position.X - Point(Places.Bridge(4)).Position.X is > 12f and < 14f)
        .Do("go to a bridge", () => _player.Teleport(Point(Places.Bridge(2)).Position - Maths.Right * 15f, Maths.Right))
        .Wait(1)
        .Screenshot("wall from the bridge")
        .Do("let somebody beyond it see him", () => _enemy = _player.SpawnEnemy(
            GrapplerDefinition.Id, Point(Places.Bridge(2)).Position + Maths.Right * 22f, -Maths.Right, fights: true))
        .Do("go up to it", () => _player.Teleport(Point(Places.Bridge(2)).Position + Maths.Right * 15f, Maths.Right))
        .Always("nobody leaps through it", 4, () => _enemy!.Body.Position.X > GameDriver.Plan.Land[^1].MinX - CityPlan.ShoreWidth)
        .Do("be alone again", () => _enemy!.Body.Destroy())
        .Do("run east", () => GameDriver.Press(Key.W))
        .Until("the wall stings", () => _player.Hero.Health.CurrentHp < _player.Hero.Health.MaxHp)
        .Always("he does not get through", 3, () => _player.Position.X < GameDriver.Plan.Land[^1].MinX)
        .Screenshot("at the wall")
        .Do("back off", () =>
        {
            GameDriver.Release(Key.W);
            GameDriver.Press(Key.S);
        })
        .Wait(1.5)
        .Do("stop", () =>
        {
            GameDriver.Release(Key.S);
            _health = _player.Hero.Health.CurrentHp;
        })
        .Always("it stings no more", 1.5, () => _player.Hero.Health.CurrentHp >= _health)
        .Do("reach the level that unlocks it", Unlock)
        .Expect("every point counts for its own district", () =>
            Points.All(static at => !at.Point.IsInsideLocker && at.Point.DistrictId == (at.IsInChinatown ? Chinatown : Business)))
        .Do("run east again", () => GameDriver.Press(Key.W))
        .Until("he is across", () => _player.Position.X > GameDriver.Plan.Land[^1].MinX)
        .Expect("the new district was announced once", () => _entered.SequenceEqual([Chinatown])));

    private ISpawnPoint Point(SpawnPointId id) => _player.Service<ISpawnPointsProvider>().Get(id);

    private void Unlock()
    {
        var level = _player.Service<IDistrictConfiguration>().GetCampaignLevelRequiredForUnlock(Chinatown);
        _player.Service<IGameStateStorage>().Get().CampaignProgress.CurrentLevel = level;
        _player.Service<IDistrictManager>().SetupDistricts();
    }
}
