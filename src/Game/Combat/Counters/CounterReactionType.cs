namespace Skyline.Combat.Counters;

/// <summary>A named kind of counter; the name is case-insensitive.</summary>
public sealed class CounterReactionType(string name) : IEquatable<CounterReactionType>
{
    public string Name { get; } = name;

    /// <summary>False if either side is null.</summary>
    public static bool operator ==(CounterReactionType? left, CounterReactionType? right) => left is not null && left.Equals(right);

    public static bool operator !=(CounterReactionType? left, CounterReactionType? right) => !(left == right);

    public bool Equals(CounterReactionType? other) => string.Equals(Name, other?.Name, StringComparison.OrdinalIgnoreCase);

    public override bool Equals(object? obj) => Equals(obj as CounterReactionType);

    public override int GetHashCode() => StringComparer.OrdinalIgnoreCase.GetHashCode(Name);

    public override string ToString() => Name;
}
