using Skyline.Content.Missions.Shared;
using Skyline.Utilities.Collections;

namespace Skyline.Content.Missions.Campaign;

/// <summary>The campaign's missions in play order. At least one chain has to repeat: the campaign never ends.</summary>
public static class CampaignRoster
{
    public static ChainDefinition[] Create() =>
    [
        new("Parcel", LoopType.Any,
        [
            new NotYours(), new Express(), new SmallChange(), new TopFloor(), new ThisWayUp(),

            // Chinatown unlocks at this level: see its config.
            new OtherBank(), new QuietPlease(), new KeepCool(), new FogWorks(), new Merger(), new LastRound(),
        ]),
    ];

    /// <summary>Played instead of the campaign while its database has debugging enabled.</summary>
    public static ChainDefinition[] CreateDebug() => [new("Debug", LoopType.Any, [new Sandbox()])];
}
