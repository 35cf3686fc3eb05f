using System.Runtime.CompilerServices;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Reactive;
using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Combat.Life;

/// <summary>A unit's health operations; the values are stored in the unit's state.</summary>
public sealed class HealthSystem : UnitComponent
{
    private const float NoLimit = 2147483648f;

    /// <summary>Kept per runtime, so that listeners don't outlive their game.</summary>
    private static readonly ConditionalWeakTable<Runtime, StrongBox<OnHealthChange?>> Listeners = [];

    private IDisposable? _watch;

    /// <summary>Receives a unit's health as a fraction of its maximum.</summary>
    public delegate void OnHealthChange(float percentage, IUnit unit);

    /// <summary>Raised for every unit when it starts, and once in each frame in which its health changed.</summary>
    public static event OnHealthChange? OnHealthChanged
    {
        add => Listeners.GetOrCreateValue(Runtime.Current).Value += value;
        remove => Listeners.GetOrCreateValue(Runtime.Current).Value -= value;
    }

    public IUnitStats Stats => Unit.Stats;

    public float CurrentHp => Unit.State.Health.Value;

    public IReadOnlyReactiveProperty<int> ReactiveHealth => Unit.State.Health;

    /// <summary>A very large value while no limit is set.</summary>
    public float MaxHp => Unit.State.HealthLimit.Value is var limit and not 0 ? limit : NoLimit;

    /// <summary>Health as a fraction of the maximum; 0 while no limit is set.</summary>
    public float Normalize
    {
        get => Unit.State.HealthLimit.Value is var limit and not 0 ? CurrentHp / limit : 0f;

        // A share of one point of health mustn't become 0.99999994, and so none.
        set => Unit.State.SetHealth((int)MathF.Round(Unit.State.HealthLimit.Value * value, 3));
    }

    /// <summary>Sets the maximum health and refills it.</summary>
    public void Init(int maxHp)
    {
        Unit.State.InitHealthLimit(maxHp);
        _watch?.Dispose();
        _watch = ReactiveHealth.SubscribeEachFrame(_ => SendHealthUpdateEvent(), changesOnly: true);
    }

    /// <summary>Returns the health actually removed.</summary>
    public int Subtract(int damage)
    {
        var before = Unit.State.Health.Value;
        Unit.State.SpendHealth(Math.Min(damage, before));
        return before - Unit.State.Health.Value;
    }

    public void Receive(float amount) => Unit.State.ReceiveHealth((int)amount);

    public void Receive(float amount, RestoreHealthMethod method)
    {
        Unit.Animator.ShowRestoreHealthEffect(method);
        Receive(amount);
    }

    public void Restore() => Unit.State.ReceiveHealth(Unit.State.HealthLimit.Value);

    public void SendHealthUpdateEvent() => Listeners.GetOrCreateValue(Runtime).Value?.Invoke(Normalize, Unit);

    protected override void OnStarted() => SendHealthUpdateEvent();

    protected override void OnDestroyed() => _watch?.Dispose();
}
