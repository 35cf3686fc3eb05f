namespace Skyline.Metagame.Core;

/// <summary>Tells whether another object is the same thing, whatever its amount or level.</summary>
public interface IMatchable<in T>
{
    bool IsMatch(T? other);
}
