/*
 * Lets a test use a unit without building a full one: a scene component whose parts are plain
 * settable properties. Parts typed as interfaces start as dummies, except the nullable damage
 * renderer, while the two class-typed parts stay null until they are assigned. Calls that would
 * set a unit up from data or drop loot throw, so a test that reaches them fails at once.
 */
using Skyline.Combat.Damage;
using Skyline.Combat.Equipment;
using Skyline.Combat.Life;
using Skyline.Combat.Weapons;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Movement;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Bodies;
using Skyline.Units.Detection;
using Skyline.Units.Events;
using Skyline.Units.Presets;
using Skyline.Units.Props;
using Skyline.Units.States;
using Skyline.Units.Stats;

namespace Skyline.Tests.Units;

/// <summary>A unit whose parts are set by the test. On a scene object it owns the unit components there and below.</summary>
public sealed class StubUnit : Component, IUnit
{
    public UnitType Team { get; set; }

    public bool CanMove { get; set; } = true;

    public bool CanUseSkill { get; set; } = true;

    public bool IsActive { get; set; } = true;

    /// <summary>
    /// Cleared by a test to make a unit count as gone; UnitUtils then reports a distance of 0 to
    /// it.
    /// </summary>
    public bool IsExist { get; set; } = true;

    public string DeathSound { get; set; } = "";

    public IUnitEventBus Events { get; set; } = Dummy.Of<IUnitEventBus>();

    public IUnitSettings Settings { get; set; } = Dummy.Of<IUnitSettings>();

    /// <summary>
    /// Only a dummy at first; UnitTest.NewUnit puts a real UnitState here, which tests of health or
    /// attributes need.
    /// </summary>
    public IUnitState State { get; set; } = Dummy.Of<IUnitState>();

    public IUnitAnimator Animator { get; set; } = Dummy.Of<IUnitAnimator>();

    public IUnitBody Body { get; set; } = Dummy.Of<IUnitBody>();

    public IUnitDamageRenderer? DamageRenderer { get; set; }

    public IObstaclesDetector Detector { get; set; } = Dummy.Of<IObstaclesDetector>();

    public ICombatManager CombatManager { get; set; } = Dummy.Of<ICombatManager>();

    public IUnitMovement Movement { get; set; } = Dummy.Of<IUnitMovement>();

    public IUnitStats Stats { get; set; } = Dummy.Of<IUnitStats>();

    public IWeaponsManager Weapons { get; set; } = Dummy.Of<IWeaponsManager>();

    /// <summary>
    /// NewUnit sets this once it has added the health system to the same object. A unit made
    /// directly has null here.
    /// </summary>
    public HealthSystem Health { get; set; } = null!;

    public IDeathHandler DeathHandler { get; set; } = Dummy.Of<IDeathHandler>();

    /// <summary>
    /// NewUnit leaves this null, so a test that reads it must assign it first.
    /// </summary>
    public SimpleBlobShadow Shadow { get; set; } = null!;

    public IUnitInput Input { get; set; } = Dummy.Of<IUnitInput>();

    public IUnitEquipment Equipment { get; set; } = Dummy.Of<IUnitEquipment>();

    public void Initialize(UnitPreset preset) => throw new NotSupportedException();

    public void SetSkin(Container container, Skin skinSettings) => throw new NotSupportedException();

    public void DropLoot() => throw new NotSupportedException();

    public DebugInfo GetInfo() => new();
}
