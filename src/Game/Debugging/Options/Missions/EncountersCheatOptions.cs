/*
 * Lets a developer pick an encounter of the current scene and then one of its points, by two
 * indexes that wrap round at both ends. The entry and the point are looked up anew at each use, so
 * after a scene change the same indexes select from the new scene's list. Spawning needs both and
 * runs as a task.
 */
using Skyline.Configuration;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Engine.Debugging;
using Skyline.Missions.Flow.Encounters;
using Skyline.Missions.Flow.Encounters.Database;
using Skyline.Services.Scenes;

namespace Skyline.Debugging.Options.Missions;

/// <summary>Spawns any encounter at any of its points, and wins it.</summary>
[DebugCategory("Encounters", 10)]
public sealed class EncountersCheatOptions(
    SignalBus signalBus, TaskPump tasks, ISceneService scenes, IEncounterMissionDatabase database, IEncounterMissionGenerator generator,
    IEncounterMissionService encounters) : ICheatOptions
{
    [DebugOption("Encounter template index")]
    public int Index
    {
        get;
        set
        {
            // The points belong to the entry, so another entry starts at its first point.
            field = Wrap(value, Entries.Count);
            MissionPointIndex = 0;
        }
    }

    [DebugOption("Encounter Template Name", 1)]
    public string EncounterTemplateName => $"{Entry?.MissionPrefab}";

    [DebugOption("Encounter mission point index", 2)]
    public int MissionPointIndex { get; set => field = Wrap(value, Entry?.MissionPointSet.Count ?? 0); }

    [DebugOption("Encounter Mission Point Name", 3)]
    public string EncounterMissionPointName => $"{Point?.PointId}";

    private IReadOnlyList<EncounterMissionDatabaseEntity> Entries =>
        database.HasEncounters(scenes.CurrentSceneId) ? database.Get(scenes.CurrentSceneId) : [];

    /// <summary>
    /// Null if the scene has no encounters, or if an index wrapped for a longer list is past the
    /// end of this one. The names are then empty and nothing is spawned.
    /// </summary>
    private EncounterMissionDatabaseEntity? Entry => Entries.ElementAtOrDefault(Index);

    private EncounterPoint? Point => Entry?.MissionPointSet.ElementAtOrDefault(MissionPointIndex);

    [DebugOption("Try spawn", 4)]
    public void TrySpawnEncounter()
    {
        if (Entry is { } entry && Point is { } point)
        {
            tasks.Run(encounters.CheatSpawn(generator.TryGenerate(entry, point)), $"Spawning the encounter {entry.Name}");
        }
    }

    [DebugOption("Complete", 5)]
    public void CompleteEncounter() => signalBus.Fire(new CompleteEncounterCheatSignal());

    /// <summary>
    /// With a count of 5, -1 gives 4 and 5 gives 0. The count is added because % keeps the sign of
    /// a negative index.
    /// </summary>
    private static int Wrap(int index, int count) => count == 0 ? 0 : (index % count + count) % count;
}
