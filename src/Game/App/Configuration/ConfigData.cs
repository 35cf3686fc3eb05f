using System.Reflection;
using Skyline.App.Configuration.Assets;
using Skyline.Metagame.Core.Configuration;
using Skyline.Presentation.Input;

namespace Skyline.App.Configuration;

/// <summary>Every configuration asset that is found by its class: one field a class.</summary>
public sealed class ConfigData
{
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
