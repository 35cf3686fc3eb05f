using Skyline.Utilities.Sequences;

namespace Skyline.Utilities.Pools;

/// <summary>The main component, on the root of an object that is parked and used again instead of being destroyed.</summary>
public abstract class AbstractPoolableElement : CoroutineRunner
{
    private PoolContainer? _pool;

    public void Activate() => Object.IsActive = true;

    public void Deactivate() => Object.IsActive = false;

    public void InitPool(PoolContainer pool) => _pool = pool;

    /// <summary>Gives the element back to its pool and hides it; harmless if it is back already.</summary>
    public void ReturnElement()
    {
        _pool?.ReturnElement(this);
        Deactivate();
    }

    /// <summary>Each time the element was handed out and is shown.</summary>
    protected internal virtual void Subscribe()
    {
    }

    /// <summary>Each time the element comes back, before it is hidden.</summary>
    protected internal virtual void Unsubscribe()
    {
    }

    /// <summary>After <see cref="Subscribe"/>.</summary>
    protected internal virtual void OnRetrieved()
    {
    }

    /// <summary>After <see cref="Unsubscribe"/>.</summary>
    protected internal virtual void OnReturned()
    {
    }

    protected override void OnDestroyed() => _pool?.Forget(this);
}
