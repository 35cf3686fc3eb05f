namespace Skyline.Missions.Flow.Encounters;

/// <summary>Spawns short street missions near a player who roams freely, one at a time.</summary>
public interface IEncounterMissionService
{
    /// <summary>Spawns and updates encounters from now on, unless they are still locked.</summary>
    void StartSpawnProcess();

    void StopSpawnProcess();

    void SkipCurrentMission(EncounterSkipReason reason);

    void FailCurrentMission(EncounterFailReason reason);

    Task DestroyCurrentMission();

    /// <summary>Spawns one now, for the hero sense.</summary>
    Task<bool> TrySpawn();

    /// <summary>Replaces the current encounter with a mission that is already placed.</summary>
    Task CheatSpawn(IMissionInfo mission);
}
