using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Units.Presets;

/// <inheritdoc cref="IUnitsDatabase"/>
public sealed class AllUnitsDatabase : IUnitsDatabase
{
    public List<UnitPreset> Units { get; init; } = [];

    public IReadOnlyList<UnitPreset> AllUnits => Units;

    public UnitPreset Get(UnitId unitId) =>
        Units.Find(preset => preset.Id == unitId) ?? throw new InvalidOperationException($"The unit preset with id {unitId} is not found");
}
