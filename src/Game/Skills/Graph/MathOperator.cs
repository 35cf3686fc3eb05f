namespace Skyline.Skills.Graph;

/// <summary>How two numbers are combined.</summary>
public enum MathOperator
{
    Set,
    Add,
    Multiply,
    Subtract,
    Divide,
}
