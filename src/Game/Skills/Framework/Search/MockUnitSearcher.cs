using Skyline.Units;

namespace Skyline.Skills.Framework.Search;

/// <summary>The search of a skill that needs no targets: it finds one entry without a unit.</summary>
public sealed class MockUnitSearcher : IUnitSearcher
{
    private static readonly IUnit?[] Nobody = [null];

    public bool CanSearch => true;

    public bool AvailableWithoutTargets => true;

    public IReadOnlyList<IUnit?> GetUnits() => Nobody;
}
