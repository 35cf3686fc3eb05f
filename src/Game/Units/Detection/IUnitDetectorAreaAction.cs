namespace Skyline.Units.Detection;

/// <summary>Something that an area does to a unit.</summary>
public interface IUnitDetectorAreaAction
{
    /// <summary>False if the action didn't start.</summary>
    bool TryStart(IUnit unit);
}
