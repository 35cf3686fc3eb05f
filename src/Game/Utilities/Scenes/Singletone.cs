using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Scenes;

/// <summary>A component with a single, globally accessible instance.</summary>
public abstract class Singletone<T> : Component where T : Singletone<T>
{
    private static T? _instance;

    /// <summary>The first active instance, cached once found; null if there is none.</summary>
    public static T? Instance => _instance.Exists() ? _instance : _instance = Runtime.Scenes.Find<T>();
}
