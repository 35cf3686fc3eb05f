using System.Numerics;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Props;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Utilities.Coroutines;

namespace Skyline.Content.Missions.Campaign.Chain3Fog;

/// <summary>The antidote to the fog, for seven people who sleep on their feet in seven alleys.</summary>
internal sealed class KeepCool : MissionDefinition
{
    /// <summary>Metres from which the hero wakes them: he passes the ring there.</summary>
    private const float Attention = 10f;

    /// <summary>Each with the heading in which one gets there from the last.</summary>
    private static readonly (int Block, float Heading, UnitId Sleeper)[] Alleys =
    [
        (87, 90f, TownsfolkDefinition.Mother), (98, 0f, TownsfolkDefinition.MeterReader), (111, 0f, TownsfolkDefinition.Monk),
        (110, 270f, TownsfolkDefinition.Banker), (109, 270f, TownsfolkDefinition.Boy), (108, 270f, TownsfolkDefinition.Monk),
        (121, 0f, TownsfolkDefinition.Cook),
    ];

    private static readonly ParticleSettings Smoke = new()
    {
        Shape = EffectShape.Puff, Rate = 5f, Duration = 1f, IsLooping = true, Lifetime = (0.9f, 1.7f), Speed = (0.2f, 0.5f),
        Size = (0.3f, 0.7f), SizeCurve = Curve.Smooth((0f, 0.4f), (1f, 1f)), Spin = 40f, Wind = new Vector3(0f, 1.6f, 0f),
        Colors = new Gradient((0f, Color.Hex(0x2A2833)), (0.6f, Color.Hex(0x5A5764, 0.8f)), (1f, Color.Hex(0x8E8B96, 0f))),
    };

    private static readonly PropDefinition BurntSoup = new(static props =>
    {
        MeshLods pot = ErrandMeshes.SoupPot();
        return new Template<MeshRenderer>(nameof(BurntSoup), () =>
        {
            var soup = new SceneObject(nameof(BurntSoup)) { LocalScale = new(1.8f) };
            soup.Add(new ParticleEffect(Smoke));
            return soup.Add(new MeshRenderer(pot, props.Paint) { OutlineWidth = 0.014f }).Object;
        });
    });

    public override SpawnPointId Place => Places.LanternMarket.Arena();

    public override IndicatorType Indicator => IndicatorType.Delivery;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.StartPlayerBefore(DeliveryAssets.StartDistance, heading: 87f);
        layout.Prop(layout.Props.Barrel, new(-4f, 0f, 4f));
        layout.Prop(layout.Props.Barrel, new(-4.9f, 0f, 3.5f));
        layout.Prop(layout.Props.Barrel, new(-4.7f, 0f, 4.8f));
        layout.Crate(new(4.5f, 0f, 4f), heading: 25f);
        SpawnPointId[] stops = [.. Alleys.Select(static alley => Places.Alley(District.Chinatown, alley.Block))];
        Bystander sleeper = null!;
        foreach (var (stop, alley) in stops.Zip(Alleys))
        {
            // Past the ring, beside the way. The alleys' own points look east.
            var heading = alley.Heading - 90f;
            var spot = Vector3.Transform(new(1.8f, 0f, 4f), Maths.Euler(0f, heading, 0f));
            var isLast = stop == stops[^1];
            sleeper = layout.Sleeper(alley.Sleeper, spot, heading + 200f, isLast ? 0f : Attention);
            sleeper.Object.Add(new PlacedAtSpawnPoint(stop));
            sleeper.Accessory!.Require<Snoring>().Scale = isLast ? 1.2f : 2f;
        }

        // He has a pot on the fire.
        var pot = layout.Prop(layout.Props[BurntSoup], new(-4.6f, 0.29f, 2.9f));
        pot.Add(new PlacedAtSpawnPoint(stops[^1]));
        var goal = layout.Waypoint(new(-2.2f, 0f, 0.3f), heading: -45f, from: stops[^1]);
        layout.OnWin(
            () => sleeper.WaitAndStart(DeliveryAssets.HandOverTime, sleeper.React),
            new WinShot(Camera: new(-0.6f, 1.7f, 4f), Sight: new(-3.2f, 1.2f, 1.2f)) { Place = stops[^1] });
        layout.Call("awake", _ => sleeper.HasReacted);

        return DeliveryAssets.Timed(Place, seconds: 90f, [.. stops.SkipLast(1), goal]).Carrying(Cargo.CoolBox)
            .HandingOver(sleeper.Object, new(0f, 0.2f, 0.8f));
    }
}
