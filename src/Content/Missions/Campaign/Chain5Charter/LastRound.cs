using Skyline.Content.City;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign.Chain5Charter;

/// <summary>The longest delivery: knitting for the arches of all five bridges, from south to north.</summary>
internal sealed class LastRound : MissionDefinition
{
    public override SpawnPointId Place => Places.HeronTemple.Arena();

    public override IndicatorType Indicator => IndicatorType.Delivery;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.StartPlayerBefore(DeliveryAssets.StartDistance, heading: 210f);
        layout.Crate(new(-4.5f, 0f, 4f), heading: 15f);
        layout.Crate(new(4.5f, 0f, 4f), heading: 70f);
        var round = DeliveryAssets.Timed(Place, seconds: 150f, [.. Enumerable.Range(0, 5).Select(Places.Arch)]).Carrying(Cargo.Wool);

        // Down the canal, over all of them.
        layout.OnWin(
            null, new WinShot(Camera: new(0f, 18f, 130f), Sight: new(0f, 3.2f, 0f)) { FieldOfView = 17f, Place = Places.Arch(4) });
        return round with
        {
            DetectDistance = KnittedArch.Reach,
            PathPoints =
            [
                .. round.PathPoints.Select(static (stop, bridge) => stop with
                {
                    Indicators = [.. stop.Indicators, KnittedArch.Marker(bridge)],
                }),
            ],
        };
    }
}
