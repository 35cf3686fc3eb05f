using Skyline.Content.City;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign;

/// <summary>The longest delivery: from the temple to the southernmost bridge, then up the canal over all five.</summary>
internal sealed class LastRound : MissionDefinition
{
    public override SpawnPointId Place => Places.HeronTemple.Arena();

    public override IndicatorType Indicator => IndicatorType.Delivery;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.Crate(new(-4.5f, 0f, 4f), heading: 15f);
        layout.Crate(new(4.5f, 0f, 4f), heading: 70f);
        return DeliveryAssets.Timed(Place, seconds: 210f, [.. Enumerable.Range(0, 5).Select(Places.Bridge)]);
    }
}
