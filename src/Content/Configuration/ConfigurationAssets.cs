using Skyline.App.Configuration;
using Skyline.App.Configuration.Assets;
using Skyline.App.Diagnostics;
using Skyline.App.Settings;
using Skyline.Combat.Counters;
using Skyline.Combat.Equipment;
using Skyline.Combat.Handlers;
using Skyline.Content.Cameras;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Figures;
using Skyline.Content.City;
using Skyline.Content.Combat;
using Skyline.Content.Configuration.Pictures;
using Skyline.Content.Controls;
using Skyline.Content.Effects;
using Skyline.Content.Movement;
using Skyline.Content.Sounds;
using Skyline.Content.Units;
using Skyline.Content.Windows;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Diagnostics;
using Skyline.Engine.Physics;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Missions.Flow;
using Skyline.Movement;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Services.Audio;
using Skyline.Services.Reporting;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Units.Presets;
using Skyline.World;

namespace Skyline.Content.Configuration;

/// <summary>Makes all configuration assets of one started game.</summary>
public static class ConfigurationAssets
{
    public static ConfigData Make() => Make(new SoundCatalogue(), new CharacterLooks());

    /// <summary>How much this build logs.</summary>
    public static DebugConfigurations MakeDebugging() => new() { AllowedLogType = LogLevel.Info };

    public static ConfigData Make(SoundCatalogue sounds, CharacterLooks looks)
    {
        GameConfig numbers = null!;
        UnitCatalogue units = null!;
        Parallel.Invoke(
            () => numbers = GameConfigDocument.Read(), () => units = new UnitCatalogue(new FigureTemplates(looks, new ClipLibrary())));
        return Make(numbers, sounds, units);
    }

    private static ConfigData Make(GameConfig numbers, SoundCatalogue sounds, UnitCatalogue units) => new()
    {
        BuildSprites = GameWindows.StartPictures(),
        AttributionEventsConfig = new AttributionEventsConfig(),
        ResourcesViewSettings = MakeResourceIcons(new WindowIcons()),
        LevelsGenerator = MakeLevels(new SceneId(CityScene.Name)),
        MusicSettings = GameSounds.MainThemes(),
        SoundsDatabase = GameSounds.Database(sounds),
        GameConfig = numbers,
        AssetDatabase = MakeAssets(new WindowIcons(), units),
        PlayerInputSettings = ControlTable.Make(),
        CameraEffectsConfig = GameCameras.MakeEffects(),
        GameSettings = new GameSettings(),
        AttackPowerSettings = new AttackPowerSettings(),
        PrefabsSettings = UnitTemplates.Make(),
        UnitSettings = SharedUnitSettings.Make(),
        LayersConfig = MovementLayers.Make(NameLayers()),
        WebInteractionConfig = WebNumbers.Make(NameLayers()),
        UnitsDatabase = units.Units,
        SkillsDictionary = units.Skills,
        SceneAttributeConfigs = new SceneAttributeConfigs(),
        DamageSendersConfig = HitRules.MakeSenders(),
        DamageHandlersConfig = HitRules.MakeHandlers(),
        CounterReactionsConfig = new CounterReactionsConfig(),
        FocusMultiplicationConfig = HitRules.MakeFocus(),
        ImpactEffectsSettings = HitRules.MakeImpact(),
        CombatMessagesViewSettings = HitRules.MakeMessages(),
        EquipmentSetConfig = new EquipmentSetConfig(),
        EffectsDictionaryStorage = GameEffects.MakeEffects(),
    };

    private static LayerTable NameLayers()
    {
        var layers = new LayerTable();
        WorldLayers.NameAll(layers);
        return layers;
    }

    private static LevelsGeneratorConfig MakeLevels(SceneId city) => new()
    {
        LevelsSet = [new CampaignMissionDatabase("Campaign", city)],
        SideMissions = new SideMissionDatabase { DefaultScene = city },
    };

    private static ResourcesViewSettings MakeResourceIcons(WindowIcons icons) => new()
    {
        DefaultIcon = icons.Burst,
        ResourceViewConfigs =
        [
            new(new ResourceContent(new Cash()), icons.Cash),
            new(new ResourceContent(new HeroToken()), icons.Star),
            new(new ResourceContent(new AdToken()), icons.Play),
        ],
    };

    private static AssetDatabase MakeAssets(WindowIcons icons, UnitCatalogue units) => new()
    {
        ConfigurationAssetSet = [.. units.Skins],
        SpriteAssetSet = [.. SkillSigns.Make(), .. CityPictures.Make(icons), .. ProgressionPictures.Make(icons), .. HeroPortraits.Make()],
    };
}
