using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.World.Streaming.Grid;

namespace Skyline.World.Streaming;

/// <summary>Hands a scene's grid to the service when the scene is loaded.</summary>
public sealed class SceneGridInitializer(ISceneGrid grid) : Component
{
    /// <summary>A scene that is only looked at has no services.</summary>
    [Inject]
    public void Construct(ISceneGridService? sceneGridService = null) => sceneGridService?.SetGrid(grid);
}
