using Skyline.Content.City;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Talks;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.World.Interaction.Actions;
using static Skyline.Content.Characters.Townsfolk.TownsfolkDefinition;

namespace Skyline.Content.Missions.Side.Chains;

/// <summary>Gromdar's mother asks for her son; until he has joined the squad, whoever came will do.</summary>
internal sealed class MothersErrands : SideChainDefinition
{
    private static readonly UnitId Son = new("Gromdar");
    private static readonly Talk Offer1 = new("Mother1", Talk.Says(Mother), Talk.Offer(Mother));
    private static readonly Talk Offer2 = new("Mother2", Talk.Says(Mother), Talk.Offer(Mother));

    public override string Id => "TestSideMissionGromdar";

    public override ChainType Type => ChainType.Finite;

    public override IndicatorType Indicator => IndicatorType.SideMissionFight;

    public override Sprite CreatePicture() => SidePictures.Knitting();

    public override IReadOnlyList<SideMission> CreateMissions() =>
    [
        Errand(1, Offer1, Places.FerrySquare, [(5, ThugDefinition.Red)], [(4, ThugDefinition.Blue)]),
        Errand(2, Offer2, Places.LindenPark, [(4, ThugDefinition.Green), (1, JockDefinition.City)], [(4, ThugDefinition.Red)]),
    ];

    private SideMission Errand(int number, Talk offer, SpawnPointId place, (int, UnitId)[] louts, (int, UnitId)[] reinforcements)
    {
        var giver = new QuestGiver(Mother, Places.FerrySquare.Speaker(), offer) { Afterwards = static () => [new ChangePlayerAction(Son)] };
        return new SideMission(Mission(number, place.Arena(), Build, Speakers.Of(Mother)), giver);

        MissionConfig Build(MissionLayout layout)
        {
            layout.Prop(layout.Props.TollSpeaker, new(0f, 0f, 8f), heading: 180f);
            layout.Crate(new(-6f, 0f, 7f), heading: 10f);
            layout.Crate(new(6f, 0f, 7f), heading: 40f);
            layout.Crate(new(7.4f, 0f, 7.4f), heading: 70f);
            return layout.Fight(louts, reinforcements);
        }
    }
}
