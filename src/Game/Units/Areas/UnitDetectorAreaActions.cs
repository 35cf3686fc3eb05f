using Skyline.Units.Detection;

namespace Skyline.Units.Areas;

/// <summary>What an area does to a unit: the first action that starts, or all of them.</summary>
public sealed class UnitDetectorAreaActions
{
    public bool TryStartAll { get; init; }

    public List<IUnitDetectorAreaAction> Actions { get; init; } = [];

    /// <summary>False if none started.</summary>
    public bool TryStart(IUnit unit)
    {
        var hasStarted = false;
        foreach (var action in Actions)
        {
            hasStarted |= action.TryStart(unit);
            if (hasStarted && !TryStartAll)
            {
                return true;
            }
        }

        return hasStarted;
    }
}
