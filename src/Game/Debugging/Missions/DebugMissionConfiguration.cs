/*
 * Describes in code the scene objects of a debug fight, so that no authored scene is needed. The
 * generator instantiates both templates and then fills in the position and the enemies. The
 * objects and the mission data are tied together by the generator's one id.
 */
using Skyline.Engine.Scenes;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Environments;
using Skyline.Missions.Phases.Spawning;
using Skyline.Missions.Phases.Waves;

namespace Skyline.Debugging.Missions;

/// <summary>What a debug fight is built from.</summary>
public sealed class DebugMissionConfiguration
{
    /// <summary>A fight of one wave with one squad, whose members are filled in.</summary>
    public Template<MissionEnvironment> MissionEnvironmentTemplate { get; } = new(DebugMissionGenerator.Id, static () =>
    {
        var root = new SceneObject(DebugMissionGenerator.Id);
        var squad = new SceneObject("Squad", root).Add(new ActionPoint());
        // The generator reaches for the first wave and its first action point, so both must exist
        // here.
        var wave = new WaveConfig { InstantSpawnOnPoints = true, ActionPoints = [squad] };
        root.Add(new MissionEnvironment { MissionConfig = new FightMissionConfig { Waves = [wave] } });
        return root;
    });

    public Template<SpawnPoint> SpawnPointTemplate { get; } = new("Debug mission point", static () =>
    {
        var root = new SceneObject("Debug mission point");
        // The key must equal the spawn point id that the generator writes into the mission data.
        root.Add(new SpawnPoint { Key = new SpawnPointId(DebugMissionGenerator.Id) });
        return root;
    });
}
