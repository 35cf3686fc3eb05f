using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Missions.Campaign;

/// <summary>A fragile parcel goes from roof to roof in the evening, above streets that are watched.</summary>
internal sealed class ThisWayUp : MissionDefinition
{
    private static readonly int[] Roofs = [103, 116, 117, 118, 119, 106, 107];

    /// <summary>All that lie between those roofs.</summary>
    private static readonly (Vector2 From, Vector2 To)[] Streets =
    [
        (new(-390f, 312f), new(-180f, 312f)), (new(-170f, 312f), new(30f, 312f)), (new(-285f, 405f), new(-285f, 215f)),
        (new(-175f, 405f), new(-175f, 215f)), (new(-70f, 215f), new(-70f, 405f)), (new(35f, 215f), new(35f, 405f)),
    ];

    public override SpawnPointId Place => Places.Roof(104);

    public override IndicatorType Indicator => IndicatorType.Delivery;

    protected internal override Palette ChooseLight(CityPalettes palettes) => palettes.Evening;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.Crate(new(5f, 0f, 2f), heading: 10f);
        layout.Crate(new(5.4f, 0f, 3.4f), heading: 35f);
        layout.Prop(layout.Props.Barrel, new(1f, 0f, 5.5f));
        Array.ForEach(Streets, street => layout.Props.FlyingEye(street).SetParent(layout.Root));
        return DeliveryAssets.Timed(Place, seconds: 135f, [.. Roofs.Select(Places.Roof)]);
    }
}
