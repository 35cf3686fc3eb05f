using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Missions;

/// <summary>The distance to a mission type within which an encounter is skipped.</summary>
public sealed class EncounterMissionSkipConfig
{
    public MissionType CampaignMissionType { get; set; }

    public float DistanceToCampaignMissionPoint { get; set; }
}
