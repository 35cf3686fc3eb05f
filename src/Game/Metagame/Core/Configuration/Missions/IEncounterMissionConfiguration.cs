using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Missions;

/// <summary>Reads when and where short missions appear around the player; metres and seconds.</summary>
public interface IEncounterMissionConfiguration
{
    float NewEncounterTimer { get; }

    float EncounterSkipTime { get; }

    float EncounterAcceptanceDistance { get; }

    float MinEncounterAppearanceDistance { get; }

    float MaxEncounterAppearanceDistance { get; }

    float EncounterSkipDistance { get; }

    float EncounterFailDistance { get; }

    int ShowInterstitialFromCampaignLevel { get; }

    int SpawnEncountersStartingFromLevel { get; }

    /// <summary>Whether an encounter gives way to missions of this type.</summary>
    bool CanSkipForCampaignMission(MissionType missionType);

    /// <summary>How near to such a mission an encounter gives way; -1 when it never does.</summary>
    float GetDistanceToCampaignMissionForSkip(MissionType missionType);
}
