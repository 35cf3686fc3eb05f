namespace Skyline.Units.Attributes;

/// <summary>A rule about the attributes of a hit.</summary>
public interface IDamageAttributeCondition
{
    bool IsPassed(IReadOnlyList<DamageAttribute> attributes);
}
