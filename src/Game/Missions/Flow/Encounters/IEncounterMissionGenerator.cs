using Skyline.Missions.Flow.Encounters.Database;

namespace Skyline.Missions.Flow.Encounters;

/// <summary>Places encounters.</summary>
public interface IEncounterMissionGenerator
{
    /// <summary>A random encounter of the closest free point at a fitting distance from the player; null if there is none.</summary>
    IMissionInfo? TryGenerate();

    IMissionInfo TryGenerate(EncounterMissionDatabaseEntity databaseEntity, EncounterPoint encounterPoint);
}
