namespace Skyline.Units.Attributes;

/// <summary>A named flag of a unit's situation; equal when the names are.</summary>
public sealed class UnitAttribute(string name) : IEquatable<UnitAttribute>
{
    private readonly int _hash = name.GetHashCode();

    public string Name { get; } = name;

    /// <summary>False if either side is null.</summary>
    public static bool operator ==(UnitAttribute? left, UnitAttribute? right) => left is not null && left.Equals(right);

    public static bool operator !=(UnitAttribute? left, UnitAttribute? right) => !(left == right);

    public bool Equals(UnitAttribute? other) => other is not null && Name == other.Name;

    public override bool Equals(object? obj) => Equals(obj as UnitAttribute);

    public override int GetHashCode() => _hash;

    public override string ToString() => Name;
}
