namespace Skyline.Metagame.Core.Identifiers;

/// <summary>The base of all typed identifiers: one class per kind of thing, each wrapping one value.</summary>
public abstract class EntityId<T>(T value)
{
    private const string DifferentKinds = "Identifiers of different kinds are never the same.";

    protected T Value { get; } = value;

    // Without these operators, identifiers of different types would be compared as strings.
    [Obsolete(DifferentKinds, error: true)]
    public static bool operator ==(EntityId<T>? left, EntityId<T>? right) => Equals(left, right);

    [Obsolete(DifferentKinds, error: true)]
    public static bool operator !=(EntityId<T>? left, EntityId<T>? right) => !Equals(left, right);

    public abstract override bool Equals(object? obj);

    public override int GetHashCode() => Value?.GetHashCode() ?? 0;

    public override string ToString() => Value?.ToString()!;
}
