using System.Numerics;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Missions.Campaign.Chain2Wall;

/// <summary>A fragile parcel goes from roof to roof in the evening.</summary>
internal sealed class ThisWayUp : MissionDefinition
{
    private static readonly Vector3 AtHisFeet = new(0f, 0.2f, 0.7f);

    /// <summary>The colours of the jigsaw.</summary>
    private static readonly Color[] Colors = [Color.Hex(0x63C8FF), Color.Hex(0x7CC24A), Color.Hex(0xD9483B), Color.Hex(0xFFC531)];

    private const int LastRoof = 107;
    private static readonly int[] Roofs = [103, 116, 117, 118, 119, 106];

    public override SpawnPointId Place => Places.Roof(104);

    public override IndicatorType Indicator => IndicatorType.Delivery;

    protected internal override Palette ChooseLight(CityPalettes palettes) => palettes.Evening;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.StartPlayerBefore(DeliveryAssets.StartDistance, heading: 263f);
        layout.Crate(new(5f, 0f, 2f), heading: 10f);
        layout.Crate(new(5.4f, 0f, 3.4f), heading: 35f);
        layout.Prop(layout.Props.Barrel, new(1f, 0f, 5.5f));

        var goal = layout.Waypoint(new(2.1f, 0f, 14.1f), heading: -45f, from: Places.Roof(LastRoof));
        var recipient = layout.Person(TownsfolkDefinition.Banker, new(-0.2f, 0f, 16.4f), heading: 135f);
        recipient.Add(new PlacedAtSpawnPoint(Places.Roof(LastRoof)));
        var unpacking = recipient.Add(new Bystander(TownsfolkClips.Beckon, TownsfolkClips.Despair) { Period = 3f });
        var parcel = new SceneObject("Pieces", recipient) { LocalPosition = AtHisFeet, LocalRotation = Maths.Euler(-90f, 0f, 0f) };
        var floor = new SceneObject("Floor", recipient) { LocalPosition = AtHisFeet with { Y = 0.04f } };
        ParticleEffect[] pieces =
        [
            .. Colors.Select(color => parcel.Add(new ParticleEffect(Pieces(color)) { PlaysOnEnable = false })),
            .. Colors.Select(color => floor.Add(new ParticleEffect(Landed(color)) { PlaysOnEnable = false })),
        ];
        layout.OnWin(
            () => unpacking.WaitAndStart(DeliveryAssets.HandOverTime, () =>
            {
                unpacking.React();
                Array.ForEach(pieces, static piece => piece.Play());
                recipient.Children.FirstOrDefault(static child => child.Name == Cargo.Parcel.Name)?.IsActive = false;
            }),
            new WinShot(Camera: new(4f, 1.6f, 19.1f), Sight: new(0.9f, 1f, 15.2f)) { FieldOfView = 42f, Place = Places.Roof(LastRoof) });
        layout.Call("unpacked", _ => unpacking.HasReacted);

        return DeliveryAssets.Timed(Place, seconds: 180f, [.. Roofs.Select(Places.Roof), goal])
            .HandingOver(recipient, AtHisFeet);
    }

    /// <summary>Appear on the ground once the first flying pieces have come down.</summary>
    private static ParticleSettings Landed(Color color) => new()
    {
        Shape = EffectShape.Shard, Rate = 22f, Duration = 1.2f, Lifetime = (8f, 8f), Speed = (0f, 0f), Radius = 1.9f, VerticalSpread = 0f,
        IsFlat = true, Size = (0.14f, 0.26f), SizeCurve = Curve.Linear((0f, 0f), (0.1f, 0f), (0.101f, 1f)),
        Colors = new Gradient((0f, color), (1f, color)),
    };

    private static ParticleSettings Pieces(Color color) => new()
    {
        Shape = EffectShape.Shard, Burst = 32, Lifetime = (1.8f, 2.6f), Speed = (3f, 8.5f), Spread = 38f, Size = (0.14f, 0.26f),
        Gravity = 7f, Spin = 400f, Colors = new Gradient((0f, color), (1f, color)),
    };
}
