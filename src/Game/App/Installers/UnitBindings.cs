using Skyline.Ai;
using Skyline.Combat.Equipment;
using Skyline.Combat.Handlers;
using Skyline.Combat.Reactions;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Movement.Anchors;
using Skyline.Movement.Machines;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Links;
using Skyline.Skills.Combat.Summons;
using Skyline.Skills.Combat.Summons.Drones;
using Skyline.Skills.Combat.Throws;
using Skyline.Skills.Graph;
using Skyline.Skills.Traversal.Swinging;
using Skyline.Units.Creation;
using Skyline.Units.Player;
using Skyline.Units.Presets;
using Skyline.Units.Services;
using Skyline.Units.States;
using Skyline.Units.Targeting;

namespace Skyline.App.Installers;

/// <summary>Binds what units and their fights need.</summary>
public static class UnitBindings
{
    /// <summary>Hit effects and reactions.</summary>
    public static void BindHits(this Bindings bindings, ConfigData configData)
    {
        bindings.Bind<IComboMeterInfoProvider, ComboMeterInfoProvider>();
        bindings.Bind<ICombatMessagesReceiver, CombatMessagesReceiver>();
        bindings.BindInstance(configData.EffectsDictionaryStorage).AsSelf();
        bindings.Bind<EffectsPoolsManger>().AsSelf();
        bindings.BindObject(GlobalInstaller.Alone("Visual links", static () => new VisualLinkService())).As<IVisualLinkService>();
        bindings.Bind<IUnitReactionsFactory, UnitReactionsFactory>();
        bindings.Bind<HitHaptics>().AsSelf();
    }

    /// <summary>Unit construction.</summary>
    public static void BindUnitParts(this Bindings bindings)
    {
        bindings.Bind<IGameObjectFactory, GameObjectFactory>();
        bindings.Bind<IEquipmentService, EquipmentService>();
        bindings.BindEnemyAi();
        bindings.Bind<IUnitState, UnitState>().PerRequest();
        bindings.Bind<IActiveEnemyProvider, ActiveEnemyProvider>();
    }

    public static void BindHeroSquad(this Bindings bindings)
    {
        bindings.Bind<HeroSquadService>().AsInterfaces();
        bindings.Bind<HeroSquadMediator>().AsInterfaces();
    }

    public static void BindWebServices(this Bindings bindings)
    {
        bindings.Bind<WebHandlesProvider>().AsInterfacesAndSelf();
        bindings.Bind<IWebPositionProvider, WebPositionProvider>();
        bindings.Bind<WebHandlesScanner>().AsInterfacesAndSelf();
        bindings.Bind<SwingDebugSettings>().AsSelf();
    }

    /// <summary>Unit and level lookups.</summary>
    public static void BindLevelProviders(this Bindings bindings, ConfigData configData)
    {
        bindings.Bind<SpawnPointsManager>().AsInterfacesAndSelf();
        bindings.BindInstance(configData.LevelsGenerator).AsSelf();
        bindings.BindInstance(configData.LevelsGenerator.Units).As<IUnitsDatabase>();
    }

    public static void BindUnitsServices(this Bindings bindings, ConfigData configData)
    {
        bindings.BindInstance(configData.UnitSettings.MovementStateMachineConfig).As<IMovementStateMachineFactoryConfiguration>();
        bindings.Bind<AbstractMovementStateMachineFactory>().AsInterfacesAndSelf();
        bindings.Bind<UnitFactory>().AsInterfacesAndSelf();
        bindings.Bind<PlayerProvider>().AsInterfacesAndSelf();
        bindings.Bind<ITargetSelector, TargetSelector>();
        bindings.Bind<DangerDetectorService>().AsInterfacesAndSelf();
        bindings.Bind<PlayerSkillsObserver>().AsInterfacesAndSelf();
        bindings.Bind<IDevelopmentSettings, DevelopmentSettings>();
    }

    public static void BindBattleServices(this Bindings bindings)
    {
        bindings.Bind<EnemyGroupService>().AsInterfacesAndSelf();
        bindings.Bind<ISkillContextPool, SkillContextPool>();
        bindings.Bind<SummonsManager>().AsInterfaces();
        bindings.Bind<SummonsController>().AsInterfaces();
        bindings.Bind<ProjectileCleanup>().AsInterfacesAndSelf();
        bindings.Bind<IFireflyDroneCheatOptions, FireflyDroneCheatOptions>();
        bindings.Bind<IPlayerFactory, PlayerFactory>();
        bindings.Bind<ReviveCharacterRequest>().AsInterfacesAndSelf();
        bindings.Bind<TimeScaleService>().AsInterfacesAndSelf();
        bindings.Bind<HighlightUnitEffectService>().AsInterfaces();
        bindings.Bind<PlayerEnergeticShieldService>().AsInterfaces();
    }
}
