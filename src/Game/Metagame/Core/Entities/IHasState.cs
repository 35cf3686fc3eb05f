namespace Skyline.Metagame.Core.Entities;

/// <summary>Gives access to the saved record that an entity works on.</summary>
public interface IHasState<out T>
{
    T State { get; }
}
