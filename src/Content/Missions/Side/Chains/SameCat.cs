using System.Numerics;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Talks;
using Skyline.Engine.Ui;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Actions;
using Skyline.Ui.Hud;
using Skyline.World.Interaction.Actions;
using static Skyline.Content.Characters.Townsfolk.TownsfolkDefinition;

namespace Skyline.Content.Missions.Side.Chains;

/// <summary>A boy's cat sits on ever higher roofs. There is no clock, and nobody can refuse him.</summary>
internal sealed class SameCat : SideChainDefinition
{
    private static readonly Talk Plea1 = new("Cat1", Talk.Says(Boy), Talk.Hero, Talk.Says(Boy));
    private static readonly Talk Plea2 = new("Cat2", Talk.Says(Boy), Talk.Hero, Talk.Says(Boy));
    private static readonly Talk Plea3 = new("Cat3", Talk.Hero, Talk.Says(Boy), Talk.Hero);
    private static readonly Talk Plea4 = new("Cat4", Talk.Hero, Talk.Says(Boy), Talk.Says(Boy));

    private static readonly Vector3 AtHisFeet = new(0.45f, 0.24f, 0.35f);

    public override string Id => "CatSavingSide";

    public override ChainType Type => ChainType.Finite;

    public override IndicatorType Indicator => IndicatorType.SideMissionSaveTheCat;

    public override Sprite CreatePicture() => SidePictures.Cat();

    public override IReadOnlyList<SideMission> CreateMissions() =>
    [
        Rescue(1, Places.LindenPark, Plea1, Places.Roof(104)),
        Rescue(2, Places.LindenPark, Plea2, Places.Roof(92)),
        Rescue(3, Places.LindenPark, Plea3, Places.Roof(105)),
        Rescue(4, Places.HeronTemple, Plea4, Places.CarpGarden.Arena()),
    ];

    private static DeliveryMissionConfig BringHome(SpawnPointId perch, SpawnPointId home) => new()
    {
        StartPoint = perch,
        SpawnPointIndicators = [Cargo.Cat.PickUp],
        DeliveryEquipment = [Cargo.Cat.Id],
        DetectDistance = DeliveryAssets.Reach,
        DisableProgressView = true,
        PathPoints =
        [
            new DeliveryPointConfig(home.Listener())
            {
                Indicators = [DeliveryAssets.Ring],
                PhaseCompleteActions =
                [
                    new MovePlayerToPointActionConfig(home.Listener()),
                    new HandOverActionConfig(Cargo.Cat.Id, Boy, AtHisFeet),
                    new SetAnimatorTriggerActionConfig(Boy, TownsfolkClips.Rejoice),
                ],
            },
        ],
    };

    private SideMission Rescue(int number, SpawnPointId home, Talk plea, SpawnPointId perch) => new(
        Mission(
            number, perch, layout =>
            {
                layout.OnWin(act: null, LastStop.HandOver(home.Listener()));
                return BringHome(perch, home);
            }, Speakers.Of(Boy)),
        new QuestGiver(Boy, home.Speaker(), plea) { Afterwards = static () => [new AcceptSideMissionAction()] });
}
