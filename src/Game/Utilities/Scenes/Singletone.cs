using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Scenes;

/// <summary>A component of which the loaded scenes hold one, reached by its class from everywhere.</summary>
public abstract class Singletone<T> : Component where T : Singletone<T>
{
    private static T? _instance;

    /// <summary>The first active one, searched for until there is one; none as long as there is none.</summary>
    public static T? Instance => _instance.Exists() ? _instance : _instance = Runtime.Scenes.Find<T>();
}
