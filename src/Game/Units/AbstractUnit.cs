using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Equipment;
using Skyline.Combat.Life;
using Skyline.Combat.Loot;
using Skyline.Combat.Reactions;
using Skyline.Combat.Weapons;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Movement;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;
using Skyline.Units.Detection;
using Skyline.Units.Events;
using Skyline.Units.Presets;
using Skyline.Units.Props;
using Skyline.Units.States;
using Skyline.Units.Stats;
using Skyline.Utilities.Coroutines;

namespace Skyline.Units;

/// <summary>A character: the root component that owns its parts.</summary>
public abstract class AbstractUnit : Component, IUnit, IDamagable, ICoroutineRunner
{
    private bool _isActive;
    private bool _canUseSkill;

    public UnitType Team { get; init; }

    public bool CanMove { get; private set; } = true;

    public bool CanUseSkill => _canUseSkill && !CombatManager.ReactionManager.HasActive;

    public bool IsActive
    {
        get => _isActive;
        set
        {
            _isActive = value;
            if (value && CombatManager.SkillTaskManager is { } taskManager)
            {
                taskManager.Initialize();
                RecalculateConditions();
            }
            else
            {
                CombatManager.InterruptAll();
            }
        }
    }

    public bool IsExist => IsAlive;

    public string DeathSound { get; private set; } = "";

    public IUnitEventBus Events { get; private set; } = null!;

    public IUnitSettings Settings { get; private set; } = null!;

    public IUnitState State { get; private set; } = null!;

    public IUnitAnimator Animator { get; private set; } = null!;

    public IUnitBody Body { get; private set; } = null!;

    public IUnitDamageRenderer? DamageRenderer { get; private set; }

    public IObstaclesDetector Detector { get; private set; } = null!;

    public ICombatManager CombatManager { get; private set; } = null!;

    public IUnitMovement Movement { get; private set; } = null!;

    public IUnitStats Stats { get; private set; } = null!;

    public IWeaponsManager Weapons { get; private set; } = null!;

    public HealthSystem Health { get; private set; } = null!;

    public IDeathHandler DeathHandler { get; private set; } = null!;

    public SimpleBlobShadow Shadow { get; private set; } = null!;

    public IUnitInput Input { get; private set; } = null!;

    public IUnitEquipment Equipment { get; private set; } = null!;

    /// <summary>Null for a unit that drops nothing.</summary>
    public ILootDropper? Dropper => Object.Get<ILootDropper>();

    [Inject]
    public void Construct(IUnitEventBus eventBus, IUnitSettings settings, IUnitState state)
    {
        Events = eventBus;
        Settings = settings;
        State = state;
        Body = Object.Require<IUnitBody>();
        Detector = Object.Require<IObstaclesDetector>();
        CombatManager = Object.Require<ICombatManager>();
        Movement = Object.Require<IUnitMovement>();
        Stats = Object.Require<IUnitStats>();
        Weapons = Object.Require<IWeaponsManager>();
        Health = Object.Require<HealthSystem>();
        Input = Object.Require<IUnitInput>();
        Equipment = Object.Require<IUnitEquipment>();
        Shadow = Object.GetInChildren<SimpleBlobShadow>(includeInactive: true)
            ?? throw new InvalidOperationException($"'{Object.Name}' has no {nameof(SimpleBlobShadow)}.");
        State.Attributes.OnAttributesChanged += RecalculateConditions;
    }

    public void Initialize(UnitPreset preset)
    {
        Object.LocalScale = Vector3.One + preset.SkinSize;
        Shadow.Object.LocalScale = Vector3.One + preset.ShadowSize;
        Movement.SetSettings(preset.Movement);
        CombatManager.Initialize();
        foreach (var weapon in preset.Weapons)
        {
            Weapons.EquipWeapon(weapon);
        }

        DeathHandler = Team == UnitType.Enemy ? new EnemyDeathHandler(this) : new PlayerDeathHandler(this);
        DeathSound = preset.DeathSound;
        if (Team == UnitType.Enemy)
        {
            State.Attributes.TryApply(UnitAttributesUtility.IsBot);
        }
    }

