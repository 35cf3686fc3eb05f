namespace Skyline.Metagame.Core.Resources;

/// <summary>A kind of resource that is changed in place by, and compared with, others of its kind.</summary>
public abstract class ResourceKind<TSelf>(int amount) : Resource(amount)
    where TSelf : ResourceKind<TSelf>
{
    public void Add(TSelf other) => SetAmount(Add(this, other).Amount);

    public void Subtract(TSelf other) => SetAmount(Subtract(this, other).Amount);

    public int Compare(TSelf other) => Compare(this, other);

    public override bool IsMatch(IResource? other) => other is TSelf same && HasSameKey(same);

    protected abstract bool HasSameKey(TSelf other);
}
