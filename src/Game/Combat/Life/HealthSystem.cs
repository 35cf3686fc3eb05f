using Skyline.Engine.Reactive;
using Skyline.Units;
using Skyline.Units.Stats;

namespace Skyline.Combat.Life;

/// <summary>A unit's health as fights see it; the numbers lie in the unit's state.</summary>
public sealed class HealthSystem : UnitComponent
{
    private const float NoLimit = 2147483648f;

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

    /// <summary>Once, when the unit's stats are set up.</summary>
    public void Init(int maxHp) => Unit.State.InitHealthLimit(maxHp);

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
}
