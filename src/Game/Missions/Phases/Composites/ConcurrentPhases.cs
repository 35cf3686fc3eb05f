using System.Collections;
using Skyline.Utilities.Coroutines;

namespace Skyline.Missions.Phases.Composites;

/// <summary>Prepares the children of a composite, then enters them all in one frame and reports each completion once.</summary>
internal sealed class ConcurrentPhases(PhaseList phases, Action onChildComplete)
{
    private readonly CoroutineContainer _starting = new();
    private readonly List<(IPhase Child, Action Handler)> _entered = [];

    public void Start() => _starting.Start(PrepareAndEnter());

    /// <summary>Exits every child that was entered, finished or not.</summary>
    public void ExitAll()
    {
        _starting.Stop();
        foreach (var (child, handler) in _entered)
        {
            child.OnComplete -= handler;
            child.Exit();
        }

        _entered.Clear();
    }

    private IEnumerator PrepareAndEnter()
    {
        yield return phases.PrepareAll();

        // An instant child may end the composite, which stops this coroutine in mid-step.
        for (var i = 0; i < phases.Count && _starting.IsPlaying; i++)
        {
            Enter(phases.All[i]);
        }
    }

    private void Enter(IPhase child)
    {
        Action handler = OnComplete;
        _entered.Add((child, handler));
        child.OnComplete += handler;
        child.Enter();

        void OnComplete()
        {
            child.OnComplete -= OnComplete;
            onChildComplete();
        }
    }
}
