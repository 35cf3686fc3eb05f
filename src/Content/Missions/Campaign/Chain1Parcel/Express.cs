using System.Numerics;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Actions;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign.Chain1Parcel;

/// <summary>The first delivery teaches the zip: four lamps along an avenue, then a roof, each straight ahead of the one before.</summary>
internal sealed class Express : MissionDefinition
{
    /// <summary>From the mission's place, which is in the north of the avenue.</summary>
    private static readonly Vector3[] Rings =
    [
        new(-2.2f, 5.9f, -30.1f), new(-2.2f, 5.9f, -60.1f), new(-2.2f, 5.9f, -90.1f), new(-2.2f, 5.9f, -146.1f), new(1.4f, 17f, -195.1f),
    ];

    /// <summary>Where he stands at the end: on the roof, beside the last ring.</summary>
    private static readonly Vector3 Finish = new(2.1f, 17f, -195.1f);

    /// <summary>On down the avenue, as the player looks when the next mission begins.</summary>
    private const float FinishHeading = 187f;

    public override SpawnPointId Place => Places.Corner(District.Business, 94);

    public override IndicatorType Indicator => IndicatorType.Delivery;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.StartPlayerBefore(DeliveryAssets.StartDistance, heading: 180f);
        layout.Prop(UpcomingRings.CreateTemplate(Rings), Vector3.Zero);
        layout.OnWin(
            null,
            new WinShot(Camera: new(1.6f, 18.7f, -199.4f), Sight: new(1.2f, 18.2f, -195.1f), Hero: (Finish, FinishHeading))
            {
                Move = TownsfolkClips.Rejoice,
            });

        var delivery = DeliveryAssets.Timed(Place, seconds: 60f, [.. Rings.Select(position => layout.Waypoint(position))]).Zipping();
        return delivery with
        {
            // Whoever swings past a ring or runs below it has reached it too.
            DetectDistance = 7f,
            PathPoints =
            [
                .. delivery.PathPoints.SkipLast(1), delivery.PathPoints[^1] with
                {
                    // The win would else cut his flight short of the roof.
                    PhaseCompleteActions = [new MovePlayerToPointActionConfig(layout.Waypoint(Finish, FinishHeading))],
                },
            ],
        };
    }
}
