using System.Collections;
using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thug;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Missions.Phases;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests.Touring;

/// <summary>Fights four gangs and wades through the canal, then runs random errands forever.</summary>
internal sealed class Tour
{
    private const string Velkar = "Velkar";
    private const string Quillon = "Quillon";

    private readonly GameDriver _player;
    private readonly Random _random;

    public Tour(GameDriver player, int seed)
    {
        _player = player;
        _random = new Random(seed);
        Bot = new GamepadBot(player, _random);
    }

    public GamepadBot Bot { get; }

    /// <summary>All enemies that the tour has met.</summary>
    public List<IUnit> Enemies { get; } = [];

    public IEnumerator Play()
    {
        yield return MeetGang(Places.MeridianPlaza);
        yield return Bot.Fight();
        yield return Bot.Become(Quillon);
        yield return GamepadBot.Tap(PadButton.South);
        yield return Wait.Seconds(1f);
        yield return MeetGang(Places.LindenPark);
        yield return Bot.GiveUp();
        yield return Bot.Fight();
        yield return Bot.Become(Velkar);
        yield return MeetGang(Places.FerrySquare);
        yield return Bot.Mash(10);
        yield return Visit(Places.FerrySquare);
        yield return Bot.Fight();
        yield return FallIntoCanal();
        yield return Bot.Become(Velkar);
        yield return Bot.Perch();
        yield return MeetGang(Places.LanternMarket);
        yield return Bot.Fight();
        while (true)
        {
            yield return RunErrand();
        }
    }

    private Vector3 ArenaOf(SpawnPointId place) => _player.Service<ISpawnPointsProvider>().Get(place.Arena()).Position;

    private IEnumerator MeetGang(SpawnPointId place)
    {
        Enemies.AddRange(_player.SpawnGang(ArenaOf(place), ThugDefinition.Red, GunnerDefinition.Pistol, JockDefinition.City));
        return Visit(place);
    }

    private IEnumerator Visit(SpawnPointId place)
    {
        var arena = ArenaOf(place);
        if (Vector3.Distance(_player.Position, arena) > 60f)
        {
            yield return Bot.Travel(arena.ToHorizontalVector2());
        }

        yield return Bot.GoTo(arena.ToHorizontalVector2(), within: 4f);
    }

    private IEnumerator FallIntoCanal()
    {
        var west = GameDriver.Plan.Land[0];
        var quay = GameDriver.Plan.Streets.First(street => !street.IsAlongX && street.From.Position.X > west.MaxX - 30f
            && street.From.Position.X < west.MaxX && street.To.Position.Y > _player.Position.Z).Roadway.Center;
        yield return Bot.Travel(quay);
        yield return Bot.GoTo(quay, within: 3f);
        yield return Bot.GoTo(quay with { X = west.MaxX + CityPlan.ShoreWidth }, within: 1.9f);
        yield return Wait.Seconds(3f);
    }

    private IEnumerator RunErrand()
    {
        var isRunner = _random.Next(4) == 0;
        var goals = GameDriver.Plan.Crossings
            .Where(crossing => Vector2.Distance(crossing.Position, _player.Position.ToHorizontalVector2()) < (isRunner ? 150f : 700f))
            .Select(static crossing => crossing.Position)
            .DefaultIfEmpty()
            .ToList();
        // The sandbox has no next mission that would heal the squad.
        _player.Service<IHeroesSquadService>().RestoreSquadHealth();
        yield return Bot.Become(isRunner ? Quillon : Velkar);
        yield return Bot.Travel(goals[_random.Next(goals.Count)]);
        yield return Bot.Perch();
        yield return Bot.Climb();
        yield return Bot.Mash(5);
    }
}
