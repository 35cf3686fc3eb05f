using Skyline.App;
using Skyline.App.Diagnostics;
using Skyline.Combat.Life;
using Skyline.Configuration.Assets;
using Skyline.Configuration.Settings;
using Skyline.Content.Audio;
using Skyline.Content.Cameras;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Pedestrians;
using Skyline.Content.Characters.Units;
using Skyline.Content.City;
using Skyline.Content.City.LootBoxes;
using Skyline.Content.City.Traffic;
using Skyline.Content.Combat;
using Skyline.Content.Controls;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Effects;
using Skyline.Content.Enemies.Shared;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Content.Heroes.Shared.Previews;
using Skyline.Content.Missions.Campaign;
using Skyline.Content.Missions.Campaign.Chain1Parcel;
using Skyline.Content.Missions.Deliveries;
using Skyline.Content.Missions.Shared;
using Skyline.Content.Missions.Talks;
using Skyline.Content.Ui.Dialogue;
using Skyline.Content.Ui.Heroes;
using Skyline.Content.Ui.Hud.Bars;
using Skyline.Content.Ui.Hud.Battle;
using Skyline.Content.Ui.Hud.Combat;
using Skyline.Content.Ui.Hud.Markers;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Content.Ui.Progression;
using Skyline.Content.Ui.Rewards;
using Skyline.Content.Ui.Startup;
using Skyline.Content.Ui.Tutorials;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Physics;
using Skyline.Guidance.Tutorials;
using Skyline.Guidance.Tutorials.Conditions.Progress;
using Skyline.Localization;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Resources;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Services.Notifications;
using Skyline.Services.Reporting;
using Skyline.Skills.Framework.Search;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Rewards.Cases;
using Skyline.Ui.Rewards.HeroUnlock;
using Skyline.Ui.Rewards.Results;
using Skyline.Ui.Rewards.SkillChoice;
using Skyline.Ui.SideMissions;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;

namespace Skyline.Content.Configuration;

/// <summary>Creates all configuration assets of a game session.</summary>
public static class ConfigurationAssets
{
    public static ConfigData Create() => Create(new SoundCatalogue(), static () => new Cast(), PhraseBook.Load);

    /// <summary>How much this build logs.</summary>
    public static DebugConfigurations CreateDebugging() => new() { AllowedLogType = LogLevel.Info };

    /// <summary>Builds the slow parts in parallel; the phrases are requested last.</summary>
    public static ConfigData Create(SoundCatalogue sounds, Func<Cast> cast, Func<LocalizedFrasesDatabase> phrases)
    {
        GameConfig numbers = null!;
        UnitCatalogue units = null!;
        Parallel.Invoke(
            () => units = new UnitCatalogue(cast(), phrases()), () => numbers = GameConfigDocument.Read());
        var texts = phrases();
        return Create(numbers, sounds, units, new MissionCatalogue(units.Units, units.Cast, texts), texts);
    }

