using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Physics;

namespace Skyline.Engine.Scenes;

/// <summary>A piece of behaviour on a scene object.</summary>
public abstract class Component : IDestroyable
{
    private bool _isEnabled = true;
    private bool _isInjected;
    private bool _isCreated;
    private bool _isRunning;
    private bool _isStarted;
    private List<Coroutine>? _coroutines;

    /// <summary>The update lists that currently hold this component.</summary>
    internal Callbacks RegisteredCallbacks;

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
                SyncEnabledState();
            }
        }
    }

    /// <summary>True between the enabled and the disabled callback.</summary>
    public bool IsRunning => _isRunning && Object.IsActiveInScene;

    /// <summary>
    /// Starts a coroutine that stops when this component's object is deactivated or destroyed. Its first step runs before this call
    /// returns.
    /// </summary>
    public Coroutine StartCoroutine(IEnumerator routine)
    {
        if (Object is not { IsActiveInScene: true })
        {
            throw new InvalidOperationException($"A sequence can't start on {this}, which is inactive or gone.");
        }

        return Runtime.Coroutines.Start(routine, this);
    }

    /// <summary>Stops the coroutine started with this routine instance, if any.</summary>
    public void StopCoroutine(IEnumerator? routine)
    {
        for (var i = 0; i < _coroutines?.Count; i++)
        {
            if (_coroutines[i].Runs(routine))
            {
                _coroutines[i].Stop();
                return;
            }
        }
    }

    public void StopAllCoroutines()
    {
        if (_coroutines is not { Count: > 0 })
        {
            return;
        }

        foreach (var sequence in _coroutines.ToArray())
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

    /// <summary>After the cameras have moved, for whatever must not trail them by a frame.</summary>
    protected virtual void OnAfterCameras()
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

    internal void TrackCoroutine(Coroutine coroutine) => (_coroutines ??= []).Add(coroutine);

    internal void UntrackCoroutine(Coroutine coroutine) => _coroutines?.Remove(coroutine);

    /// <summary>Injects the component; false if it was already injected.</summary>
    internal bool InjectOnce(IInjector? injector)
    {
        if (_isInjected)
        {
            return false;
        }

        injector?.Inject(this);
        _isInjected = true;
        Runtime.Scenes.Record(this);
        return true;
    }

    internal void EnsureCreated()
    {
        if (_isInjected && !_isCreated && Object.IsActiveInScene)
        {
            _isCreated = true;
            InvokeSafely(static c => c.OnCreated());
        }
    }

    internal void SyncEnabledState()
    {
        if (Object is not { IsActiveInScene: true })
        {
            StopAllCoroutines();
        }

        var shouldRun = _isEnabled && _isCreated && Object.IsActiveInScene;
        if (shouldRun == _isRunning)
        {
            return;
        }

        _isRunning = shouldRun;
        if (shouldRun)
        {
            Runtime.Scenes.UpdateLists.Register(this, _isStarted);
            InvokeSafely(static c => c.OnEnabled());
        }
        else
        {
            Runtime.Scenes.UpdateLists.MarkForCompaction();
            InvokeSafely(static c => c.OnDisabled());
        }
    }

    internal void EnsureStarted()
    {
        if (!_isStarted && IsRunning)
        {
            _isStarted = true;
            InvokeSafely(static c => c.OnStarted());
        }
    }

    internal void InvokeUpdate(Callbacks callback)
    {
        EnsureStarted();
        if (!IsRunning)
        {
            return;
        }

        switch (callback)
        {
            case Callbacks.Frame:
                InvokeSafely(static c => c.OnFrame());
                break;
            case Callbacks.LateFrame:
                InvokeSafely(static c => c.OnLateFrame());
                break;
            case Callbacks.AfterCameras:
                InvokeSafely(static c => c.OnAfterCameras());
                break;
            case Callbacks.Step:
                InvokeSafely(static c => c.OnStep());
                break;
        }
    }

    /// <summary>Invokes a physics callback if this class overrides it.</summary>
    internal void InvokePhysicsEvent(Callbacks callback, Collider other)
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
    internal void InvokeDestroyed()
    {
        if (_isInjected)
        {
            InvokeSafely(static c => c.OnDestroyed());
        }
    }

    /// <summary>An exception aborts only that callback; the frame continues.</summary>
    private void InvokeSafely(Action<Component> callback)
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
