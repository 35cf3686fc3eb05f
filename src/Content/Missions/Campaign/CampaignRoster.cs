using Skyline.Content.Missions.Shared;
using Skyline.Utilities.Collections;

namespace Skyline.Content.Missions.Campaign;

/// <summary>The campaign's missions in play order. At least one chain has to repeat: the campaign never ends.</summary>
public static class CampaignRoster
{
    public static ChainDefinition[] Create() =>
    [
        new("Parcel", LoopType.FirstPassOnly,
        [
            // 1
            new LateAgain(),
            // 2
            new NotYours(),
            // 3
            new Express(),
            // 4
            new SmallChange(),
            // 5
            new FinePrint(),
            // 6
            new OtherBusiness(),
        ]),
        new("Wall", LoopType.FirstPassOnly,
        [
            // 7
            new TopFloor(),
            // 8
            new HeavyGoods(),
            // 9
            new ThisWayUp(),
            // 10
            new WrongVan(),
            // 11
            new OverBudget(),
            // 12
            new OtherBank(),
            // 13
            new QuietPlease(),
        ]),
        new("Fog", LoopType.FirstPassOnly,
        [
            // 14
            new WashingDay(),
            // 15
            new PondLife(),
            // 16
            new ClearHeads(),
            // 17
            new KeepCool(),
            // 18
            new FogWorks(),
            // 19
            new SideEffects(),
        ]),
        new("Toll", LoopType.FirstPassOnly,
        [
            // 20
            new NoToll(),
            // 21
            new OffTheHook(),
            // 22
            new ThinAir(),
            // 23
            new Encore(),
            // 24
            new Merger(),
            // 25
            new FullBoil(),
        ]),
        new("Charter", LoopType.FirstPassOnly,
        [
            // 26
            new Sender(),
            // 27
            new Grounded(),
            // 28
            new LastRound(),
            // 29
            new AllHands(),
            // 30
            new NotAtHome(),
            // 31
            new Refused(),
            // 32
            new SignHere(),
        ]),
        new("NightShift", LoopType.RepeatOnly, NightShift.Create()),
    ];

    /// <summary>Played instead of the campaign while its database has debugging enabled.</summary>
    public static ChainDefinition[] CreateDebug() => [new("Debug", LoopType.Any, [new Sandbox()])];
}
