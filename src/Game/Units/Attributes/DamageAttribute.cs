namespace Skyline.Units.Attributes;

/// <summary>A named flag of one hit; equal when the names are.</summary>
public sealed class DamageAttribute(string name = "") : IEquatable<DamageAttribute>
{
    public string Name { get; } = name;

    /// <summary>False if either side is null.</summary>
    public static bool operator ==(DamageAttribute? left, DamageAttribute? right) => left is not null && left.Equals(right);

    public static bool operator !=(DamageAttribute? left, DamageAttribute? right) => !(left == right);

    public bool Equals(DamageAttribute? other) => other is not null && Name == other.Name;

    public override bool Equals(object? obj) => Equals(obj as DamageAttribute);

    public override int GetHashCode() => Name.GetHashCode();

    public override string ToString() => Name;
}
