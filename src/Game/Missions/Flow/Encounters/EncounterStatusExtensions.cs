using static Skyline.Missions.Flow.EncounterAnalyticStatus;

namespace Skyline.Missions.Flow.Encounters;

/// <summary>Converts between an encounter's reasons, its detailed status and its plain one.</summary>
public static class EncounterStatusExtensions
{
    public static EncounterStatus ToEncounterStatus(this EncounterAnalyticStatus status) => status switch
    {
        Initialize => EncounterStatus.Initialize,
        ActiveByTimer or ActiveByHeroSense => EncounterStatus.Active,
        Accept => EncounterStatus.Accept,
        SkipByDistance or SkipByTime or SkipByCampaignMissionConflict or SkipBySideMissionConflict => EncounterStatus.Skip,
        FailByDistance or FailByDeath or FailByCampaignMissionConflict or FailBySideMissionConflict => EncounterStatus.Fail,
        Complete => EncounterStatus.Complete,
        _ => throw CannotConvert(status, nameof(EncounterStatus)),
    };

    public static EncounterAnalyticStatus ToEncounterAnalyticStatus(this EncounterFailReason reason) => reason switch
    {
        EncounterFailReason.CampaignMissionConflict => FailByCampaignMissionConflict,
        EncounterFailReason.SideMissionConflict => FailBySideMissionConflict,
        EncounterFailReason.HeroDeath => FailByDeath,
        _ => throw CannotConvert(reason, nameof(EncounterAnalyticStatus)),
    };

    public static EncounterAnalyticStatus ToEncounterAnalyticStatus(this EncounterSkipReason reason) => reason switch
    {
        EncounterSkipReason.CampaignMissionConflict => SkipByCampaignMissionConflict,
        EncounterSkipReason.SideMissionConflict => SkipBySideMissionConflict,
        _ => throw CannotConvert(reason, nameof(EncounterAnalyticStatus)),
    };

    private static NotImplementedException CannotConvert(Enum value, string target) =>
        new($"Can't convert {value.GetType().Name} {value} to {target}");
}
