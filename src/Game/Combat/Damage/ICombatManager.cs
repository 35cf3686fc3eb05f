using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Counters;
using Skyline.Combat.Handlers;
using Skyline.Combat.Reactions;
using Skyline.Combat.Senders;
using Skyline.Engine.Physics;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Units;

namespace Skyline.Combat.Damage;

/// <summary>A unit's part in fights: its skills, its reactions, and the hits it deals and takes.</summary>
public interface ICombatManager
{
    event Action? OnBuildComplete;

    event Action<DamageObject>? OnDamageSend;

    IActiveSkillsManager ActiveSkills { get; }

    IPassiveSkillsManager PassiveSkills { get; }

    IUnitReactionManager ReactionManager { get; }

    ICounterReactionsManager CounterReactions { get; }

    /// <summary>Null before <see cref="Build"/>.</summary>
    ISkillTaskManager? SkillTaskManager { get; }

    IReadOnlyList<IUnit> EnemyAround { get; }

    IReadOnlyList<IUnit> Allies { get; }

    IActiveEnemyProvider EnemyProvider { get; }

    /// <summary>What an area attack of this unit can hit.</summary>
    LayerMask HitLayers { get; set; }

    void SetDamageHandler(UnitDamageHandler receiver);

    void SetDamageSender(UnitDamageSender sender);

    void Build(
        IUnitReactionManager reactionManager,
        IActiveSkillsManager activeSkills,
        IPassiveSkillsManager passiveSkills,
        ICounterReactionsManager counterReactions,
        ISkillTaskManager taskManager);

    void Initialize();

    void TakeHit(DamageObject receivedDamage);

    /// <summary>Sends a copy of the damage to known victims.</summary>
    void SendDamage(DamageObject damage, IReadOnlyList<IUnit> units);

    /// <summary>Hits whoever stands in the damage's box; the list is reused by the next attack.</summary>
    IReadOnlyList<IUnit> TrySendDamage(DamageObject dmg);

    /// <inheritdoc cref="TrySendDamage(DamageObject)"/>
    IReadOnlyList<IUnit> TrySendDamage(DamageObject dmg, Vector3 position);

    /// <summary>Interrupts the running skill if the priority is high enough; also true if none is running.</summary>
    bool CanInterrupt(int priority);

    void StartReactions(params UnitReactionData[] reactionsData);

    void InterruptAll();

    bool CanTakeDamage(DamageObject damageObject);

    void Clear();
}
