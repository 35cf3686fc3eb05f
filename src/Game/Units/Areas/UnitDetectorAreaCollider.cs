using Skyline.Engine.Scenes;
using Skyline.Units.Detection;

namespace Skyline.Units.Areas;

/// <inheritdoc cref="IUnitDetectorArea"/>
public sealed class UnitDetectorAreaCollider : Component, IUnitDetectorArea
{
    public UnitDetectorAreaActions EnterActions { get; init; } = new();

    public UnitDetectorAreaActions ExitActions { get; init; } = new();

    public void UnitEntered(IUnit unit) => EnterActions.TryStart(unit);

    public void UnitEscaped(IUnit unit) => ExitActions.TryStart(unit);
}
