using System.Numerics;
using Skyline.Ai;
using Skyline.Combat.Counters;
using Skyline.Combat.Handlers;
using Skyline.Combat.Reactions;
using Skyline.Combat.Senders;
using Skyline.Configuration;
using Skyline.Configuration.Assets;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Configuration.Enemies;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Heroes;
using Skyline.Services.Scenes;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Passive;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Events;
using Skyline.Units.Presets;
using Skyline.Units.Stats;

namespace Skyline.Units.Creation;

/// <inheritdoc cref="IUnitFactory"/>
public sealed class UnitFactory : IUnitFactory
{
    private readonly Container _container;
    private readonly IConfigProviderService _configProviderService;
    private readonly IEnemyConfiguration _enemyConfiguration;
    private readonly ICharacterProvider _characterProvider;
    private readonly IAttackPowerConfiguration _attackPowerConfiguration;
    private readonly ISceneAttributeConfigs _sceneAttributeConfigs;
    private readonly ICampaignLevelProvider _campaignLevelProvider;
    private readonly ISceneService _sceneService;
    private readonly IAssetDatabase _assetDatabase;
    private readonly IEnemyFeatures _enemyFeatures;
    private readonly DamageHandlerFactory _damageHandlerFactory;
    private readonly DamageSendersFactory _damageSendersFactory;
    private int _unitIndex = 1;

    public UnitFactory(
        Container container,
        IConfigProviderService configProviderService,
        IEnemyConfiguration enemyConfiguration,
        ICharacterProvider characterProvider,
        IAttackPowerConfiguration attackPowerConfiguration,
        ISceneAttributeConfigs sceneAttributeConfigs,
        ICampaignLevelProvider campaignLevelProvider,
        ISceneService sceneService,
        IAssetDatabase assetDatabase,
        IEnemyFeatures enemyFeatures)
    {
        _container = container;
        _configProviderService = configProviderService;
        _enemyConfiguration = enemyConfiguration;
        _characterProvider = characterProvider;
        _attackPowerConfiguration = attackPowerConfiguration;
        _sceneAttributeConfigs = sceneAttributeConfigs;
        _campaignLevelProvider = campaignLevelProvider;
        _sceneService = sceneService;
        _assetDatabase = assetDatabase;
        _enemyFeatures = enemyFeatures;
        _damageHandlerFactory = new DamageHandlerFactory(configProviderService, container);
        _damageSendersFactory = new DamageSendersFactory(configProviderService, container);
    }

    public event Action<IUnit>? OnSpawnUnit;

    public event Action<IUnit>? OnSpawnPlayer;

    public IUnit? Player { get; private set; }

    public IUnit SpawnPlayer(UnitPreset preset, Vector3 position, Quaternion rotation, float healthNormalized, float attackPower)
    {
        var unit = CreateUnit(preset, position, rotation, UnitType.Player, attackPower);
        unit.Health.Normalize = healthNormalized;
        Player = unit;
        unit.Object.IsActive = true;
        OnSpawnUnit?.Invoke(unit);
        OnSpawnPlayer?.Invoke(unit);
        return unit;
    }

    public IUnit SpawnPlayerCompanion(UnitPreset preset, Vector3 position, Quaternion rotation) => SpawnNeutral(preset, position, rotation);

    public IUnit SpawnEnemy(
        UnitPreset preset, Vector3 position, Quaternion rotation, BotsBrainId botsBrainId, EnemyGroupId enemyGroupId,
        bool activateGameObject)
    {
        var unit = CreateUnit(preset, position, rotation, UnitType.Enemy);
        unit.Object.Require<EnemyController>().SetSettings(preset.BehaviourConfig, botsBrainId, enemyGroupId, _enemyFeatures);
        unit.Object.IsActive = activateGameObject;
        OnSpawnUnit?.Invoke(unit);
        return unit;
    }

    public IUnit SpawnNeutral(UnitPreset preset, Vector3 position, Quaternion rotation)
    {
        var unit = CreateUnit(preset, position, rotation, UnitType.Neutral);
        unit.Object.IsActive = true;
        OnSpawnUnit?.Invoke(unit);
        return unit;
    }

    private AbstractUnit CreateUnit(UnitPreset preset, Vector3 position, Quaternion rotation, UnitType unitType, float attackPower = 0f)
    {
        var unit = Instantiate(unitType, position, rotation);
        unit.IsActive = false;
        if (preset.ColliderRadius > 0f)
        {
            unit.Body.Radius = preset.ColliderRadius;
        }

        SetUnitName(unit, preset);
        unit.SetSkin(_container, unitType == UnitType.Player ? SkinOfHero(preset) : preset.Skin);
        unit.Animator.SetStyles(preset.RelaxStyle, false);
        unit.Animator.SetStyles(preset.BattleStyle, true);
        unit.Stats.InitStats(preset, LevelStatsOf(preset, unitType), attackPower);
        InitUnitSkillsManagers(unit, preset);
        SetSceneAttribute(unit);
        unit.Initialize(preset);
        return unit;
    }

