using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Coroutines;

/// <summary>Runs coroutines and delayed calls that have no owner; persists across scenes.</summary>
public sealed class CoroutineRunnerRoot : CoroutineRunner
{
    private static CoroutineRunnerRoot? _instance;

    private readonly List<DelayedCall> _calls = [];

    public static CoroutineRunnerRoot Instance => _instance.Exists() ? _instance : _instance = CreateInstance();

    internal void Keep(DelayedCall call) => _calls.Add(call);

    protected override void OnFrame()
    {
        var count = _calls.Count;
        for (var i = 0; i < count; i++)
        {
            _calls[i].CallIfDue(Runtime.Clock);
        }

        _calls.RemoveAll(static call => call.LeaveList());
    }

    private static CoroutineRunnerRoot CreateInstance()
    {
        var scenes = Runtime.Scenes;
        return scenes.Add(new SceneObject("CoroutinesRunner"), scene: scenes.Persistent).Add<CoroutineRunnerRoot>();
    }
}
