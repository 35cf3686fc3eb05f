namespace Skyline.Units;

/// <summary>The side that a unit fights on; companions and passers-by are neutral.</summary>
public enum UnitType
{
    Player,
    Enemy,
    Neutral,
}
