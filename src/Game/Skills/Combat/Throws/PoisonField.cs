using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Throws;

/// <summary>A trigger volume that hits the units inside it at regular intervals, then disappears.</summary>
public sealed class PoisonField : Component
{
    private readonly List<IUnit> _units = [];
    private PoisonSettings _settings = null!;
    private IUnit _receiver = null!;
    private bool _isAttacking;

    /// <summary>Seconds in which the field shrinks away once it is harmless.</summary>
    public float FadeDuration { get; init; }

    public BoxCollider Trigger => field ??= Object.Require<BoxCollider>();

    /// <summary>Seconds between two hits.</summary>
    public float AttackFrequency => _settings.Duration / Math.Max(_settings.AttacksCount, 1);

    public PoisonField Init(PoisonSettings settings, IUnit receiver)
    {
        _settings = settings;
        _receiver = receiver;
        return this;
    }

    public void StartAttackSequence()
    {
        StopAllCoroutines();
        StartCoroutine(AttacksRoutine());
    }

    protected override void OnTriggerEntered(Collider other)
    {
        if (other.Object.Get<IUnit>() is not { } unit)
        {
            return;
        }

        _units.Add(unit);
        if (_isAttacking && _settings.InstantAttackWhenEnter)
        {
            TryAttack(unit);
        }
    }

    protected override void OnTriggerExited(Collider other)
    {
        if (other.Object.Get<IUnit>() is { } unit)
        {
            _units.Remove(unit);
        }
    }

    private IEnumerator AttacksRoutine()
    {
        // Those who stand in the new field are reported by the next physics step, which runs after the first of these waits.
        yield return Wait.Step;
        yield return Wait.Step;

        _isAttacking = true;
        for (var tick = 0; tick < _settings.AttacksCount; tick++)
        {
            for (var i = _units.Count - 1; i >= 0; i--)
            {
                TryAttack(_units[i]);
            }

            yield return Wait.Seconds(AttackFrequency);
        }

        _isAttacking = Trigger.IsEnabled = false;
        var particles = new List<ParticleEffect>();
        Object.CollectInChildren(particles);
        particles.ForEach(static effect => effect.Stop());
        yield return CoroutineExtention.StartLerp(FadeDuration, share => Object.LocalScale = new Vector3(1f - share, 1f, 1f - share));
        yield return Wait.Until(() => particles.TrueForAll(static effect => effect.IsDone));
        Object.Destroy();
    }

    private void TryAttack(IUnit unit)
    {
        if (!unit.IsExist || UnitUtils.HasAttribute(unit, UnitAttributesUtility.Dead))
        {
            _units.Remove(unit);
            return;
        }

        var damage = new DamageObject(_settings.Damage);
        damage.TemporaryData.Inflictor = _receiver;
        unit.CombatManager.TakeHit(damage);
    }
}
