using System.Numerics;
using Skyline.Content.City;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Talks;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Resources;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using static Skyline.Content.Characters.Townsfolk.TownsfolkDefinition;
using static Skyline.Content.City.Planning.District;

namespace Skyline.Content.Missions.Side.Chains;

/// <summary>A cook's soup has to arrive before it cools, for ever.</summary>
internal sealed class StillHot : SideChainDefinition
{
    /// <summary>What the cook pays for punctuality. He names the sum himself.</summary>
    private static readonly Cash Extra = new(100);

    private static readonly Vector3 AtFeet = new(0.1f, 0.25f, 0.75f);

    private static readonly Talk Offer1 = new("Soup1", Talk.Says(Cook), Talk.Offer(Cook));
    private static readonly Talk Offer2 = new("Soup2", Talk.Says(Cook), Talk.Offer(Cook));
    private static readonly Talk Offer3 = new("Soup3", Talk.Says(Cook), Talk.Offer(Cook));
    private static readonly Talk Offer4 = new("Soup4", Talk.Says(Cook), Talk.Offer(Cook));

    public override string Id => "DeliverySide";

    public override ChainType Type => ChainType.Infinite;

    public override IndicatorType Indicator => IndicatorType.SideMissionDelivery;

    public override Sprite CreatePicture() => SidePictures.Soup();

    public override IReadOnlyList<SideMission> CreateMissions() =>
    [
        Round(1, Places.MeridianPlaza, Offer1, seconds: 50f,
            Places.Corner(Business, 56), Places.Corner(Business, 57), Places.Corner(Business, 70)),
        Round(2, Places.FerrySquare, Offer2, seconds: 90f,
            Places.Alley(Business, 82), Places.Alley(Business, 93), Places.Roof(94)),
        Round(3, Places.TinkersGreen, Offer3, seconds: 50f, Places.Roof(14), Places.Roof(15), Places.Roof(16)),
        Round(4, Places.LanternMarket, Offer4, seconds: 90f,
            Places.Alley(Chinatown, 74), Places.Alley(Chinatown, 61), Places.Alley(Chinatown, 47), Places.Bridge(1)),
    ];

    private SideMission Round(int number, SpawnPointId kitchen, Talk offer, float seconds, params SpawnPointId[] tables) => new(
        Mission(number, kitchen, layout => Deliver(layout, kitchen, seconds, tables), Speakers.Of(Cook)),
        new QuestGiver(Cook, kitchen.Speaker(), offer));

    /// <summary>The guest at the last table keeps the pot.</summary>
    private static DeliveryMissionConfig Deliver(MissionLayout layout, SpawnPointId kitchen, float seconds, SpawnPointId[] tables)
    {
        var lastTable = new LastStop(layout, tables[^1], Banker);
        lastTable.OnDelivered();
        layout.Call("hot", static progress => progress.IsWon);
        var delivery = DeliveryAssets.Timed(kitchen, seconds, [.. tables.SkipLast(1).Select(layout.Stop), lastTable.Goal]).Carrying(Cargo.Soup);
        return delivery.HandingOver(lastTable.Recipient.Object, AtFeet) with { SuccessDeliveryRewards = [Extra] };
    }
}
