using System.Collections;
using Skyline.Engine.Coroutines;

namespace Skyline.Utilities.Coroutines;

/// <summary>Runs coroutines for as long as it lives.</summary>
public interface ICoroutineRunner
{
    bool IsExist { get; }

    /// <summary>Runs the first step synchronously; throws if the runner is inactive or destroyed.</summary>
    Coroutine StartCoroutine(IEnumerator routine);

    /// <summary>Stops the coroutine started with this enumerator, including nested ones.</summary>
    void StopCoroutine(IEnumerator routine);
}
