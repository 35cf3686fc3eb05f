using System.Reflection;
using Skyline.App.Configuration.Assets;
using Skyline.App.Settings;
using Skyline.Metagame.Core.Configuration;
using Skyline.Presentation.Input;
using Skyline.Services.Analytics;
using Skyline.Services.Audio;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Common.Popups;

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
    public PlayerInputSettings? PlayerInputSettings;

    /// <summary>The class and the asset of every field, in the order of declaration.</summary>
    public IReadOnlyList<KeyValuePair<Type, object?>> GetListOfConfigs() =>
    [
        .. GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
            .OrderBy(field => field.MetadataToken)
            .Select(field => KeyValuePair.Create(field.FieldType, field.GetValue(this))),
    ];
}
