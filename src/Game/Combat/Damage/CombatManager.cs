using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Counters;
using Skyline.Combat.Handlers;
using Skyline.Combat.Reactions;
using Skyline.Combat.Senders;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Physics;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Services;

namespace Skyline.Combat.Damage;

/// <summary>Base of the player's and the enemies' combat managers.</summary>
public abstract class CombatManager : UnitComponent, ICombatManager
{
    private readonly Collider[] _hitColliders = new Collider[10];
    private readonly List<IUnit> _cachedDamagedUnits = [];
    private readonly List<IDamagable> _cachedDamagedThings = [];
    private ICombatMessagesReceiver _messagesReceiver = null!;
    private IDamageHandler? _canTakeDamageHandler;

    /// <summary>True if the reaction that should have killed the unit was interrupted.</summary>
    private bool IsLeftDying =>
        Unit.State.Attributes.Has(UnitAttributesUtility.Dying)
        && !Unit.State.Attributes.Has(UnitAttributesUtility.Dead)
        && ReactionManager is { HasActive: false };

    public event Action? OnBuildComplete;

    public event Action<DamageObject>? OnDamageSend;

    public IActiveSkillsManager ActiveSkills { get; private set; } = null!;

    public IPassiveSkillsManager PassiveSkills { get; private set; } = null!;

    public IUnitReactionManager ReactionManager { get; private set; } = null!;

    public ICounterReactionsManager CounterReactions { get; private set; } = null!;

    public ISkillTaskManager? SkillTaskManager { get; private set; }

    public UnitDamageHandler DamageHandler { get; private set; } = null!;

    public UnitDamageSender DamageSender { get; private set; } = null!;

    public abstract IReadOnlyList<IUnit> EnemyAround { get; }

    public abstract IReadOnlyList<IUnit> Allies { get; }

    public abstract IActiveEnemyProvider EnemyProvider { get; }

    public LayerMask HitLayers { get; set; }

    [Inject]
    public void Construct(ICombatMessagesReceiver messagesReceiver) => _messagesReceiver = messagesReceiver;

    public void SetDamageHandler(UnitDamageHandler receiver)
    {
        DamageHandler = receiver;
        _canTakeDamageHandler = receiver.Chain?.Get<CanTakeDamageHandler>();
        if (_canTakeDamageHandler is null)
        {
            Log.Error($"The damage chain of {Unit} lacks a {nameof(CanTakeDamageHandler)}.");
        }
    }

    public void SetDamageSender(UnitDamageSender sender) => DamageSender = sender;

    public void Build(
        IUnitReactionManager reactionManager,
        IActiveSkillsManager activeSkills,
        IPassiveSkillsManager passiveSkills,
        ICounterReactionsManager counterReactions,
        ISkillTaskManager taskManager)
    {
        ReactionManager = reactionManager;
        ActiveSkills = activeSkills;
        PassiveSkills = passiveSkills;
        CounterReactions = counterReactions;
        SkillTaskManager = taskManager;
        OnBuildComplete?.Invoke();
    }

    public void Initialize()
    {
        SkillTaskManager?.Initialize();
        PassiveSkills?.Initialize();
        ActiveSkills?.Initialize();
        var layers = Runtime.Physics.Layers;
        HitLayers = Unit.Team switch
        {
            UnitType.Player => layers.MaskOf(WorldLayers.Enemy, WorldLayers.DestroyableObject),
            UnitType.Enemy => layers.MaskOf(WorldLayers.Player, WorldLayers.DestroyableObject, WorldLayers.SkillUsing),
            _ => HitLayers,
        };
    }

    public void TakeHit(DamageObject receivedDamage) => DamageHandler.TakeHit(receivedDamage);

    public void SendDamage(DamageObject damage, IReadOnlyList<IUnit> units) => Send(new DamageObject(damage), units);

    public IReadOnlyList<IUnit> TrySendDamage(DamageObject dmg) => TrySendDamage(dmg, Unit.Body.Position);

    public IReadOnlyList<IUnit> TrySendDamage(DamageObject dmg, Vector3 position)
    {
        dmg.TemporaryData.Inflictor = Unit;
        Object.Get<DamageViewUtility>()?.SetAttack(dmg);
        FindVictims(dmg, position);
        if (_cachedDamagedUnits.Count == 0)
        {
            _messagesReceiver.BuildMessage(Unit, CombatMessageType.Miss, 0, Unit);
        }
        else
        {
            Send(dmg, _cachedDamagedUnits);
        }

        foreach (var thing in _cachedDamagedThings)
        {
            thing.TakeHit(dmg);
        }

        return _cachedDamagedUnits;
    }

    public bool CanInterrupt(int priority)
    {
        if (ActiveSkills.RunningSkill is not { } skill)
        {
            return true;
        }

        if (!skill.TryInterrupt(priority))
        {
            return false;
        }

        Unit.State.ResetThreat();
        return true;
    }

    public void StartReactions(params UnitReactionData[] reactionsData) => ReactionManager.TryStart(reactionsData);

    public void InterruptAll()
    {
        ReactionManager?.InterruptAll();
        ActiveSkills?.InterruptAll();
        Unit.State.ResetThreat();
    }

    public bool CanTakeDamage(DamageObject damageObject) => _canTakeDamageHandler?.CanHandleDamage(damageObject) ?? Unit.IsActive;

    public void Clear()
    {
        InterruptAll();
        ActiveSkills?.Clear();
        PassiveSkills?.Clear();
    }

    protected override void OnStep()
    {
        if (!Unit.IsActive)
        {
            return;
        }

        PassiveSkills?.Tick(Runtime.Clock.StepTime);
        if (IsLeftDying)
        {
            Unit.DeathHandler.RequestDeath(waitForSkillComplete: true);
        }
    }

    protected override void OnDestroyed() => Clear();

    private void Send(DamageObject damage, IReadOnlyList<IUnit> units)
    {
        DamageSender.SendDamage(damage, units);
        OnDamageSend?.Invoke(damage);
    }

    private void FindVictims(DamageObject damage, Vector3 position)
    {
        _cachedDamagedUnits.Clear();
        _cachedDamagedThings.Clear();
        var count = UnitUtils.GetCollidersInDamageArea(Unit, damage, HitLayers, _hitColliders, position);
        for (var i = 0; i < count; i++)
        {
            var thing = _hitColliders[i].Object;
            if (thing.Get<IUnit>() is not { } unit)
            {
                if (thing.Get<IDamagable>() is { } damagable)
                {
                    _cachedDamagedThings.Add(damagable);
                }
            }
            else if (unit != Unit && unit.CombatManager.CanTakeDamage(damage))
            {
                _cachedDamagedUnits.Add(unit);
            }
        }
    }
}
