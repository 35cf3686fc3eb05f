using Skyline.Utilities.Coroutines;

namespace Skyline.Utilities.Pools;

/// <summary>A pooled object that puts itself back a short while after it was shown.</summary>
public class ProgressivePoolObject : PoolableElement
{
    private readonly DelayedCall _return;

    public ProgressivePoolObject() => _return = new DelayedCall(ReturnElement);

    public bool AutoHide { get; set; } = true;

    /// <summary>Game seconds.</summary>
    public float HideTime { get; set; } = 0.5f;

    protected override void OnEnabled()
    {
        if (AutoHide)
        {
            _return.Start(HideTime);
        }
    }

    protected override void OnDisabled()
    {
        _return.Stop();
        Reset();
        StopAllCoroutines();
    }

    /// <summary>Each time the object was hidden.</summary>
    protected virtual void Reset()
    {
    }
}
