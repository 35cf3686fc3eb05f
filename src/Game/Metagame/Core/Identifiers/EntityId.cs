namespace Skyline.Metagame.Core.Identifiers;

/// <summary>The base of all typed identifiers: one class per kind of thing, each wrapping one value.</summary>
public abstract class EntityId<T>(T value)
{
    protected T Value { get; } = value;

    public override int GetHashCode() => Value?.GetHashCode() ?? 0;

    public override string ToString() => Value?.ToString()!;
}
