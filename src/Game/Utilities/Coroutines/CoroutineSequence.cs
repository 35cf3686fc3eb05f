using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Coroutines;

/// <summary>A fluent builder for coroutines that run one after another on a component.</summary>
public sealed class CoroutineSequence(Component behaviour)
{
    private readonly List<IEnumerator> _coroutines = [];

    public CoroutineSequence Then(IEnumerator routine)
    {
        _coroutines.Add(routine);
        return this;
    }

    public CoroutineSequence ThenWait(float time, Action? act = null) => Then(CoroutineExtention.WaitAndStart(time, act));

    public CoroutineSequence ThenLerp(float time, Action<float>? func, Action? endFunc = null, bool useRealtime = false) =>
        Then(CoroutineExtention.StartLerp(time, func, endFunc, useRealtime));

    public Coroutine Start() => behaviour.StartCoroutine(Run());

    private IEnumerator Run()
    {
        for (var position = 0; position < _coroutines.Count; position++)
        {
            yield return behaviour.StartCoroutine(_coroutines[position]);
        }
    }
}