    private static ConfigData Create(
        GameConfig numbers, SoundCatalogue sounds, UnitCatalogue units, MissionCatalogue missions, LocalizedFrasesDatabase phrases) => new()
        {
            ServiceData = new ServiceData(),
            DailyGift = DailyGiftWindow.CreateSettings(),
            BuildSprites = StartupWindows.CreateSprites(),
            AttributionEventsConfig = NameAttributionEvents(),
            ProductEventFilterConfig = new ProductEventFilterConfig(),
            ResourcesViewSettings = CreateResourceIcons(new UiIcons()),
            Languages = CreateLanguages(phrases),
            HealthBarSettings = HealthBarStyles.Create(),
            IndicatorsConfig = IndicatorStyles.Create(new UiIcons()),
            Tutorials = new TutorialConfiguration(ScreenTutorials.Create(), SkillTutorials.Create()),
            FreePlayStatusConfig = CreateFreePlay(),
            SideMissionsConfig = CreateSideMissions(),
            SpawnVariantsConfig = SpawnFormations.Create(),
            CameraConfig = CameraModes.CreatePlayerOrbits(),
            UnitDamageRendererSet = [.. Enum.GetValues<UnitDamageStage>().Select(FromItsFifth)],
            LevelsGenerator = CreateLevels(units.Units, missions),
            MissionMessages = missions.Messages,
            HeroSenseHighlights = HeroSensors.CreateHighlights(),
            Conversations = missions.Talks.Conversations,
            UnitNames = missions.Talks.Names,
            ConversationTyping = TalkCatalogue.Typing,
            InteractableObjectSettings = InteractionPrompt.CreateMarker(),
            Reminders = Reminders.Create(phrases),
            ReminderConditions = new NotificationConditions(),
            MusicSettings = GameSounds.MainThemes(),
            SoundsDatabase = GameSounds.Database(sounds),
            GameConfig = numbers,
            AssetDatabase = CreateAssets(new UiIcons(), units, missions, new CutsceneCatalogue(units.Cast, phrases), numbers),
            InputSettings = DefaultBindings.Create(),
            CameraEffectsConfig = GameCameras.CreateEffects(),
            CarTrafficConfigurations = CityTraffic.Create(),
            CityCrowdConfiguration = CityCrowd.Create(units.Cast),
            SceneGridConfig = CityStreaming.CreateGrid(),
            DynamicObjectsConfig = CityStreaming.CreateGroups(),
            GameSettings = new GameSettings(),
            PlayerPower = new AttackPowerSettings(),
            PrefabsSettings = UnitTemplates.Create(),
            UnitSettings = SharedUnitSettings.Create(units.Movement),
            UnitlayersConfig = MovementLayers.Create(NameLayers()),
            WebInteractionConfig = WebAnchorTuning.Create(NameLayers(), units.HeroesWithoutZip),
            SkillDecoders = units.Skills,
            SceneAttributeConfigs = new SceneAttributeConfigs(),
            BotsConfig = EnemyBrains.Create(),
            BotsMoveTacticsConfig = EnemyTactics.CreatePresets(),
            SearchTargetConfig = new TargetsSearchConfig(),
            EnergeticShieldEffectConfig = ShieldEffects.Create(),
            DamageSendersConfig = DamagePipeline.CreateSenders(),
            DamageHandlersConfig = DamagePipeline.CreateHandlers(),
            CounterReactionsConfig = Counters.CreateRules(),
            FocusMultiplicationConfig = DamagePipeline.CreateFocus(),
            ImpactEffectsSettings = DamagePipeline.CreateImpact(),
            CombatMessagesView = CombatMessageStyles.Create(DamagePipeline.CreateMessageTypes()),
            EquipmentSetConfig = [.. DeliveryAssets.CreateEquipment(units.HeroIds), .. units.CreateEquipment()],
            EffectsDictionaryStorage = GameEffects.CreateEffects(units.Cast.Characters.SelectMany(static each => each.CreateEffects())),
        };

    /// <summary>There are no real attribution tokens: these only name the events in the log.</summary>
    private static AttributionEventsConfig NameAttributionEvents() => new()
    {
        Watched10RewardedInFirstDayEventToken = "Watched10RewardedInFirstDay",
        ProductEventToken = "Product",
        ControlGroupEventToken = "ControlGroup",
        CameraManuallyRotatedToken = "CameraManuallyRotated",
        DebugTechFunnelEventToken = "TechFunnel",
    };

    private static LayerTable NameLayers()
    {
        var layers = new LayerTable();
        WorldLayers.NameAll(layers);
        return layers;
    }

    private static LevelsGeneratorConfig CreateLevels(AllUnitsDatabase units, MissionCatalogue missions) => new()
    {
        Units = units,
        LevelsSet = [missions.Campaign],
        SideMissions = missions.Side.Database,
        Encounters = missions.Encounters,
    };

