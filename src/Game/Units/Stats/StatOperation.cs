namespace Skyline.Units.Stats;

/// <summary>What is done to a number.</summary>
public enum StatOperation
{
    Plus,
    Minus,
    Multiplie,
}
