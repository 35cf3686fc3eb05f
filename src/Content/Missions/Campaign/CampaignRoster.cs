using Skyline.Content.Missions.Campaign.Chain1Parcel;
using Skyline.Content.Missions.Campaign.Chain2Wall;
using Skyline.Content.Missions.Campaign.Chain3Fog;
using Skyline.Content.Missions.Campaign.Chain4Toll;
using Skyline.Content.Missions.Campaign.Chain5Charter;
using Skyline.Content.Missions.Campaign.Chain6NightShift;
using Skyline.Content.Missions.Shared;
using Skyline.Utilities.Collections;

namespace Skyline.Content.Missions.Campaign;

/// <summary>The campaign's missions in play order. Side missions follow each chain, and the last one repeats for ever.</summary>
/// <remarks>
/// The bosses, in order: the Chairman (<see cref="OtherBusiness"/>), Biggy (<see cref="OverBudget"/>), Morgen (<see cref="SideEffects"/>),
/// Bastorn (<see cref="FullBoil"/>), Sirrowe (<see cref="Grounded"/>), Dravmor (<see cref="Refused"/>).
/// </remarks>
public static class CampaignRoster
{
    public static ChainDefinition[] Create() =>
    [
        new("Parcel", LoopType.FirstPassOnly,
        [
            new LateAgain(), new NotYours(), new Express(), new SmallChange(), new FinePrint(), new OtherBusiness(),
        ]),

        // Chinatown unlocks at the level of OtherBank: see its config.
        new("Wall", LoopType.FirstPassOnly,
        [
            new TopFloor(), new HeavyGoods(), new ThisWayUp(), new WrongVan(), new OverBudget(), new OtherBank(), new QuietPlease(),
        ]),
        new("Fog", LoopType.FirstPassOnly,
        [
            new WashingDay(), new PondLife(), new ClearHeads(), new KeepCool(), new FogWorks(), new SideEffects(),
        ]),
        new("Toll", LoopType.FirstPassOnly,
        [
            new NoToll(), new OffTheHook(), new ThinAir(), new Encore(), new Merger(), new FullBoil(),
        ]),
        new("Charter", LoopType.FirstPassOnly,
        [
            new Sender(), new Grounded(), new LastRound(), new AllHands(), new NotAtHome(), new Refused(), new SignHere(),

            // Before any odd jobs, so that the story's end leads straight on.
            NightShift.CreateFirst(),
        ]),
        new("NightShift", LoopType.RepeatOnly, NightShift.Create()),
    ];

    /// <summary>The campaign level at which a mission is played first.</summary>
    public static int LevelOf(string missionId) =>
        Create().SelectMany(static chain => chain.Missions).Index().First(mission => mission.Item.Id == missionId).Index + 1;

    /// <summary>Played instead of the campaign while its database has debugging enabled.</summary>
    public static ChainDefinition[] CreateDebug() => [new("Debug", LoopType.Any, [new Sandbox()])];
}
