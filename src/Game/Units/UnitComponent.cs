using Skyline.Engine.Scenes;

namespace Skyline.Units;

/// <summary>A component that belongs to a unit.</summary>
public abstract class UnitComponent : Component
{
    private IUnit? _unit;

    public IUnit Unit => _unit ??= Object.GetInParents<IUnit>() ?? throw new InvalidOperationException($"{this} has no unit above it.");
}
