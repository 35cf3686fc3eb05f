using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Cinematics;

namespace Skyline.Content.Cutscenes.Shared;

/// <summary>One authored cutscene. Its class name is its id, and its lines are the phrases "cutscene.Id.line".</summary>
public abstract class CutsceneDefinition
{
    /// <summary>
    /// Seconds by which a mission is won before its closing cutscene ends. The results open only 3 s after the win, and nobody is to wait
    /// so long before a picture in which nothing happens any more.
    /// </summary>
    internal const float WonBeforeEnd = 1.8f;

    public virtual GameObjectAssetId AssetId => new($"Cutscene.{GetType().Name}");

    /// <summary>The step of a mission that plays it.</summary>
    public TimelineCutscenePhaseConfig Phase => new(AssetId)
    {
        CameraResetRequired = true, CompletePhaseLoop = Ending is not null, TimeUntilMissionCompletion = Ending - WonBeforeEnd ?? 0f,
    };

    /// <summary>For a cutscene that ends a mission: its seconds, after which the last picture stays until the results cover it.</summary>
    internal virtual float? Ending => null;

    /// <summary>The origin of its positions; null for a cutscene that plays wherever the hero is.</summary>
    internal abstract SpawnPointId? Place { get; }

    /// <summary>Casts the actors and lists the shots. Called anew each time the cutscene is loaded.</summary>
    internal abstract void Direct(ShotList scene);
}
