using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Units.Presets;

/// <summary>Finds the kinds of units.</summary>
public interface IUnitsDatabase
{
    IReadOnlyList<UnitPreset> AllUnits { get; }

    UnitPreset Get(UnitId unitId);
}
