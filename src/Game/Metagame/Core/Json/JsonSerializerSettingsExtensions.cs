using Newtonsoft.Json;

namespace Skyline.Metagame.Core.Json;

/// <summary>Brings the game's JSON forms into settings of another owner.</summary>
public static class JsonSerializerSettingsExtensions
{
    /// <summary>Takes over everything but the lookup of type tags, which stays the settings' own.</summary>
    public static void UpdateWithDefault(this JsonSerializerSettings serializerSettings)
    {
        var defaults = new DefaultSerializerSettings();
        serializerSettings.TypeNameHandling = defaults.TypeNameHandling;
        serializerSettings.PreserveReferencesHandling = defaults.PreserveReferencesHandling;
        serializerSettings.NullValueHandling = defaults.NullValueHandling;
        serializerSettings.DefaultValueHandling = defaults.DefaultValueHandling;
        serializerSettings.ObjectCreationHandling = defaults.ObjectCreationHandling;
        serializerSettings.ContractResolver = defaults.ContractResolver;
        serializerSettings.ConstructorHandling = defaults.ConstructorHandling;

        foreach (var converter in defaults.Converters)
        {
            serializerSettings.Converters.Add(converter);
        }
    }
}
