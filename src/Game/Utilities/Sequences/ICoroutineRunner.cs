using System.Collections;
using Skyline.Engine.Sequences;

namespace Skyline.Utilities.Sequences;

/// <summary>Something that steps sequences, and ends them with its own life.</summary>
public interface ICoroutineRunner
{
    bool IsExist { get; }

    /// <summary>Runs the first step before it returns; fails where the runner is switched off or gone.</summary>
    Sequence StartCoroutine(IEnumerator routine);

    /// <summary>Ends the sequence that was started with this very routine, and all that it waits for.</summary>
    void StopCoroutine(IEnumerator routine);
}
