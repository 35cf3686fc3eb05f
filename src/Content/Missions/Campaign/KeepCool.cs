/*
 * Builds a timed delivery to seven alleys, each with a sleeper waiting. The Alleys table drives it
 * all: Build turns its blocks into stops, pairs each stop with its row to place the sleeper, and
 * hands the same stops to the delivery. Only the last sleeper is tied to the win.
 */
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Campaign;

/// <summary>The antidote to the fog, for seven people who sleep on their feet in seven alleys.</summary>
internal sealed class KeepCool : MissionDefinition
{
    /// <summary>They smell it from afar.</summary>
    private const float Attention = 16f;

    /// <summary>
    /// The order of rows is the order of stops, and the last row is the one shown on winning.
    /// Blocks must differ, since Build finds the last stop by comparing values; characters may
    /// repeat, as Monk does.
    /// </summary>
    private static readonly (int Block, UnitId Sleeper)[] Alleys =
    [
        (87, TownsfolkDefinition.Mother), (98, TownsfolkDefinition.MeterReader), (111, TownsfolkDefinition.Monk),
        (110, TownsfolkDefinition.Banker), (109, TownsfolkDefinition.Boy), (108, TownsfolkDefinition.Monk),
        (121, TownsfolkDefinition.Cook),
    ];

    public override SpawnPointId Place => Places.LanternMarket.Arena();

    public override IndicatorType Indicator => IndicatorType.Delivery;

    public override CompleteScreenType RewardScreen => CompleteScreenType.Cases;

    protected internal override MissionConfig Build(MissionLayout layout)
    {
        layout.Prop(layout.Props.Barrel, new(-4f, 0f, 4f));
        layout.Prop(layout.Props.Barrel, new(-4.9f, 0f, 3.5f));
        layout.Prop(layout.Props.Barrel, new(-4.7f, 0f, 4.8f));
        layout.Crate(new(4.5f, 0f, 4f), heading: 25f);
        SpawnPointId[] stops = [.. Alleys.Select(static alley => Places.Alley(District.Chinatown, alley.Block))];
        foreach (var (stop, alley) in stops.Zip(Alleys))
        {
            var sleeper = layout.Sleeper(alley.Sleeper, new(1.5f, 0f, 0f), heading: 270f, Attention);
            // The sleepers share one offset, so it is the stop given here that tells them apart.
            sleeper.Object.Add(new Stationed(stop));
            // A second row with the last row's block would pass this test too and register another
            // win reaction.
            if (stop == stops[^1])
            {
                layout.OnWin(sleeper.React, sight: sleeper.Object);
            }
        }

        // The delivery gets its time and stops from Timed; the with expression then replaces only
        // the pick-up indicator and the equipment, so that the cool box is carried.
        return DeliveryAssets.Timed(Place, seconds: 90f, stops) with
        {
            SpawnPointIndicators = [Cargo.CoolBox.PickUp],
            DeliveryEquipment = [Cargo.CoolBox.Id],
        };
    }
}
