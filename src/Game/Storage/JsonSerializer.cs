using Newtonsoft.Json;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Metagame.Core.Json;
using Skyline.Utilities;

namespace Skyline.Storage;

/// <summary>JSON serializer that logs failures.</summary>
public sealed class JsonSerializer : IDataSerializer
{
    private readonly JsonSerializerSettings _serializerSettings;

    public JsonSerializer(JsonSerializerSettings serializerSettings)
    {
        AssertUtils.NotNull(serializerSettings, nameof(serializerSettings));
        _serializerSettings = serializerSettings;
    }

    public T Deserialize<T>(string data) => (T)Deserialize(data, typeof(T));

    public object Deserialize(string data, Type type)
    {
        try
        {
            return JsonConvert.DeserializeObject(data, type, _serializerSettings)
                ?? throw new JsonSerializationException("The text holds no document.");
        }
        catch (JsonException error)
        {
            Log.Error(
                $"An error has occurred while deserializing data. Error message: {error.Message}, Type: {type}, "
                + $"Data: {SecretMembers.Blank(data)}");
            throw new JsonSerializationException(error.Message, error);
        }
    }

    public string Serialize(object obj) => Serialize(obj, Formatting.None);

    public string Serialize(object obj, Formatting format)
    {
        try
        {
            return JsonConvert.SerializeObject(obj, format, _serializerSettings);
        }
        catch (JsonException error)
        {
            Log.Error(
                $"An error has occurred while serializing object. Error message: {error.Message}, Type: {obj.GetType()}, Object: {obj}");
            throw new JsonSerializationException(error.Message, error);
        }
    }
}
