using System.Numerics;
using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Units.Creation;
using Skyline.Units.Player;
using Skyline.Units.Presets;

namespace Skyline.Content.City;

/// <summary>Small gangs that hang about at some places of the city.</summary>
public sealed class StreetGangs(
    Runtime runtime,
    SignalBus signalBus,
    IUnitFactory unitFactory,
    IBotsBrainFactory brainFactory,
    IBotsBrainProvider brains,
    IUnitsDatabase unitsDatabase,
    ISpawnPointsProvider places,
    IPlayerProvider playerProvider) : IInitialize, ITick, IDisposable
{
    /// <summary>The place, how far ahead of it, and who: nobody wears the colour of his ground.</summary>
    private static readonly (string Place, float Ahead, string[] Units)[] Gangs =
    [
        // Out of their sight, the game begins calmly and with a view of the skyline.
        ("MeridianPlaza", 21f, ["City_Melee_GangRed", "City_Melee_GangBlue", "City_Baton_Jock"]),
        ("LindenPark", 12f, ["City_Melee_GangRed", "City_Pistol_Bandit", "City_Melee_GangRed", "City_Baton_Jock"]),
        ("FerrySquare", 12f, ["City_Pistol_Bandit", "City_Melee_GangGreen", "City_Melee_GangGreen"]),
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
        var brain = brainFactory.Create();
        brains.Add(brain);
        brain.SetPlay(true);
        foreach (var (id, ahead, units) in Gangs)
        {
            var place = places.Get(new SpawnPointId(id));
            var middle = place.Position + Vector3.Transform(Maths.Forward * ahead, place.Rotation);
            var kinds = Array.ConvertAll(units, unit => unitsDatabase.Get(new UnitId(unit)));
            _gangs.Add(new StreetGang(unitFactory, brain.Id, new EnemyGroupId(id), middle, kinds));
        }
    }
}
