using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Composition;
using Skyline.Engine.Numerics;
using Skyline.Engine.Running;
using Skyline.Engine.Signals;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Units;
using Skyline.Units.Creation;
using Skyline.Units.Player;
using Skyline.Units.Presets;

namespace Skyline.Content.City;

/// <summary>Small gangs that hang about at some places of the city.</summary>
public sealed class StreetGangs(
    Runtime runtime,
    SignalBus signalBus,
    IUnitFactory unitFactory,
    IUnitsDatabase unitsDatabase,
    ISpawnPointsProvider places,
    IPlayerProvider playerProvider) : IInitialize, ITick, IDisposable
{
    private const float Distance = 2.2f;

    /// <summary>The place, how far ahead of it, and who.</summary>
    private static readonly (string Place, float Ahead, string[] Units)[] Gangs =
    [
        ("MeridianPlaza", 13f, ["City_Melee_GangRed", "City_Melee_GangBlue", "City_Baton_Jock"]),
        ("LindenPark", 12f, ["City_Melee_GangGreen", "City_Pistol_Bandit", "City_Melee_GangGreen", "City_Baton_Jock"]),
        ("FerrySquare", 12f, ["City_Pistol_Bandit", "City_Melee_GangBlue", "City_Melee_GangBlue"]),
        ("LanternMarket", 6f, ["Chinatown_Melee", "Chinatown_Melee", "Chinatown_Ranged", "Chinatown_Baton_Jock"]),
    ];

    private readonly List<StreetGang> _gangs = [];

    public void Initialize() => signalBus.Subscribe<LoginCompleteSignal>(Gather);

    public void Dispose() => signalBus.Unsubscribe<LoginCompleteSignal>(Gather);

    public void Tick()
    {
        if (playerProvider.IsPlayerExist)
        {
            foreach (var gang in _gangs)
            {
                gang.Tick(playerProvider.Player!, runtime.Clock.FrameTime);
            }
        }
    }

    private void Gather()
    {
        foreach (var (id, ahead, units) in Gangs)
        {
            var place = places.Get(new SpawnPointId(id));
            var middle = place.Position + Vector3.Transform(Maths.Forward * ahead, place.Rotation);
            var members = new IUnit[units.Length];
            for (var i = 0; i < units.Length; i++)
            {
                var side = Maths.Euler(0f, 360f * i / units.Length, 0f);
                var unit = unitFactory.SpawnEnemy(
                    unitsDatabase.Get(new UnitId(units[i])), middle + Vector3.Transform(Maths.Forward * Distance, side), side,
                    new BotsBrainId("Street"), new EnemyGroupId(id), activateGameObject: true);
                unit.IsActive = true;
                members[i] = unit;
            }

            _gangs.Add(new StreetGang(members));
        }
    }
}
