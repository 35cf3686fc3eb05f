using System.Numerics;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.Enemies.Bosses.Dravmor;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Actions;
using Skyline.World.Registry;
using static Skyline.Content.City.Planning.District;

namespace Skyline.Content.Missions.Campaign.Chain6NightShift;

/// <summary>A parcel in four wrappings: somebody at each corner takes one off, and what is left is for Dravmor.</summary>
internal static class NightParcel
{
    private static readonly Vector3 AtHisFeet = new(0.1f, 0.2f, 0.75f);

    private static readonly (SpawnPointId Corner, UnitId Person)[] Stops =
    [
        (Places.Corner(Business, 71), TownsfolkDefinition.Cook), (Places.Corner(Business, 57), TownsfolkDefinition.Mother),
        (Places.Corner(Business, 43), TownsfolkDefinition.Courier),
    ];

    public static MissionConfig Build(MissionLayout layout)
    {
        List<DeliveryPointConfig> corners = [];
        foreach (var (index, (corner, kind)) in Stops.Index())
        {
            var person = layout.Recipient(kind, corner, person => AddWrapping(person, Cargo.Papers[index]));
            var name = $"Unwrapper{person.Id}";
            person.Add(new GameObjectRegistrar(name));
            corners.Add(new DeliveryPointConfig(layout.Stop(corner))
            {
                Indicators = [DeliveryAssets.Ring],
                PhaseCompleteActions = [new HandOverActionConfig(Cargo.Wrappers[index].Id, name, AtHisFeet)],
            });
        }

        var lastStop = new LastStop(layout, Places.Corner(Business, 55), DravmorDefinition.Id);
        var dravmor = lastStop.Recipient.Object;
        var toy = layout.Props.ToyBooth.Build();
        toy.SetParent(dravmor, keepWorld: false);
        toy.LocalPosition = AtHisFeet with { Y = 0f };
        toy.LocalScale = new Vector3(0.3f);
        toy.IsActive = false;
        var wrapping = AddWrapping(dravmor, Cargo.Papers[^1]);
        lastStop.OnDelivered(
            () =>
            {
                dravmor.Children.FirstOrDefault(static child => child.Name == Cargo.Wrappers[^1].Name)?.IsActive = false;
                toy.IsActive = true;
                wrapping.Play();
            },
            delay: 0.9f);
        layout.Call("parcel", _ => toy.IsActive);

        layout.StartPlayerBefore(DeliveryAssets.StartDistance, heading: 202f);
        var delivery = DeliveryAssets.Timed(Places.FerrySquare, seconds: 180f, lastStop.Goal).Carrying(Cargo.Wrappers[^1])
            .HandingOver(dravmor, AtHisFeet);
        return delivery with
        {
            SpawnPointIndicators = [Cargo.Wrappers[0].PickUp],
            DeliveryEquipment = [.. Cargo.Wrappers.Select(static wrapper => wrapper.Id)],
            PathPoints = [.. corners, .. delivery.PathPoints],
        };
    }

    private static ParticleEffect AddWrapping(SceneObject person, Color paper) =>
        new SceneObject("Wrapping", person) { LocalPosition = new(0f, 0.9f, 0.7f), LocalRotation = Maths.Euler(-90f, 0f, 0f) }
            .Add(new ParticleEffect(Paper(paper)) { PlaysOnEnable = false });

    private static ParticleSettings Paper(Color color) => new()
    {
        Shape = EffectShape.Shard, Burst = 46, Lifetime = (1.3f, 2.2f), Speed = (2.5f, 5.5f), Spread = 45f, Size = (0.16f, 0.34f),
        Gravity = 5f, Drag = 0.8f, Spin = 300f, Colors = new Gradient((0f, color), (1f, color)),
    };
}
