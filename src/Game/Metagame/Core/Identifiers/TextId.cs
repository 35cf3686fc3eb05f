using System.Diagnostics.CodeAnalysis;

namespace Skyline.Metagame.Core.Identifiers;

/// <summary>An identifier that wraps a string and compares by it, case-sensitively.</summary>
/// <remarks>A missing identifier compares and converts like one whose text is null.</remarks>
public abstract class TextId<TSelf>(string? text) : EntityId<string?>(text), IEquatable<TSelf>
    where TSelf : TextId<TSelf>
{
    [return: NotNullIfNotNull(nameof(id))]
    public static implicit operator string?(TextId<TSelf>? id) => id?.Value!;

    public static bool operator ==(TextId<TSelf>? left, TextId<TSelf>? right) => left?.Value == right?.Value;

    public static bool operator !=(TextId<TSelf>? left, TextId<TSelf>? right) => !(left == right);

    public bool Equals(TSelf? other) => Value is not null && Value == other?.Value;

    public override bool Equals(object? obj) => obj is TSelf other && Equals(other);

    public override int GetHashCode() => base.GetHashCode();
}
