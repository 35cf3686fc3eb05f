namespace Skyline.Units;

/// <summary>The handle through which everything in the game deals with a character.</summary>
public interface IUnit
{
    IUnitBody Body { get; }
}
