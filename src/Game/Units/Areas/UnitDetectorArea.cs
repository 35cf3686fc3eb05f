using Skyline.Units.Detection;

namespace Skyline.Units.Areas;

/// <inheritdoc cref="IUnitDetectorArea"/>
public sealed class UnitDetectorArea(UnitDetectorAreaActions enterActions, UnitDetectorAreaActions exitActions) : IUnitDetectorArea
{
    public void UnitEntered(IUnit unit) => enterActions.TryStart(unit);

    public void UnitEscaped(IUnit unit) => exitActions.TryStart(unit);
}
