using System.Runtime.CompilerServices;
using Skyline.Engine.Reactive;
using Skyline.Engine.Running;
using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Combat.Life;

/// <summary>A unit's health as fights see it; the numbers lie in the unit's state.</summary>
public sealed class HealthSystem : UnitComponent
{
    private const float NoLimit = 2147483648f;

    /// <summary>Listeners belong to the game in which they came, and go with it.</summary>
    private static readonly ConditionalWeakTable<Runtime, StrongBox<OnHealthChange?>> Listeners = [];

    private IDisposable? _watch;

    /// <summary>Hears the share of its full health that a unit has now.</summary>
    public delegate void OnHealthChange(float percentage, IUnit unit);

    /// <summary>For every unit: when it starts, and once in each frame in which its health is another than before.</summary>
    public static event OnHealthChange? OnHealthChanged
    {
        add => Listeners.GetOrCreateValue(Runtime.Current).Value += value;
        remove => Listeners.GetOrCreateValue(Runtime.Current).Value -= value;
    }

    public IUnitStats Stats => Unit.Stats;

    public float CurrentHp => Unit.State.Health.Value;

    public IReadOnlyReactiveProperty<int> ReactiveHealth => Unit.State.Health;

    /// <summary>Very much as long as no limit is set.</summary>
    public float MaxHp => Unit.State.HealthLimit.Value is var limit and not 0 ? limit : NoLimit;

    /// <summary>The share of the full health; 0 as long as no limit is set.</summary>
    public float Normalize
    {
        get => Unit.State.HealthLimit.Value is var limit and not 0 ? CurrentHp / limit : 0f;
        set => Unit.State.SetHealth((int)(Unit.State.HealthLimit.Value * value));
    }

    /// <summary>Sets the full health and fills it.</summary>
    public void Init(int maxHp)
    {
        Unit.State.InitHealthLimit(maxHp);
        _watch?.Dispose();
        _watch = ReactiveHealth.SubscribeEachFrame(_ => SendHealthUpdateEvent(), changesOnly: true);
    }

    /// <summary>Takes health and tells how much there really was to take.</summary>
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
