using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign;

/// <summary>The antidote has to stay in the shade, so its way leads through the alleys.</summary>
internal sealed class KeepCool : MissionDefinition
{
    private static readonly int[] Alleys = [87, 98, 111, 110, 109, 108, 121];

    public override SpawnPointId Place => Places.LanternMarket.Arena();

    public override IndicatorType Indicator => IndicatorType.Delivery;

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.Prop(layout.Props.Barrel, new(-4f, 0f, 4f));
        layout.Prop(layout.Props.Barrel, new(-4.9f, 0f, 3.5f));
        layout.Prop(layout.Props.Barrel, new(-4.7f, 0f, 4.8f));
        layout.Crate(new(4.5f, 0f, 4f), heading: 25f);
        return DeliveryAssets.Timed(Place, seconds: 95f, [.. Alleys.Select(static block => Places.Alley(District.Chinatown, block))]) with
        {
            SpawnPointIndicators = [Cargo.CoolBox.PickUp],
            DeliveryEquipment = [Cargo.CoolBox.Id],
        };
    }
}
