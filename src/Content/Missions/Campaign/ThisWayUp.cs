using Skyline.Content.City;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign;

/// <summary>A fragile parcel goes from roof to roof, up and down, across the north of the business district.</summary>
internal sealed class ThisWayUp : MissionDefinition
{
    private static readonly int[] Roofs = [103, 116, 117, 118, 119, 106, 107];

    public override SpawnPointId Place => Places.Roof(104);

    public override IndicatorType Indicator => IndicatorType.Delivery;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.Crate(new(5f, 0f, 2f), heading: 10f);
        layout.Crate(new(5.4f, 0f, 3.4f), heading: 35f);
        layout.Prop(layout.Props.Barrel, new(1f, 0f, 5.5f));
        return DeliveryAssets.Timed(Place, seconds: 140f, [.. Roofs.Select(Places.Roof)]);
    }
}
