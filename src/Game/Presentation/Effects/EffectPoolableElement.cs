using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Pools;

namespace Skyline.Presentation.Effects;

/// <summary>A pooled effect that returns itself when its lifetime ends.</summary>
public class EffectPoolableElement : AbstractPoolableElement
{
    private readonly DelayedCall _return;

    public EffectPoolableElement() => _return = new DelayedCall(ReturnElement);

    /// <summary>Seconds until it returns to the pool; if negative, the caller must return it.</summary>
    public float Lifetime { get; set; }

    /// <summary>Counts the lifetime in unscaled time.</summary>
    public bool UseRealTime { get; set; }

    public List<IEffectElementModificator> Modificators { get; init; } = [];

    public void SetPower(float power)
    {
        foreach (var modificator in Modificators)
        {
            modificator.SetPower(power);
        }
    }

    protected internal override void OnRetrieved()
    {
        if (Lifetime >= 0f)
        {
            _return.Start(Lifetime, UseRealTime);
        }
    }

    protected internal override void OnReturned() => _return.Stop();

    protected override void OnDestroyed()
    {
        _return.Stop();
        base.OnDestroyed();
    }
}
