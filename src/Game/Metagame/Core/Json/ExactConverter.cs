using Newtonsoft.Json;

namespace Skyline.Metagame.Core.Json;

/// <summary>Converts one class and nothing derived from it.</summary>
/// <remarks>The serializer asks every converter about every value, so the answer has to cost nothing.</remarks>
public abstract class ExactConverter<T> : JsonConverter
    where T : class
{
    public sealed override bool CanConvert(Type objectType) => objectType == typeof(T);

    public sealed override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) =>
        WriteJson(writer, (T)value!, serializer);

    public sealed override object ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer) =>
        ReadJson(reader, serializer);

    public abstract void WriteJson(JsonWriter writer, T value, JsonSerializer serializer);

    public abstract T ReadJson(JsonReader reader, JsonSerializer serializer);
}
