using Skyline.Metagame.Core.Identifiers;

namespace Skyline.App.Startup;

/// <summary>Tells which scene is loaded.</summary>
public interface ISceneService
{
    SceneId CurrentSceneId { get; }
}