    /// <summary>The unit gets its own signal bus and stays inactive until it is complete.</summary>
    private AbstractUnit Instantiate(UnitType unitType, Vector3 position, Quaternion rotation)
    {
        var settings = _configProviderService.Get<UnitPrefabsSettings>()!;
        var template = unitType switch
        {
            UnitType.Player => settings.PlayerPrefab,
            UnitType.Enemy => settings.EnemyPrefab,
            UnitType.Neutral => settings.NpcPrefab,
            _ => throw new ArgumentOutOfRangeException(nameof(unitType), unitType, null),
        };
        var container = _container.CreateChild(static bindings =>
        {
            UnitEventBus.DeclareSignals(bindings.Signals);
            bindings.Bind<IUnitEventBus, UnitEventBus>();
        });
        return container.InstantiateTemplate(template, position, rotation, active: false, scene: Runtime.Current.Scenes.Current);
    }

    private void SetUnitName(AbstractUnit unit, UnitPreset preset)
    {
        if (unit.Team != UnitType.Player)
        {
            unit.Object.Name = $"{(unit.Team == UnitType.Neutral ? "NPC" : "Enemy")}({_unitIndex++})_{preset.Skin.Template.Name}";
        }
    }

    private Skin SkinOfHero(UnitPreset preset) =>
        _assetDatabase.GetConfigurationAsset<Skin>(_characterProvider.Get((CharacterId)preset.Id).CurrentSkin!.SkinAssetId);

    private IUnitLevelStatsProvider LevelStatsOf(UnitPreset preset, UnitType unitType) => unitType switch
    {
        UnitType.Player => new PlayerUnitLevelStatsProvider(_characterProvider.Get((CharacterId)preset.Id)),
        UnitType.Enemy => new EnemyUnitLevelStatsProvider(preset.Id, _enemyConfiguration, _campaignLevelProvider),
        _ => new NeutralUnitLevelStatsProvider(),
    };

    private void InitUnitSkillsManagers(AbstractUnit unit, UnitPreset preset)
    {
        var isPlayer = unit.Team == UnitType.Player;
        var reactions = new UnitReactionManager(_container.Resolve<IUnitReactionsFactory>(), unit);
        IActiveSkillsManagerFactory activeSkillsFactory = isPlayer
            ? new PlayerActiveSkillsManagerFactory(_configProviderService, _characterProvider)
            : new EnemyActiveSkillsManagerFactory();
        IPassiveSkillsManagerFactory passiveSkillsFactory = isPlayer
            ? new PlayerPassiveSkillsManagerFactory(_configProviderService, _characterProvider)
            : new EnemyPassiveSkillsManagerFactory();
        var activeSkills = activeSkillsFactory.Create(unit, preset, _container);
        var passiveSkills = passiveSkillsFactory.Create(unit, preset, _container);
        var counterReactions = new CounterReactionsManager(unit);
        preset.Skills.CounterReactions?.CounterReactions.ForEach(counterReactions.Add);

        List<ActiveSkillModel> baseSkills = [.. preset.Skills.ActiveSkills.Select(static skill => skill.SkillModel)];
        var usage = _configProviderService.Get<UnitsSkillsDictionary>()?.GetDecoder(preset).ActiveSkillsSequence
            ?? new ActiveSkillsUsageSequence();
        ISkillTaskManager taskManager = isPlayer
            ? new PlayerSkillTaskManager(unit, activeSkills, baseSkills, usage, _attackPowerConfiguration)
            : new EnemySkillTaskManager(unit, activeSkills, baseSkills);

        unit.CombatManager.SetDamageHandler(_damageHandlerFactory.CreateChain(unit));
        unit.CombatManager.SetDamageSender(_damageSendersFactory.CreateChain(unit));
        unit.CombatManager.Build(reactions, activeSkills, passiveSkills, counterReactions, taskManager);
    }

    private void SetSceneAttribute(AbstractUnit unit)
    {
        if (_sceneAttributeConfigs.GetSceneAttributeConfigBySceneId(_sceneService.CurrentSceneId) is { } config)
        {
            unit.State.Attributes.TryApply(unit.Team == UnitType.Player ? config.Player : config.Enemy);
        }
    }
}
