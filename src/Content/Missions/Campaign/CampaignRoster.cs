using Skyline.Content.Missions.Shared;
using Skyline.Utilities.Collections;

namespace Skyline.Content.Missions.Campaign;

/// <summary>The campaign's missions in play order. At least one chain has to repeat: the campaign never ends.</summary>
public static class CampaignRoster
{
    public static ChainDefinition[] Create() =>
    [
        new("Parcel", LoopType.Any, [new NotYours()]),
    ];

    /// <summary>Played instead of the campaign while its database has debugging enabled.</summary>
    public static ChainDefinition[] CreateDebug() => [new("Debug", LoopType.Any, [new Sandbox()])];
}
