using Skyline.Content.City;
using Skyline.Content.Enemies.Generator;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Thrower;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Talks;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Spawning;
using Skyline.Ui.Hud;
using static Skyline.Content.Characters.Townsfolk.TownsfolkDefinition;

namespace Skyline.Content.Missions.Side.Chains;

/// <summary>A meter reader misses some current: it feeds generators that shield their guards.</summary>
internal sealed class MissingCurrent : SideChainDefinition
{
    private static readonly Talk Offer1 = new("Current1", Talk.Says(MeterReader), Talk.Offer(MeterReader));
    private static readonly Talk Offer2 = new("Current2", Talk.Says(MeterReader), Talk.Offer(MeterReader));
    private static readonly Talk Offer3 = new("Current3", Talk.Says(MeterReader), Talk.Offer(MeterReader));
    private static readonly Talk Offer4 = new("Current4", Talk.Says(MeterReader), Talk.Offer(MeterReader));
    private static readonly Talk Reminder = new("CurrentReminder", Talk.Says(MeterReader));

    public override string Id => "GeneratorSide";

    public override ChainType Type => ChainType.Finite;

    public override IndicatorType Indicator => IndicatorType.SideMissionGenerator;

    public override Sprite CreatePicture() => SidePictures.Meter();

    public override IReadOnlyList<SideMission> CreateMissions() =>
    [
        Inspection(1, Places.GasworksYard, Offer1, Places.GasworksYard, generatorsAt: [-5f], [(3, ThugDefinition.Blue)],
            [(2, ThugDefinition.Blue)]),
        Inspection(2, Places.LindenPark, Offer2, Places.Roof(105), generatorsAt: [-5f, 5f], [(3, ThugDefinition.Green)],
            [(2, GunnerDefinition.Pistol)]),
        Inspection(3, Places.LindenPark, Offer3, Places.NorthgateYard, generatorsAt: [-5f, 5f], [(3, ThugDefinition.Red)],
            [(1, JockDefinition.City), (2, PunkDefinition.Id)]),
        Inspection(4, Places.LanternMarket, Offer4, Places.WillowGarden, generatorsAt: [-6f, 0f, 6f], [(4, ThugDefinition.Chinatown)],
            [(1, JockDefinition.Chinatown), (2, ThrowerDefinition.Id)]),
    ];

    private SideMission Inspection(
        int number, SpawnPointId meeting, Talk offer, SpawnPointId site, float[] generatorsAt, (int, UnitId)[] guards,
        (int, UnitId)[] reinforcements)
    {
        var giver = new QuestGiver(MeterReader, meeting.Speaker(), offer) { DuringMission = Reminder };
        return new SideMission(Mission(number, site.Arena(), Build, Speakers.Of(MeterReader)), giver);

        MissionConfig Build(MissionLayout layout)
        {
            layout.Prop(layout.Props.Barrel, new(-9f, 0f, 5.5f));
            layout.Crate(new(9f, 0f, 5.5f), heading: 35f);
            var generators = generatorsAt.Select(
                x => layout.Squad(SpawnVariantType.Single, new(x, 0f, 5f), 180f, (1, GeneratorDefinition.Id)));
            return layout.Fight([.. generators, layout.Squad(SpawnVariantType.Circle, new(0f, 0f, 1f), 180f, guards)], reinforcements);
        }
    }
}
