namespace Skyline.Missions.Flow.Encounters;

/// <summary>Provides the encounter that stands in the city; both values are null without one.</summary>
public interface IEncounterMissionInfoProvider
{
    IMissionInfo? CurrentMissionInfo { get; }

    EncounterStatus? CurrentEncounterStatus { get; }
}
