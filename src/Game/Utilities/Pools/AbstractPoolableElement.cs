using Skyline.Utilities.Coroutines;

namespace Skyline.Utilities.Pools;

/// <summary>The root component of a pooled object.</summary>
public abstract class AbstractPoolableElement : CoroutineRunner
{
    private PoolContainer? _pool;

    public void Activate() => Object.IsActive = true;

    public void Deactivate() => Object.IsActive = false;

    public void InitPool(PoolContainer pool) => _pool = pool;

    /// <summary>Returns the element to its pool and deactivates it; safe to call twice.</summary>
    public void ReturnElement()
    {
        _pool?.ReturnElement(this);
        Deactivate();
    }

    /// <summary>Called after the element is retrieved and activated.</summary>
    protected internal virtual void Subscribe()
    {
    }

    /// <summary>Called when the element is returned, before it is deactivated.</summary>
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
