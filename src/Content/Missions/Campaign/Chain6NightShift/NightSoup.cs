/*
 * Builds a timed soup delivery with three plain stops and a fourth made by LastStop. Build puts a
 * recipient with a spoon at each plain stop, then handles the last one by hand, because that
 * recipient also drives the call and the handover. The loop passes AddSteam itself to the layout,
 * while the last stop calls it at once and plays the effect on delivery.
 */
using System.Numerics;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using static Skyline.Content.City.Planning.District;

namespace Skyline.Content.Missions.Campaign.Chain6NightShift;

/// <summary>Soup for four night watchmen, who have brought their own spoons. The last one keeps the pot.</summary>
internal static class NightSoup
{
    private static readonly Vector3 AtFeet = new(0.1f, 0.25f, 0.75f);

    private static readonly SpawnPointId[] Stops = [Places.Bridge(2), Places.Corner(Chinatown, 84), Places.Corner(Chinatown, 96)];

    /// <summary>
    /// Each puff fades in over the first 15% of its life, then fades out while it grows from 0.4 of
    /// its size to full.
    /// </summary>
    private static readonly ParticleSettings Steam = new()
    {
        Shape = EffectShape.Glow, Burst = 9, Lifetime = (1f, 2f), Speed = (0.5f, 1.4f), Spread = 25f, Size = (0.3f, 0.6f),
        SizeCurve = Curve.Smooth((0f, 0.4f), (1f, 1f)),
        Colors = new Gradient((0f, Color.White.WithAlpha(0f)), (0.15f, Color.White.WithAlpha(0.7f)), (1f, Color.White.WithAlpha(0f))),
    };

    private static UnitId Watchman => TownsfolkDefinition.MeterReader;

    public static MissionConfig Build(MissionLayout layout)
    {
        foreach (var stop in Stops)
        {
            layout.Recipient(Watchman, stop, AddSteam).Hold(layout.Props.Spoon);
        }

        var lastStop = new LastStop(layout, Places.Corner(Chinatown, 109), Watchman);
        var gourmet = lastStop.Recipient;
        gourmet.Object.Hold(layout.Props.Spoon);
        lastStop.OnDelivered(AddSteam(gourmet.Object).Play);
        layout.Call("soup", _ => gourmet.HasReacted);
        layout.StartPlayerBefore(DeliveryAssets.StartDistance, heading: 95f);
        // The goal comes after the three in Stops, so the route has four stops and ends at the
        // recipient of the handover.
        return DeliveryAssets.Timed(Places.FerrySquare, seconds: 100f, [.. Stops.Select(layout.Stop), lastStop.Goal])
            .Carrying(Cargo.Soup).HandingOver(gourmet.Object, AtFeet);
    }

    /// <summary>
    /// With PlaysOnEnable off, no steam shows until Play is called.
    /// </summary>
    private static ParticleEffect AddSteam(SceneObject person) =>
        new SceneObject("Steam", person) { LocalPosition = new(0f, 0.9f, 0.7f), LocalRotation = Maths.Euler(-90f, 0f, 0f) }
            .Add(new ParticleEffect(Steam) { PlaysOnEnable = false });
}
