using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Cutscenes;

/// <summary>Loads, plays and destroys cutscenes, one at a time.</summary>
public interface ICutsceneManager
{
    /// <summary>Raised after a cutscene has ended by itself and has been destroyed.</summary>
    event Action? OnComplete;

    /// <summary>The loaded cutscene, which a caller may place before it plays.</summary>
    SceneObject? CutsceneObject { get; }

    /// <summary>The task is cancelled if the cutscene is destroyed before its end.</summary>
    Task<bool> PlayCutscene(bool cameraResetRequired);

    /// <summary>Loads a cutscene, inactive, in place of the one before.</summary>
    void Prepare(GameObjectAssetId cutsceneId);

    void DestroyCutscene();
}
