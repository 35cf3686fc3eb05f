using Skyline.Ai;
using Skyline.App.Configuration;
using Skyline.App.Settings;
using Skyline.Combat.Counters;
using Skyline.Combat.Equipment;
using Skyline.Combat.Handlers;
using Skyline.Combat.Reactions;
using Skyline.Debugging;
using Skyline.Engine.Composition;
using Skyline.Engine.Scenes;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Movement;
using Skyline.Movement.Anchors;
using Skyline.Movement.Machines;
using Skyline.Presentation.Input;
using Skyline.Skills.Traversal.Swinging;
using Skyline.Units.Creation;
using Skyline.Units.Player;
using Skyline.Units.Presets;
using Skyline.Units.Services;
using Skyline.Units.States;
using Skyline.Utilities.Effects;

namespace Skyline.App.Installers;

/// <summary>Binds what units and their fights need.</summary>
public static class UnitBindings
{
    public static void BindUnitServices(this Bindings bindings)
    {
        bindings.BindGetter(static container => Asset<UnitSettings>(container)).As<IUnitSettings>();
        bindings.BindGetter(static container => Asset<UnitSettings>(container).MovementStateMachineConfig)
            .As<IMovementStateMachineFactoryConfiguration>();
        bindings.BindGetter(static container => Asset<LayersConfig>(container)).As<ILayersConfig>();
        bindings.BindGetter(static container => Asset<WebInteractionConfig>(container)).As<IWebInteractionConfig>();
        bindings.BindGetter(static container => Asset<LevelsGeneratorConfig>(container).Units).As<IUnitsDatabase>();
        bindings.BindGetter(static container => Asset<SceneAttributeConfigs>(container)).As<ISceneAttributeConfigs>();
        bindings.BindGetter(static container => Asset<CounterReactionsConfig>(container)).As<ICounterReactionsConfigurations>();
        bindings.BindGetter(static container => Asset<EquipmentSetConfig>(container)).As<IEquipmentSetConfig>();
        bindings.BindGetter(static container => Asset<EffectsDictionaryStorage>(container)).AsSelf();
        bindings.Bind<IAttackPowerConfiguration, AttackPowerConfiguration>();
        bindings.Bind<IDevelopmentSettings, DevelopmentSettings>();
        bindings.Bind<EffectsPoolsManger>().AsSelf();

        bindings.Bind<IComboMeterInfoProvider, ComboMeterInfoProvider>();
        bindings.Bind<ICombatMessagesReceiver, CombatMessagesReceiver>();
        bindings.Bind<HitHaptics>().AsSelf();
        bindings.Bind<IUnitReactionsFactory, UnitReactionsFactory>();
        bindings.Bind<IGameObjectFactory, GameObjectFactory>();
        bindings.Bind<IEnemyFeatures, EnemyFeatures>();
        bindings.Bind<IUnitState, UnitState>().PerRequest();
        bindings.Bind<IBotTargetsStorage, BotTargetsStorage>();
        bindings.Bind<IActiveEnemyProvider, ActiveEnemyProvider>();
        bindings.Bind<EnemiesCombatHighlighter>().AsInterfacesAndSelf();
        bindings.Bind<PlayerInputActivator>().AsInterfacesAndSelf();
        bindings.Bind<KeyboardInputManager>().AsInterfacesAndSelf();
        bindings.Bind<PointerRelease>().AsInterfaces();
        bindings.Bind<WebHandlesProvider>().AsInterfacesAndSelf();
        bindings.Bind<IWebPositionProvider, WebPositionProvider>();
        bindings.Bind<WebHandlesScanner>().AsInterfacesAndSelf();
        bindings.Bind<SwingDebugSettings>().AsSelf();
        bindings.Bind<AbstractMovementStateMachineFactory>().AsInterfacesAndSelf();
        bindings.Bind<UnitFactory>().AsInterfacesAndSelf();
        bindings.BindObject(new Template<UnitsMovementManager>("Units' movement", static () => With<UnitsMovementManager>())).AsSelf();
        bindings.Bind<PlayerProvider>().AsInterfacesAndSelf();
        bindings.Bind<HeroSquadService>().AsInterfacesAndSelf();
        bindings.Bind<HeroSquadMediator>().AsInterfacesAndSelf();
        bindings.Bind<DangerDetectorService>().AsInterfacesAndSelf();
        bindings.Bind<PlayerSkillsObserver>().AsInterfacesAndSelf();
        bindings.Bind<EnemyGroupService>().AsInterfacesAndSelf();
        bindings.Bind<IPlayerFactory, PlayerFactory>();
        bindings.Bind<SpawnPointsManager>().AsInterfacesAndSelf();
        bindings.Bind<TimeScaleService>().AsInterfacesAndSelf();
        bindings.Bind<ReviveCharacterRequest>().AsInterfacesAndSelf();
        bindings.Bind<HighlightUnitEffectService>().AsInterfaces();
        bindings.Bind<PlayerEnergeticShieldService>().AsInterfaces();
    }

    public static void BindUnitControllers(this Bindings bindings)
    {
        bindings.Bind<PlayerDeathController>().AsInterfaces();
        bindings.Bind<PlayerUnitController>().AsInterfaces();
        bindings.Bind<ComboMeterController>().AsInterfaces();
        bindings.Bind<EnergeticShieldEffectController>().AsInterfaces();
    }

    private static T Asset<T>(Container container) where T : class => container.Resolve<IConfigProviderService>().Get<T>()!;

    private static SceneObject With<T>() where T : Component, new()
    {
        var thing = new SceneObject(typeof(T).Name);
        thing.Add<T>();
        return thing;
    }
}
