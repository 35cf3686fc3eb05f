namespace Skyline.Units.Attributes;

/// <summary>Whether a condition asks for an attribute or forbids it.</summary>
public enum AttributeConditionOperator
{
    Included,
    Excluded,
}
