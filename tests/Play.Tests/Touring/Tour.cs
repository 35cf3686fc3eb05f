using System.Collections;
using System.Numerics;
using Skyline.Engine.Input;
using Skyline.Missions.Flow;
using Skyline.TestSupport;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests.Touring;

/// <summary>Visits all gangs and the canal, then runs random errands forever.</summary>
internal sealed class Tour
{
    private const Key Velkar = Key.One;
    private const Key Quillon = Key.Two;

    private readonly GameDriver _player;
    private readonly Random _random;

    public Tour(GameDriver player, int seed)
    {
        _player = player;
        _random = new Random(seed);
        Bot = new GamepadBot(player, _random);
    }

    public GamepadBot Bot { get; }

    public IEnumerator Play()
    {
        yield return Bot.Fight();
        yield return Bot.Become(Quillon);
        yield return MeetGang("LindenPark");
        yield return Bot.GiveUp();
        yield return Bot.Fight();
        yield return Bot.Become(Velkar);
        yield return MeetGang("FerrySquare");
        yield return Bot.Mash(10);
        yield return MeetGang("FerrySquare");
        yield return Bot.Fight();
        yield return WadeThroughCanal();
        yield return Bot.Become(Velkar);
        yield return Bot.Perch();
        yield return MeetGang("LanternMarket");
        yield return Bot.Fight();
        while (true)
        {
            yield return RunErrand();
        }
    }

    private IEnumerator MeetGang(string name)
    {
        var place = GameDriver.Plan.SpawnLocations.First(place => place.Id == name).Position;
        var member = _player.Service<IActiveEnemyProvider>().AliveEnemies.MinBy(enemy => Vector3.Distance(enemy.Body.Position, place))!;
        if (Vector3.Distance(_player.Position, place) > 60f)
        {
            yield return Bot.Travel(place.ToHorizontalVector2());
            yield return Bot.GoTo(place.ToHorizontalVector2(), within: 3f);
        }

        yield return Bot.GoTo(member.Body.Position.ToHorizontalVector2(), within: 3f);
    }

    private IEnumerator WadeThroughCanal()
    {
        var (west, east) = (GameDriver.Plan.Land[0], GameDriver.Plan.Land[^1]);
        var quay = GameDriver.Plan.Streets.First(street => !street.IsAlongX && street.From.Position.X > west.MaxX - 30f
            && street.From.Position.X < west.MaxX && street.To.Position.Y > _player.Position.Z).Roadway.Center;
        yield return Bot.Travel(quay);
        yield return Bot.GoTo(quay, within: 3f);
        yield return Bot.GoTo(quay with { X = east.MinX + 12f }, within: 3f);
    }

    private IEnumerator RunErrand()
    {
        var isRunner = _random.Next(4) == 0;
        var goals = GameDriver.Plan.Crossings
            .Where(crossing => Vector2.Distance(crossing.Position, _player.Position.ToHorizontalVector2()) < (isRunner ? 150f : 700f))
            .Select(static crossing => crossing.Position)
            .DefaultIfEmpty()
            .ToList();
        yield return Bot.Become(isRunner ? Quillon : Velkar);
        yield return Bot.Travel(goals[_random.Next(goals.Count)]);
        yield return Bot.Perch();
        yield return Bot.Climb();
        yield return Bot.Mash(5);
    }
}
