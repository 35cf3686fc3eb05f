namespace Skyline.Units.Stats;

/// <summary>How a modifier changes a stat.</summary>
public enum StatOperation
{
    Plus,
    Minus,
    Multiplie,
}
