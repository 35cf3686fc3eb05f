using System.Collections;
using System.Numerics;
using Skyline.Engine.Input;
using Skyline.Missions.Flow;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests.Touring;

/// <summary>Visits all gangs and the canal, then runs random errands forever.</summary>
internal sealed class Tour
{
    private const Key Velkar = Key.One;
    private const Key Quillon = Key.Two;

    private readonly Roamer _player;
    private readonly Random _dice;

    public Tour(Roamer player, int seed)
    {
        _player = player;
        _dice = new Random(seed);
        Pilot = new Pilot(player, _dice);
    }

    public Pilot Pilot { get; }

    public IEnumerator Play()
    {
        yield return Pilot.Fight();
        yield return Pilot.Become(Quillon);
        yield return MeetGang("LindenPark");
        yield return Pilot.GiveUp();
        yield return Pilot.Fight();
        yield return Pilot.Become(Velkar);
        yield return MeetGang("FerrySquare");
        yield return Pilot.Mash(10);
        yield return MeetGang("FerrySquare");
        yield return Pilot.Fight();
        yield return WadeThroughCanal();
        yield return Pilot.Become(Velkar);
        yield return Pilot.Perch();
        yield return MeetGang("LanternMarket");
        yield return Pilot.Fight();
        while (true)
        {
            yield return RunErrand();
        }
    }

    private IEnumerator MeetGang(string name)
    {
        var place = Roamer.Plan.SpawnPlaces.First(place => place.Id == name).Position;
        var member = _player.Service<IActiveEnemyProvider>().AliveEnemies.MinBy(enemy => Vector3.Distance(enemy.Body.Position, place))!;
        if (Vector3.Distance(_player.Position, place) > 60f)
        {
            yield return Pilot.Travel(place.ToHorizontalVector2());
            yield return Pilot.GoTo(place.ToHorizontalVector2(), within: 3f);
        }

        yield return Pilot.GoTo(member.Body.Position.ToHorizontalVector2(), within: 3f);
    }

    private IEnumerator WadeThroughCanal()
    {
        var (west, east) = (Roamer.Plan.Land[0], Roamer.Plan.Land[^1]);
        var quay = Roamer.Plan.Streets.First(street => !street.IsAlongX && street.From.Position.X > west.MaxX - 30f
            && street.From.Position.X < west.MaxX && street.To.Position.Y > _player.Position.Z).Roadway.Center;
        yield return Pilot.Travel(quay);
        yield return Pilot.GoTo(quay, within: 3f);
        yield return Pilot.GoTo(quay with { X = east.MinX + 12f }, within: 3f);
    }

    private IEnumerator RunErrand()
    {
        var isRunner = _dice.Next(4) == 0;
        var goals = Roamer.Plan.Crossings
            .Where(crossing => Vector2.Distance(crossing.Position, _player.Position.ToHorizontalVector2()) < (isRunner ? 150f : 700f))
            .Select(static crossing => crossing.Position)
            .DefaultIfEmpty()
            .ToList();
        yield return Pilot.Become(isRunner ? Quillon : Velkar);
        yield return Pilot.Travel(goals[_dice.Next(goals.Count)]);
        yield return Pilot.Perch();
        yield return Pilot.Climb();
        yield return Pilot.Mash(5);
    }
}
