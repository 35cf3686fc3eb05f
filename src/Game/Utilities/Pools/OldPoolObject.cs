using Skyline.Engine.Scenes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Utilities.Pools;

/// <summary>An object that counts as free in its <see cref="ProgressivePool"/> once it is inactive.</summary>
public abstract class OldPoolObject : Component
{
    private readonly DelayedCall _hide;
    private ProgressivePool? _pool;

    protected OldPoolObject() => _hide = new DelayedCall(() => Object.IsActive = false);

    public bool AutoHide { get; set; } = true;

    /// <summary>Game seconds after which it hides itself.</summary>
    public float HideTime { get; set; } = 0.5f;

    public void InitPool(ProgressivePool pool) => _pool = pool;

    /// <summary>Each time the pool hands the object out.</summary>
    protected internal virtual void Reset()
    {
    }

    protected override void OnEnabled()
    {
        if (AutoHide)
        {
            _hide.Start(HideTime);
        }
    }

    protected override void OnDisabled()
    {
        _hide.Stop();
        StopAllCoroutines();
        _pool?.Despawn(this);
    }
}