    public void SetSkin(Container container, Skin skinSettings)
    {
        ListenToReactions(false);
        Animator?.SkinTransform?.Destroy();

        Animator = container.InstantiateTemplate(skinSettings.Template, parent: Object);
        var skin = Animator.SkinTransform!;
        skin.LocalRotation = Quaternion.Identity;
        if (skinSettings.SkinIndex >= 0)
        {
            Animator.SelectSkin(skinSettings.SkinIndex);
        }

        ListenToReactions(true);
        DamageRenderer = skin.Get<IUnitDamageRenderer>();
    }

    public virtual void TakeHit(DamageObject damageObject) => CombatManager.TakeHit(damageObject);

    public void DropLoot()
    {
        if (Stats.LastHit.Damage?.TemporaryData.Inflictor?.Body.Transform is { } killer)
        {
            Dropper?.Drop(killer);
        }
    }

    public DebugInfo GetInfo() => new()
    {
        BodyPosition = $"{Body.Position}",
        BodyVelocity = $"{Body.Velocity}",
        CharacterState = new DebugInfo.State
        {
            IsClimbing = State.IsClimbing,
            IsMoving = State.IsMoving,
            IsSitting = State.IsSitting,
            IsOnGround = State.IsOnGround,
            IsWallRunning = State.IsWallRunning,
        },
        Attributes = [.. State.Attributes.Attributes.Select(static attribute => attribute.Name)],
        CurrentMoveTactic = Movement.CurrentMoveTactic,
        ActiveSkills = [.. CombatManager.ActiveSkills.AllSkills.Select(Describe)],
        ActiveReactions = [.. CombatManager.ReactionManager.ActiveReactions.Select(Describe)],
        StoredReactions = [.. CombatManager.ReactionManager.StoredSequence.Select(Describe)],
    };

    /// <summary>Animation event: restores the team's physics layer.</summary>
    public void ResetLayer() => UnitUtils.RestoreLayer(this);

    /// <summary>Animation event: switches to the skill physics layer.</summary>
    public void EnableSkillLayer() => UnitUtils.UseSkillLayer(Body);

    protected override void OnEnabled()
    {
        Shadow.Object.IsActive = true;
        ListenToReactions(true);
    }

    protected override void OnStarted()
    {
        CombatManager.SkillTaskManager?.Initialize();
        // Unparented, so that the shadow stays flat however the unit rotates.
        Shadow.Object.SetParent(null);
    }

    protected override void OnDisabled()
    {
        Shadow.Object.IsActive = false;
        ListenToReactions(false);
    }

    protected override void OnDestroyed()
    {
        // His other parts still end, but his successor decides what the player collides with.
        State.Attributes.OnAttributesChanged -= RecalculateConditions;
        ListenToReactions(false);
        Shadow?.Object.Destroy();
    }

    private static DebugInfo.ActiveSkill Describe(IActiveSkill skill) => new() { Key = skill.Key, Status = $"{skill.Status}" };

    private static DebugInfo.ActiveReaction Describe(IUnitReaction reaction) =>
        new() { Type = reaction.GetType().Name, Status = $"{reaction.Status}" };

    /// <summary>Subscribes the current animator to reactions, at most once, or unsubscribes it.</summary>
    private void ListenToReactions(bool isListening)
    {
        if (Animator is null || CombatManager?.ReactionManager is not { } reactions)
        {
            return;
        }

        reactions.ReactionSwitchState -= Animator.UnitReactionStateChanged;
        if (isListening)
        {
            reactions.ReactionSwitchState += Animator.UnitReactionStateChanged;
        }
    }

    private void RecalculateConditions()
    {
        CanMove = Settings.CanMove.IsPassed(this);
        _canUseSkill = Settings.CanRunSkill.IsPassed(this);
        if (Team == UnitType.Player)
        {
            // In the air the player passes through small things instead of getting caught on them.
            var isInAir = State.Attributes.HasAny(UnitAttributesUtility.AirAttributes);
            UnitUtils.SetDecorCollisions(!isInAir);
        }
    }
}
