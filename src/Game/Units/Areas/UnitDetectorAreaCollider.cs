using Skyline.Engine.Scenes;
using Skyline.Units.Detection;

namespace Skyline.Units.Areas;

/// <summary>Makes an area of the collider on its object.</summary>
public sealed class UnitDetectorAreaCollider : Component, IUnitDetectorArea
{
    public UnitDetectorAreaActions EnterActions { get; init; } = new();

    public UnitDetectorAreaActions ExitActions { get; init; } = new();

    private UnitDetectorArea Detector => field ??= new UnitDetectorArea(EnterActions, ExitActions);

    public void UnitEntered(IUnit unit) => Detector.UnitEntered(unit);

    public void UnitEscaped(IUnit unit) => Detector.UnitEscaped(unit);
}
