namespace Skyline.Metagame.Core.Resources;

/// <summary>A kind of resource without a key, equal to another of its kind when the amounts are.</summary>
public abstract class Currency<TSelf>(int amount) : ResourceKind<TSelf>(amount)
    where TSelf : Currency<TSelf>
{
    public static bool operator ==(Currency<TSelf>? left, Currency<TSelf>? right) =>
        left is null || right is null ? ReferenceEquals(left, right) : Compare(left, right) == 0;

    public static bool operator !=(Currency<TSelf>? left, Currency<TSelf>? right) => !(left == right);

    public static bool operator <(Currency<TSelf> left, Currency<TSelf> right) => Compare(left, right) < 0;

    public static bool operator >(Currency<TSelf> left, Currency<TSelf> right) => Compare(left, right) > 0;

    public static bool operator <=(Currency<TSelf> left, Currency<TSelf> right) => Compare(left, right) <= 0;

    public static bool operator >=(Currency<TSelf> left, Currency<TSelf> right) => Compare(left, right) >= 0;

    public bool Equals(TSelf other) => Compare(other) == 0;

    public override bool Equals(object? obj) => obj is TSelf other && Equals(other);

    public override int GetHashCode() => base.GetHashCode();

    public override string ToString() => GetType().Name;

    protected override bool HasSameKey(TSelf other) => true;
}
