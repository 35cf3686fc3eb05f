/*
 * Brings settings that someone else created in line with DefaultSerializerSettings by changing
 * them in place. The caller's binder stays in force, so it decides how type tags are written and
 * resolved.
 */
using Newtonsoft.Json;

namespace Skyline.Metagame.Core.Json;

/// <summary>Applies the game's JSON conventions to existing serializer settings.</summary>
public static class JsonSerializerSettingsExtensions
{
    /// <summary>Copies everything except the serialization binder.</summary>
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

        // Appended after the converters already present; the serializer takes the first that
        // matches, so the caller's own win. A second call on the same settings adds the whole set
        // again.
        foreach (var converter in defaults.Converters)
        {
            serializerSettings.Converters.Add(converter);
        }
    }
}
