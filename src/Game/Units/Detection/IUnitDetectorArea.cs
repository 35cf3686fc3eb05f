namespace Skyline.Units.Detection;

/// <summary>A place that does something to a unit which runs into it.</summary>
public interface IUnitDetectorArea
{
    void UnitEntered(IUnit unit);

    void UnitEscaped(IUnit unit);
}
