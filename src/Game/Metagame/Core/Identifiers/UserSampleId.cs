/*
 * Wraps an integer with comparison by value, which it defines itself because TextId covers only
 * strings.
 */
namespace Skyline.Metagame.Core.Identifiers;

/// <summary>Numbers a user sample group.</summary>
public sealed class UserSampleId(int number) : EntityId<int>(number), IEquatable<UserSampleId>
{
    public static explicit operator UserSampleId(int number) => new(number);

    /// <summary>
    /// A missing id reads as 0, so the result can't tell it from a real number 0.
    /// </summary>
    public static implicit operator int(UserSampleId? id) => id?.Value ?? 0;

    /// <summary>
    /// Compares nullable integers: null equals null but differs from an id numbered 0.
    /// </summary>
    public static bool operator ==(UserSampleId? left, UserSampleId? right) => left?.Value == right?.Value;

    public static bool operator !=(UserSampleId? left, UserSampleId? right) => !(left == right);

    public bool Equals(UserSampleId? other) => Value == (int)other;

    public override bool Equals(object? obj) => obj is UserSampleId other && Equals(other);

    public override int GetHashCode() => base.GetHashCode();
}
