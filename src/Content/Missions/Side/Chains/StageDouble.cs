using Skyline.Content.City;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Defences;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Side.Chains;

/// <summary>Ylvra, or her stage double, silences the machines that advertise the toll.</summary>
internal sealed class StageDouble : SideChainDefinition
{
    public override string Id => "YlvraProtectionSide";

    public override ChainType Type => ChainType.Finite;

    public override IndicatorType Indicator => IndicatorType.SideMissionProtection;

    public override Sprite CreatePicture() => SidePictures.TopHat();

    public override IReadOnlyList<SideMission> CreateMissions() =>
    [
        Show(1, Places.TinkersGreen, [(2, ThugDefinition.Red)], [(3, ThugDefinition.Blue)], [(2, ThugDefinition.Green)]),
        Show(2, Places.LindenPark, [(3, ThugDefinition.Green)], [(2, ThugDefinition.Red), (1, GunnerDefinition.Pistol)]),
        Show(3, Places.FerrySquare, [(3, ThugDefinition.Blue)], [(1, JockDefinition.City)], [(2, PunkDefinition.Id)]),
        Show(4, Places.CarpGarden, [(3, ThugDefinition.Chinatown)], [(1, ThrowerDefinition.Id)], [(1, JockDefinition.Chinatown)]),
    ];

    private SideMission Show(int number, SpawnPointId place, params (int, UnitId)[][] hecklers) =>
        new(new InlineDefence($"{Id}{number}", [place.Arena()], ScreenOf(number), hecklers));
}
