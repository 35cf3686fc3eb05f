using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Missions;

/// <summary>How near to a mission of some kind an encounter gives way to it.</summary>
public sealed class EncounterMissionSkipConfig
{
    public MissionType CampaignMissionType { get; set; }

    public float DistanceToCampaignMissionPoint { get; set; }
}
