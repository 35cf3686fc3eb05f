namespace Skyline.Missions.Flow.Encounters.Database;

/// <summary>An encounter and one of its points.</summary>
public sealed record EncounterCandidate(EncounterMissionDatabaseEntity Entity, EncounterPoint Point);
