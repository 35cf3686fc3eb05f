using System.Collections;
using Skyline.Combat.Damage;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Physics;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.World.Districts;

/// <summary>What touching a locked district's barrier does to a unit.</summary>
public sealed class DistrictLockerDamageConfig
{
    /// <summary>Dealt on contact and on every tick.</summary>
    public required DamageObject Damage { get; init; }

    /// <summary>Game seconds between two ticks.</summary>
    public float DamageDelay { get; init; } = 0.5f;
}

/// <summary>Hurts its unit while it touches the barrier of a locked district.</summary>
public sealed class DistrictLockerDamageListener(DistrictLockerDamageConfig damageConfig) : UnitComponent
{
    private ICoroutineContainer _damageRunner = null!;

    protected override void OnCreated() => _damageRunner = new CoroutineContainer();

    protected override void OnTriggerEntered(Collider other)
    {
        if (IsBarrier(other))
        {
            _damageRunner.Start(DealDamage());
        }
    }

    protected override void OnTriggerExited(Collider other)
    {
        if (IsBarrier(other))
        {
            _damageRunner.Stop();
        }
    }

    protected override void OnDisabled() => _damageRunner.Stop();

    private static bool IsBarrier(Collider collider) => collider.Object.Layer == UnitUtils.DistrictLockerDamageSurfaceLayer;

    private IEnumerator DealDamage()
    {
        var wait = Wait.Seconds(damageConfig.DamageDelay);
        var damage = new DamageObject(damageConfig.Damage);
        while (true)
        {
            Unit.CombatManager.TakeHit(damage);
            yield return wait;
        }
    }
}
