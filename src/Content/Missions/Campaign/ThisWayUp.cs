using System.Numerics;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.City.Lighting;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Actions;
using Skyline.Ui.Hud;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Lighting;
using Skyline.World.Registry;

namespace Skyline.Content.Missions.Campaign;

/// <summary>A fragile parcel goes from roof to roof in the evening, above streets that are watched.</summary>
internal sealed class ThisWayUp : MissionDefinition
{
    private const string Recipient = "Recipient";

    private static readonly Vector3 AtHisFeet = new(0f, 0.2f, 0.7f);

    private static readonly ParticleSettings Pieces = new()
    {
        Shape = EffectShape.Dot, Burst = 90, Lifetime = (1.6f, 2.4f), Speed = (4f, 8.5f), Spread = 40f, Size = (0.12f, 0.2f), Gravity = 9f,
        Spin = 400f, Colors = new Gradient((0f, Color.Hex(0x63C8FF)), (0.4f, Color.Hex(0x7CC24A)), (1f, Color.Hex(0xD9483B))),
    };

    private const int LastRoof = 107;
    private static readonly int[] Roofs = [103, 116, 117, 118, 119, 106];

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
        foreach (var (from, to) in Streets)
        {
            var middle = (from + to) * 0.5f;
            layout.Props.FlyingEye((from, middle)).SetParent(layout.Root);
            layout.Props.FlyingEye((to, middle)).SetParent(layout.Root);
        }

        var goal = layout.Waypoint(new(2.1f, 0f, 14.1f), heading: -45f, from: Places.Roof(LastRoof));
        var recipient = layout.Person(TownsfolkDefinition.Banker, new(-0.2f, 0f, 16.4f), heading: 135f);
        recipient.Add(new GameObjectRegistrar(Recipient));
        recipient.Add(new Stationed(Places.Roof(LastRoof)));
        var unpacking = recipient.Add(new Bystander(TownsfolkClips.Beckon, TownsfolkClips.Despair)
        {
            Period = 3f,
            Flourish = new SceneObject("Pieces", recipient) { LocalPosition = AtHisFeet, LocalRotation = Maths.Euler(-90f, 0f, 0f) }
                .Add(new ParticleEffect(Pieces) { PlaysOnEnable = false }),
        });
        var view = layout.Marker("View", new(2.1f, 0f, 14.1f), heading: -45f);
        view.Add(new Stationed(Places.Roof(LastRoof)));
        Outlook.AddTo(view, new(2.6f, 1.7f, -3.6f), pitch: 6f, heading: -22f, fieldOfView: 50f);
        var isUnpacked = false;
        layout.OnWin(() => unpacking.WaitAndStart(1.1f, () =>
        {
            unpacking.React();
            isUnpacked = true;
        }));
        layout.Call(1, _ => isUnpacked);

        var delivery = DeliveryAssets.Timed(Place, seconds: 165f, [.. Roofs.Select(Places.Roof), goal]);
        return delivery with
        {
            PathPoints =
            [
                .. delivery.PathPoints.SkipLast(1), delivery.PathPoints[^1] with
                {
                    PhaseCompleteActions =
                        [new MovePlayerToPointActionConfig(goal), new HandOverActionConfig(Cargo.Parcel.Id, Recipient, AtHisFeet)],
                },
            ],
        };
    }
}
