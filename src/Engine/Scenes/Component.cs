using System.Collections;
using Skyline.Engine.Composition;
using Skyline.Engine.Diagnostics;
using Skyline.Engine.Physics;
using Skyline.Engine.Running;
using Skyline.Engine.Sequences;

namespace Skyline.Engine.Scenes;

/// <summary>A piece of behaviour on a scene object.</summary>
public abstract class Component : IMortal
{
    private bool _isEnabled = true;
    private bool _isPrepared;
    private bool _isCreated;
    private bool _isRunning;
    private bool _isStarted;
    private List<Sequence>? _sequences;

    /// <summary>The update lists that currently hold this component.</summary>
    internal Callbacks Listed;

    public SceneObject Object { get; internal set; } = null!;

    /// <summary>The running game.</summary>
    protected static Runtime Runtime => Runtime.Current;

    public bool IsAlive => Object is { IsAlive: true };

    /// <summary>The component's own flag; it runs only while its object is also active in the scene.</summary>
    public bool IsEnabled
    {
        get => _isEnabled;
        set
        {
            if (_isEnabled != value)
            {
                _isEnabled = value;
                SwitchIfDue();
            }
        }
    }

    /// <summary>True between the enabled and the disabled callback.</summary>
    public bool IsRunning => _isRunning && Object.IsActiveInScene;

    /// <summary>
    /// Starts a coroutine that stops when this component's object is deactivated or destroyed. Its first step runs before this call
    /// returns.
    /// </summary>
    public Sequence StartSequence(IEnumerator routine)
    {
        if (Object is not { IsActiveInScene: true })
        {
            throw new InvalidOperationException($"A sequence can't start on {this}, which is inactive or gone.");
        }

        return Runtime.Sequences.Start(routine, this);
    }

    /// <summary>Stops the coroutine started with this routine instance, if any.</summary>
    public void StopSequence(IEnumerator? routine)
    {
        for (var i = 0; i < _sequences?.Count; i++)
        {
            if (_sequences[i].IsOf(routine))
            {
                _sequences[i].Stop();
                return;
            }
        }
    }

    public void StopSequences()
    {
        if (_sequences is not { Count: > 0 })
        {
            return;
        }

        foreach (var sequence in _sequences.ToArray())
        {
            sequence.Stop();
        }
    }

    public override string ToString() => $"{GetType().Name} of '{Object?.Name}'";

    /// <summary>Once, when the object first becomes active in a scene; all of a tree before any is enabled.</summary>
    protected virtual void OnCreated()
    {
    }

    protected virtual void OnEnabled()
    {
    }

    /// <summary>Once, right before the first step or frame callback.</summary>
    protected virtual void OnStarted()
    {
    }

    protected virtual void OnFrame()
    {
    }

    /// <summary>After animation, before cameras.</summary>
    protected virtual void OnLateFrame()
    {
    }

    protected virtual void OnStep()
    {
    }

    protected virtual void OnDisabled()
    {
    }

    /// <summary>Once, at the end of the frame in which the object was destroyed; also if it was never active.</summary>
    protected virtual void OnDestroyed()
    {
    }

    /// <summary>Called in the physics step on both objects when a collider enters a trigger.</summary>
    protected virtual void OnTriggerEntered(Collider other)
    {
    }

    protected virtual void OnTriggerExited(Collider other)
    {
    }

    /// <summary>Called in the physics step on both objects when a body starts touching a collider.</summary>
    protected virtual void OnContactBegan(Collider other)
    {
    }

    protected virtual void OnContactEnded(Collider other)
    {
    }

    /// <summary>Once for each collider that this object's character controller touched in a move, after the move.</summary>
    protected virtual void OnControllerHit(Collider other)
    {
    }

    internal void Own(Sequence sequence) => (_sequences ??= []).Add(sequence);

    internal void Disown(Sequence sequence) => _sequences?.Remove(sequence);

    /// <summary>Injects the component; false if it was already injected.</summary>
    internal bool Prepare(IInjector? injector)
    {
        if (_isPrepared)
        {
            return false;
        }

        injector?.Inject(this);
        _isPrepared = true;
        return true;
    }

    internal void CreateIfDue()
    {
        if (_isPrepared && !_isCreated && Object.IsActiveInScene)
        {
            _isCreated = true;
            Guard(static c => c.OnCreated());
        }
    }

    internal void SwitchIfDue()
    {
        if (Object is not { IsActiveInScene: true })
        {
            StopSequences();
        }

        var shouldRun = _isEnabled && _isCreated && Object.IsActiveInScene;
        if (shouldRun == _isRunning)
        {
            return;
        }

        _isRunning = shouldRun;
        if (shouldRun)
        {
            Runtime.Scenes.Walks.Enlist(this, _isStarted);
            Guard(static c => c.OnEnabled());
        }
        else
        {
            Runtime.Scenes.Walks.Idle();
            Guard(static c => c.OnDisabled());
        }
    }

    internal void StartIfDue()
    {
        if (!_isStarted && IsRunning)
        {
            _isStarted = true;
            Guard(static c => c.OnStarted());
        }
    }

    internal void Walk(Callbacks callback)
    {
        StartIfDue();
        if (!IsRunning)
        {
            return;
        }

        switch (callback)
        {
            case Callbacks.Frame:
                Guard(static c => c.OnFrame());
                break;
            case Callbacks.LateFrame:
                Guard(static c => c.OnLateFrame());
                break;
            case Callbacks.Step:
                Guard(static c => c.OnStep());
                break;
        }
    }

    /// <summary>Invokes a physics callback if this class overrides it.</summary>
    internal void Hear(Callbacks callback, Collider other)
    {
        if ((CallbackTable.Of(GetType()) & callback) == 0 || !IsRunning)
        {
            return;
        }

        try
        {
            switch (callback)
            {
                case Callbacks.TriggerEntered:
                    OnTriggerEntered(other);
                    break;
                case Callbacks.TriggerExited:
                    OnTriggerExited(other);
                    break;
                case Callbacks.ContactBegan:
                    OnContactBegan(other);
                    break;
                case Callbacks.ContactEnded:
                    OnContactEnded(other);
                    break;
                case Callbacks.ControllerHit:
                    OnControllerHit(other);
                    break;
            }
        }
        catch (Exception error)
        {
            Log.Error(ToString(), error);
        }
    }

    /// <summary>Invokes the destroyed callback, unless the component was never in a scene.</summary>
    internal void End()
    {
        if (_isPrepared)
        {
            Guard(static c => c.OnDestroyed());
        }
    }

    /// <summary>An exception aborts only that callback; the frame continues.</summary>
    private void Guard(Action<Component> callback)
    {
        try
        {
            callback(this);
        }
        catch (Exception error)
        {
            Log.Error(ToString(), error);
        }
    }
}
