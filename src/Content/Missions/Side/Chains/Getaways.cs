using Skyline.Content.City;
using Skyline.Content.Missions.Chases;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Ui;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Flow.Types;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Side.Chains;

/// <summary>Cars flee along the avenues, for ever.</summary>
internal sealed class Getaways : SideChainDefinition
{
    public override string Id => "CarChaseSide";

    public override ChainType Type => ChainType.Infinite;

    public override IndicatorType Indicator => IndicatorType.SideMissionCarChase;

    public override Sprite CreatePicture() => SidePictures.Car();

    public override IReadOnlyList<SideMission> CreateMissions() =>
    [
        new(Mission(1, Places.MeridianPlaza, static layout => Chase(layout, layout.Props.Chases.Van, ChaseRoute.WestAvenues))),
        new(Mission(2, Places.LindenPark, static layout => Chase(layout, layout.Props.Chases.Coupe, ChaseRoute.NorthAvenues))),
        new(Mission(3, Places.ExchangeCourt, static layout => Chase(layout, layout.Props.Chases.Coupe, ChaseRoute.ExchangeAvenues))),
    ];

    private static ChaseCarMissionConfig Chase(MissionLayout layout, Getaway car, ChaseRoute route) =>
        layout.Props.Chases.Create(car, route);
}
