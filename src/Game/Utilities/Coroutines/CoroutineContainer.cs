using System.Collections;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Coroutines;

namespace Skyline.Utilities.Coroutines;

/// <summary>Runs a queue of coroutines in order through one driver coroutine.</summary>
public sealed class CoroutineContainer(ICoroutineRunner runner) : ICoroutineContainer
{
    private readonly List<IEnumerator> _routines = [];
    private IEnumerator? _baseRoutine;
    private Coroutine? _run;
    private bool _isPlaying;

    public CoroutineContainer() : this(CoroutineRunnerRoot.Instance)
    {
    }

    public event Action? OnComplete;

    public event Action? OnStop;

    /// <summary>Stays true if the runner was deactivated mid-run; the next <see cref="Start"/> or <see cref="Stop"/> resets it.</summary>
    public bool IsPlaying => _isPlaying && _run?.State != CoroutineState.Failed;

    public void Start(IEnumerator routine)
    {
        Stop();
        Add(routine);
        TryStart();
    }

    public void Add(IEnumerator routine) => _routines.Add(routine);

    public bool TryStart()
    {
        if (IsPlaying)
        {
            Log.Error("Attempt to start running routine");
            return false;
        }

        var run = _baseRoutine = Run();
        try
        {
            var started = runner.StartCoroutine(run);
            if (_baseRoutine == run)
            {
                _run = started;
            }
        }
        catch (InvalidOperationException)
        {
            Log.Error("Attempt to start routine on disabled object");
        }

        return true;
    }

    public void AppendAndStart(IEnumerator routine)
    {
        Add(routine);
        if (!IsPlaying)
        {
            TryStart();
        }
    }

    public void Stop()
    {
        var wasPlaying = IsPlaying;
        if (_baseRoutine is { } run && runner.IsExist)
        {
            runner.StopCoroutine(run);
        }

        Clear();
        if (wasPlaying)
        {
            OnStop?.Invoke();
        }
    }

    private IEnumerator Run()
    {
        _isPlaying = true;
        for (var position = 0; position < _routines.Count; position++)
        {
            yield return _routines[position];
        }

        // Cleared first, so that a listener can start the next run.
        Clear();
        OnComplete?.Invoke();
    }

    private void Clear()
    {
        _isPlaying = false;
        _baseRoutine = null;
        _run = null;
        _routines.Clear();
    }
}
