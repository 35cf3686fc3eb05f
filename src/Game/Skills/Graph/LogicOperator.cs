namespace Skyline.Skills.Graph;

/// <summary>How two numbers are compared.</summary>
public enum LogicOperator
{
    Equal,
    NotEqual,
    More,
    Less,
    MoreOrEqual,
    LessOrEqual,
}
