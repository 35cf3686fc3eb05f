/*
 * Stores only the number of a reactive property; reading creates a new property, so subscribers of
 * an earlier one aren't carried over.
 */
using Newtonsoft.Json;
using Skyline.Engine.Core.Reactive;

namespace Skyline.Metagame.Core.Json;

/// <summary>Writes an observable integer as its current value and reads it from one.</summary>
public sealed class ReactiveIntegerConverter : ExactConverter<ReactiveProperty<int>>
{
    public override void WriteJson(JsonWriter writer, ReactiveProperty<int> value, JsonSerializer serializer) =>
        writer.WriteValue(value.Value);

    /// <summary>
    /// The reader delivers integers as long, and the cast keeps the low 32 bits: 4294967297 becomes
    /// 1. Null, fractions and strings throw.
    /// </summary>
    public override ReactiveProperty<int> ReadJson(JsonReader reader, JsonSerializer serializer) =>
        reader.Value is long number
            ? new ReactiveProperty<int>(unchecked((int)number))
            : throw new InvalidCastException($"{reader.Path} must be an integer, not a {reader.TokenType}.");
}
