/*
 * Gathers configuration assets in public fields and lists them by type. GetListOfConfigs finds the
 * fields by reflection, so a new public instance field joins the list with no other edit.
 * Reflection promises no order of its own, which is why the fields are sorted by metadata token.
 * Values are read anew on each call, so a field reassigned later shows up in the next list but not
 * in one already made.
 */
using System.Reflection;
using Skyline.Ai.Brains;
using Skyline.Ai.Tactics.Configs;
using Skyline.Combat.Counters;
using Skyline.Combat.Equipment;
using Skyline.Combat.Handlers;
using Skyline.Combat.Senders;
using Skyline.Configuration.Assets;
using Skyline.Configuration.Settings;
using Skyline.Guidance.Conversations;
using Skyline.Guidance.Messages;
using Skyline.Guidance.Tutorials;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Features.Gifts;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Phases.Spawning;
using Skyline.Movement;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Input;
using Skyline.Services.Audio;
using Skyline.Services.Notifications;
using Skyline.Services.Reporting;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Framework.Usage;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Units.Presets;
using Skyline.Units.Services;
using Skyline.World.Cars;
using Skyline.World.Crowd;
using Skyline.World.HeroSense;
using Skyline.World.Interaction.Indicators;
using Skyline.World.Streaming;
using Skyline.World.Streaming.Objects.Configs;

namespace Skyline.App;

/// <summary>All configuration assets that are looked up by type, one field per type.</summary>
public sealed class ConfigData
{
    /// <summary>
    /// Keep these as public fields. The backing field of an auto-property is private, so GetFields
    /// would pass over it and the asset would drop out of the list without a compile error. The
    /// required modifier makes an object initializer that omits a field fail to compile.
    /// </summary>
    public required UnitPrefabsSettings PrefabsSettings;
    public required PlayerInputSettings InputSettings;
    public required ServiceData ServiceData;
    public required DailyGiftSettings DailyGift;
    public required BuildSpritesConfig BuildSprites;
    public required AttributionEventsConfig AttributionEventsConfig;
    public required ProductEventFilterConfig ProductEventFilterConfig;
    public required ResourcesViewSettings ResourcesViewSettings;
    public required LanguagePresetDatabase Languages;
    public required HealthBarSettings HealthBarSettings;
    public required IndicatorsConfig IndicatorsConfig;
    public required CameraEffectsConfig CameraEffectsConfig;
    public required LevelsGeneratorConfig LevelsGenerator;
    public required MissionMessageConfigurations MissionMessages;
    public required HeroSenseObjectsSetConfig HeroSenseHighlights;
    public required ConversationDatabaseConfig Conversations;
    public required UnitNamesConfig UnitNames;
    public required ConversationTypingConfig ConversationTyping;
    public required InteractableObjectSettings InteractableObjectSettings;
    /// <summary>
    /// Listed under NotificationDatabse, since the key is the field's type as declared; the name
    /// Reminders does not appear in the list.
    /// </summary>
    public required NotificationDatabse Reminders;
    public required NotificationConditions ReminderConditions;
    public required SceneAttributeConfigs SceneAttributeConfigs;
    public required FreePlayStatusConfig FreePlayStatusConfig;
    public required TutorialConfiguration Tutorials;
    public required SideMissionsConfig SideMissionsConfig;
    public required SpawnVariantsConfig SpawnVariantsConfig;
    public required ThirdPersonCameraConfig CameraConfig;
    /// <summary>
    /// Handlers and senders have types of their own and therefore separate keys. Two fields of one
    /// type would yield two pairs with the same key, as GetListOfConfigs neither merges nor rejects
    /// duplicates.
    /// </summary>
    public required UnitDamageHandlersConfig DamageHandlersConfig;
    public required UnitDamageSendersConfig DamageSendersConfig;
    public required UnitSettings UnitSettings;
    public required TargetsSearchConfig SearchTargetConfig;
    public required LayersConfig UnitlayersConfig;
    public required BotsConfig BotsConfig;
    public required MovementTacticConfigsPreset BotsMoveTacticsConfig;
    public required CounterReactionsConfig CounterReactionsConfig;
    /// <summary>
    /// Renaming a field leaves the list unchanged, while changing its type changes the key that the
    /// asset is found by. If the type became a base class or interface, that would be the key, not
    /// the class of the asset.
    /// </summary>
    public required UnitsSkillsDictionary SkillDecoders;
    public required AttackPowerSettings PlayerPower;
    public required FocusMultiplicationConfig FocusMultiplicationConfig;
    public required UnitDamageRendererSetConfig UnitDamageRendererSet;
    public required WebInteractionConfig WebInteractionConfig;
    public required MainThemesSettings MusicSettings;
    public required SoundsDatabase SoundsDatabase;
    public required GameConfig GameConfig;
    public required AssetDatabase AssetDatabase;
    public required EquipmentSetConfig EquipmentSetConfig;
    public required CombatMessagesViewSettings CombatMessagesView;
    public required ImpactEffectsSettings ImpactEffectsSettings;
    public required EnergeticShieldEffectConfig EnergeticShieldEffectConfig;
    public required CarTrafficConfigurations CarTrafficConfigurations;
    public required CityCrowdConfiguration CityCrowdConfiguration;
    public required SceneGridConfig SceneGridConfig;
    public required DynamicObjectsConfig DynamicObjectsConfig;
    public required GameSettings GameSettings;
    /// <summary>
    /// The last of 54 fields, so its pair has index 53. A field inserted above moves it to 54; that
    /// matters only to code that reads the list by position.
    /// </summary>
    public required EffectsDictionaryStorage EffectsDictionaryStorage;

    /// <summary>The class and the asset of every field, in the order of declaration.</summary>
    public IReadOnlyList<KeyValuePair<Type, object?>> GetListOfConfigs() =>
    [
        .. GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
            .OrderBy(field => field.MetadataToken)
            .Select(field => KeyValuePair.Create(field.FieldType, field.GetValue(this))),
    ];
}
