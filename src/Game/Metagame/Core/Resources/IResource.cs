namespace Skyline.Metagame.Core.Resources;

/// <summary>An observable amount of one kind of thing that the player owns or pays with.</summary>
public interface IResource : IMatchable<IResource>, ICloneable<IResource>, IObservable<int>
{
    int Amount { get; }
}
