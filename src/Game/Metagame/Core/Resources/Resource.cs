using Skyline.Engine.Core.Reactive;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Resources;

/// <summary>The base of all resources and their arithmetic, which has no bounds.</summary>
public abstract class Resource(int amount) : IResource
{
    private ReactiveProperty<int> _amount = new(amount);

    public int Amount
    {
        get => _amount.Value;
        private set => _amount = new ReactiveProperty<int>(value);
    }

    public static IResource Add(IResource a, IResource b)
    {
        CheckMatch(a, b, "Only matchable resources can be added.");
        return Create(a, a.Amount + b.Amount);
    }

    public static IResource Subtract(IResource a, IResource b)
    {
        CheckMatch(a, b, "Only matchable resources can be subtracted.");
        return Create(a, a.Amount - b.Amount);
    }

    public static IResource Create(IResource resourcePrototype, int amount)
    {
        AssertUtils.NotNull(resourcePrototype, nameof(resourcePrototype));

        var resource = (Resource)resourcePrototype.Clone();
        resource.SetAmount(amount);
        return resource;
    }

    public abstract bool IsMatch(IResource? other);

    public abstract IResource Clone();

    public IDisposable Subscribe(IObserver<int> observer) => _amount.Subscribe(observer);

    public override int GetHashCode() => Amount;

    protected static int Compare(IResource a, IResource b)
    {
        CheckMatch(a, b, "Only matchable resources can be compared.");
        return a.Amount.CompareTo(b.Amount);
    }

    protected void SetAmount(int value) => _amount.Value = value;

    private static void CheckMatch(IResource a, IResource b, string errorMessage)
    {
        AssertUtils.NotNull(a, nameof(a));
        AssertUtils.NotNull(b, nameof(b));

        if (!a.IsMatch(b))
        {
            throw new ArgumentException(errorMessage);
        }
    }
}
