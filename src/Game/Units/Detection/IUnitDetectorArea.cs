namespace Skyline.Units.Detection;

/// <summary>A trigger area that acts on units entering it.</summary>
public interface IUnitDetectorArea
{
    void UnitEntered(IUnit unit);

    void UnitEscaped(IUnit unit);
}
