using System.Collections;
using Skyline.Utilities.Coroutines;

namespace Skyline.Missions.Phases.Composites;

/// <summary>Prepares, enters and exits the children of a composite one at a time.</summary>
internal sealed class PhaseCursor(PhaseList phases, Action onChildComplete, Action onEnd, Action? onChildEntered = null)
{
    private readonly CoroutineContainer _starting = new();

    public int Index { get; private set; }

    /// <summary>The child that is being prepared or is running.</summary>
    public IPhase? Current { get; private set; }

    public void StartAt(int index)
    {
        Index = index;
        _starting.Start(StartChild());
    }

    /// <summary>Exits the current child and starts the next.</summary>
    public void MoveNext()
    {
        Stop();
        StartAt(Index + 1);
    }

    /// <summary>Exits the current child, if there is one.</summary>
    public void Stop()
    {
        _starting.Stop();
        if (Current is { } child)
        {
            Current = null;
            child.OnComplete -= onChildComplete;
            child.Exit();
        }
    }

    private IEnumerator StartChild()
    {
        if (phases.PlayableAt(Index) is not { } child)
        {
            onEnd();
            yield break;
        }

        Current = child;
        yield return child.Prepare();
        child.OnComplete += onChildComplete;
        child.Enter();

        // An instant child has already moved the cursor on.
        if (Current == child)
        {
            onChildEntered?.Invoke();
        }
    }
}
