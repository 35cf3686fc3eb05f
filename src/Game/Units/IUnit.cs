using Skyline.Combat.Damage;
using Skyline.Combat.Equipment;
using Skyline.Combat.Life;
using Skyline.Combat.Weapons;
using Skyline.Engine.Core.Injection;
using Skyline.Movement;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Units.Bodies;
using Skyline.Units.Detection;
using Skyline.Units.Events;
using Skyline.Units.Presets;
using Skyline.Units.Props;
using Skyline.Units.States;
using Skyline.Units.Stats;

namespace Skyline.Units;

/// <summary>A character, as the rest of the game sees it.</summary>
public interface IUnit
{
    UnitType Team { get; }

    bool CanMove { get; }

    /// <summary>Also false during a reaction.</summary>
    bool CanUseSkill { get; }

    /// <summary>Whether the unit takes part in play; independent of its object being enabled.</summary>
    bool IsActive { get; set; }

    /// <summary>Whether the unit's object has not been destroyed.</summary>
    bool IsExist { get; }

    string DeathSound { get; }

    /// <summary>The unit's own signals; kinds that belong to the whole game pass on to the game's bus.</summary>
    IUnitEventBus Events { get; }

    IUnitSettings Settings { get; }

    IUnitState State { get; }

    IUnitAnimator Animator { get; }

    IUnitBody Body { get; }

    IUnitDamageRenderer? DamageRenderer { get; }

    IObstaclesDetector Detector { get; }

    ICombatManager CombatManager { get; }

    IUnitMovement Movement { get; }

    IUnitStats Stats { get; }

    IWeaponsManager Weapons { get; }

    HealthSystem Health { get; }

    IDeathHandler DeathHandler { get; }

    SimpleBlobShadow Shadow { get; }

    IUnitInput Input { get; }

    IUnitEquipment Equipment { get; }

    /// <summary>Applies a preset; the last step of creating a unit.</summary>
    void Initialize(UnitPreset preset);

    /// <summary>Replaces the unit's model, instantiating it through the container.</summary>
    void SetSkin(Container container, Skin skinSettings);

    /// <summary>Lets the loot fly to whoever landed the last hit.</summary>
    void DropLoot();

    DebugInfo GetInfo();
}
