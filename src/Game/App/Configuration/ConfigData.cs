/*
 * Holds configuration assets in public fields and turns them into pairs of declared type and
 * value. GetListOfConfigs reads the fields by reflection, so adding a public instance field is
 * enough to extend the list, while properties and static or private fields stay out of it. The
 * metadata token fixes the order.
 */
using System.Reflection;
using Skyline.App.Configuration.Assets;
using Skyline.App.Settings;
using Skyline.Combat.Counters;
using Skyline.Combat.Equipment;
using Skyline.Combat.Handlers;
using Skyline.Combat.Senders;
using Skyline.Metagame.Core.Configuration;
using Skyline.Movement;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Services.Audio;
using Skyline.Services.Reporting;
using Skyline.Skills.Framework.Usage;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Units.Presets;
using Skyline.Utilities.Effects;

namespace Skyline.App.Configuration;

/// <summary>Every configuration asset that is found by its class: one field a class.</summary>
public sealed class ConfigData
{
    public required BuildSpritesConfig BuildSprites;
    public required AttributionEventsConfig AttributionEventsConfig;
    public required ResourcesViewSettings ResourcesViewSettings;
    public required LevelsGeneratorConfig LevelsGenerator;
    public required MainThemesSettings MusicSettings;
    public required SoundsDatabase SoundsDatabase;
    public required GameConfig GameConfig;
    public required AssetDatabase AssetDatabase;
    /// <summary>
    /// The one field that is neither required nor non-nullable: an initializer may omit it without
    /// an error. Its pair is still listed, under PlayerInputSettings with a null value, so a reader
    /// of the list must expect null here.
    /// </summary>
    public PlayerInputSettings? PlayerInputSettings;
    public required CameraEffectsConfig CameraEffectsConfig;
    public required GameSettings GameSettings;
    public required AttackPowerSettings AttackPowerSettings;
    public required UnitPrefabsSettings PrefabsSettings;
    public required UnitSettings UnitSettings;
    /// <summary>
    /// The type alone forms the key, so this field and its asset are found as LayersConfig whatever
    /// the field is called.
    /// </summary>
    public required LayersConfig LayersConfig;
    public required WebInteractionConfig WebInteractionConfig;
    public required AllUnitsDatabase UnitsDatabase;
    public required UnitsSkillsDictionary SkillsDictionary;
    public required SceneAttributeConfigs SceneAttributeConfigs;
    public required UnitDamageSendersConfig DamageSendersConfig;
    public required UnitDamageHandlersConfig DamageHandlersConfig;
    public required CounterReactionsConfig CounterReactionsConfig;
    public required FocusMultiplicationConfig FocusMultiplicationConfig;
    public required ImpactEffectsSettings ImpactEffectsSettings;
    public required CombatMessagesViewSettings CombatMessagesViewSettings;
    public required EquipmentSetConfig EquipmentSetConfig;
    /// <summary>
    /// The last of 27 fields, at index 26 of the list. Its place does not depend on whether
    /// PlayerInputSettings is set, because null values are not filtered out.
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
