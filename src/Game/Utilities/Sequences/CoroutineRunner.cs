using System.Collections;
using Skyline.Engine.Scenes;
using Skyline.Engine.Sequences;

namespace Skyline.Utilities.Sequences;

/// <summary>A component that others can run coroutines on.</summary>
public abstract class CoroutineRunner : Component, ICoroutineRunner
{
    public bool IsExist => IsAlive;

    public Sequence StartCoroutine(IEnumerator routine) => StartSequence(routine);

    public void StopCoroutine(IEnumerator routine) => StopSequence(routine);
}
