using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign.Chain1Parcel;

/// <summary>The first delivery teaches the zip: two lamps, the clock tower and two roof edges, each in reach of the last.</summary>
internal sealed class Express : MissionDefinition
{
    public override SpawnPointId Place => Places.FerrySquare;

    public override IndicatorType Indicator => IndicatorType.Delivery;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.StartPlayerBefore(20f, heading: 80f);
        layout.Prop(layout.Props.Barrier, new(-4.5f, 0f, 3f), heading: 20f);
        layout.Crate(new(4f, 0f, 3.5f), heading: 15f);
        var delivery = DeliveryAssets.Timed(
            Place,
            seconds: 60f,
            layout.Waypoint(new(32f, 5.9f, 13.8f)),
            // Not in the first lamp's row, whose lamps would compete for the aim.
            layout.Waypoint(new(37.6f, 5.9f, 39.5f)),
            layout.Waypoint(new(-2.2f, 27f, 66f)),
            layout.Waypoint(new(-0.7f, 42.6f, 101.4f)),
            // Lower than the one before, or the next mission would open with a view into the sky.
            layout.Waypoint(new(-13.1f, 38.9f, 101.4f)));

        layout.OnWin(
            null,
            new WinShot(Camera: new(-9.4f, 41.6f, 99.8f), Sight: new(-13.3f, 39.8f, 101.2f), Hero: (new(-13.1f, 38.9f, 101.4f), 112f))
            {
                Move = TownsfolkClips.Rejoice,
            });

        return delivery;
    }
}
