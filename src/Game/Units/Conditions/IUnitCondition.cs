namespace Skyline.Units.Conditions;

/// <summary>A rule about a unit.</summary>
public interface IUnitCondition
{
    bool IsPassed(IUnit unit);
}
