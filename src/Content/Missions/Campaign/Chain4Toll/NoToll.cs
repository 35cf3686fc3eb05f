using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.Missions.Chases;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign.Chain4Toll;

/// <summary>A chase over two bridges, and the first for a hero with rockets.</summary>
internal sealed class NoToll : MissionDefinition
{
    public override SpawnPointId Place => Places.WillowGarden;

    public override IndicatorType Indicator => IndicatorType.ChaseCar;

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        var takings = layout.Props.Chases.Takings;
        Arrest.AddTo(layout, takings, TownsfolkDefinition.MeterReader, call: "receipt");
        return layout.Props.Chases.Create(takings, ChaseRoute.TwoBridges);
    }
}
