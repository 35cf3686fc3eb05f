namespace Skyline.Services.Scenes;

/// <summary>A scene is loaded.</summary>
public readonly record struct SceneLoadedSignal(string SceneName);
