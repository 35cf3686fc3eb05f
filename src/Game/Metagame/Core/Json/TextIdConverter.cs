/*
 * Implements the JSON form shared by the identifier converters, each of which supplies only the
 * function that creates its identifier.
 */
using Newtonsoft.Json;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Json;

/// <summary>Writes an identifier as its bare text and reads it from one.</summary>
public abstract class TextIdConverter<TId>(Func<string?, TId> create) : ExactConverter<TId>
    where TId : TextId<TId>
{
    public override void WriteJson(JsonWriter writer, TId value, JsonSerializer serializer) => writer.WriteValue((string?)value);

    public override TId ReadJson(JsonReader reader, JsonSerializer serializer)
    {
        // A JSON null passes and gives an identifier with null text. Numbers are refused, and so
        // are date-like strings that the reader has already turned into dates.
        if (reader.TokenType is not (JsonToken.String or JsonToken.Null))
        {
            throw new InvalidCastException($"{reader.Path} must be a text to become a {typeof(TId).Name}, not a {reader.TokenType}.");
        }

        return create((string?)reader.Value);
    }
}