    private static LanguagePresetDatabase CreateLanguages(LocalizedFrasesDatabase phrases)
    {
        var languages = phrases.GetFrase("language")!;
        SystemLanguage[] ofComputers = [SystemLanguage.French, SystemLanguage.Indonesian, SystemLanguage.Portuguese, SystemLanguage.Spanish];
        return new LanguagePresetDatabase
        {
            Languages = languages,
            ObjectsList =
            [
                Preset(SystemLanguage.English, "language.english"),
                Preset(SystemLanguage.Russian, "language.russian"),

                // On a computer in a language without a translation, all texts are English.
                .. ofComputers.Where(language => !languages.HasLanguage(language))
                    .Select(language => Preset(language, $"language.{language}", "language.english")),
            ],
        };

        LanguagePreset Preset(SystemLanguage language, string key, string? name = null) =>
            new() { SecretUniqueKey = key, Lang = language, ViewName = phrases.GetFrase(name ?? key) };
    }

    private static SideMissionsConfig CreateSideMissions() => new()
    {
        SideMissionReachDistance = 25f,
        // The first of the campaign's chains comes first.
        SpawnSideMissionsCondition = new CampaignLevelGreaterCondition(CampaignRoster.LevelOf(nameof(OtherBusiness))),
    };

    private static FreePlayStatusConfig CreateFreePlay() => new()
    {
        NotFreePlayUnitAttributes = [UnitAttributesUtility.Dead, UnitAttributesUtility.InBattle, UnitAttributesUtility.CinematicPlaying],
        NotFreePlayViews =
        [
            nameof(MissionCompleteMediator), nameof(LevelRewardsHeroUnlockViewMediator), nameof(LevelRewardsSkillsViewMediator),
            nameof(LevelRewardsCasesViewMediator), nameof(SideMissionSelectionViewMediator),
        ],
        FreePlayScenes = [new SceneId(CityScene.Name)],
        // Whatever begins with a talk or runs against a clock.
        NotFreePlayCampaignMissionTypes =
        [
            MissionType.BossFight, MissionType.Delivery, MissionType.ChaseCar, MissionType.DefendObject, MissionType.Tutorial,
            MissionType.Cutscene,
        ],
    };

    /// <summary>A unit looks one damage stage worse for each fifth of its health lost.</summary>
    private static UnitDamageRendererConfig FromItsFifth(UnitDamageStage stage) => new((int)stage * 0.2f, stage);

    private static ResourcesViewSettings CreateResourceIcons(UiIcons icons) => new()
    {
        DefaultIcon = icons.Burst,
        ResourceViewConfigs =
        [
            new(new ResourceContent(new Cash()), icons.Cash),
            new(new ResourceContent(new HeroToken()), icons.Star),
            new(new CharacterRandomSkillContent(), icons.Bolt),
            new(new ResourceContent(new AdToken()), icons.Play),
            new(new ResourceContent(new ChestSet(new ChestId("Street"), 0)), icons.Rewards.Chest),
            new(new ResourceContent(new ChestSet(new ChestId("Golden"), 0)), icons.Rewards.GoldenChest),
        ],
    };

    private static AssetDatabase CreateAssets(
        UiIcons icons, UnitCatalogue units, MissionCatalogue missions, CutsceneCatalogue cutscenes, GameConfig numbers) => new()
        {
            VideoAssetSet = SkillPreviews.Create(units, numbers),
            GameObjectAssetSet =
            [.. missions.Templates, .. cutscenes.Templates, .. units.CreateTemplates(), StandTemplates.CreateRewardStand()],
            ConfigurationAssetSet = [.. units.Skins],
            SpriteAssetSet = [.. SkillIcons.Create(), .. CitySprites.Create(icons), .. ResultWidgets.CreateMissionIcons(icons),
            .. ProgressionSprites.Create(icons), .. TalkCatalogue.CreateIcons(icons), .. missions.Side.CreateSprites(),
            .. LootWidgets.CreateIcons(icons), .. units.CreateIcons()],
        };
}
