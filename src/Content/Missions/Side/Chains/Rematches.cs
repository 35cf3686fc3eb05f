using Skyline.Content.City;
using Skyline.Content.Enemies.Bosses.Bastorn;
using Skyline.Content.Enemies.Bosses.Biggy;
using Skyline.Content.Enemies.Bosses.Dravmor;
using Skyline.Content.Enemies.Bosses.Gang;
using Skyline.Content.Enemies.Bosses.Morgen;
using Skyline.Content.Enemies.Bosses.Sirrowe;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Side.Chains;

/// <summary>Once the townsfolk have no more errands, the bosses want a rematch.</summary>
internal sealed class Rematches : SideChainDefinition
{
    public override string Id => "FightSide";

    public override ChainType Type => ChainType.InfiniteConditional;

    public override IndicatorType Indicator => IndicatorType.SideMissionFight;

    public override Sprite CreatePicture() => SidePictures.Bell();

    public override IReadOnlyList<SideMission> CreateMissions() =>
    [
        Rematch(1, Places.LindenPark, GangBossDefinition.Id),
        Rematch(2, Places.FerrySquare, BiggyDefinition.Id),
        Rematch(3, Places.MeridianPlaza, BastornDefinition.Id),
        Rematch(4, Places.CarpGarden, MorgenDefinition.Id),
        Rematch(5, Places.HeronTemple, SirroweDefinition.Id),
        Rematch(6, Places.WillowGarden, DravmorDefinition.Id),
    ];

    private SideMission Rematch(int number, SpawnPointId place, UnitId boss) =>
        new(Mission(number, place.Arena(), layout => layout.Duel(boss)));
}
