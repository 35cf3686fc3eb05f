using Skyline.Engine.Running;
using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Sequences;

/// <summary>Runs the sequences that belong to nobody's object; it outlives scenes.</summary>
public sealed class CoroutineRunnerRoot : CoroutineRunner
{
    private static CoroutineRunnerRoot? _instance;

    public static CoroutineRunnerRoot Instance => _instance.Exists() ? _instance : _instance = CreateInstance();

    private static CoroutineRunnerRoot CreateInstance()
    {
        var scenes = Runtime.Current.Scenes;
        return scenes.Place(new SceneObject("CoroutinesRunner"), scene: scenes.Lasting).Add<CoroutineRunnerRoot>();
    }
}
