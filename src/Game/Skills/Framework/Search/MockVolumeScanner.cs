/*
 * Returns an empty list for any input, so a search using it finds no targets.
 */
using Skyline.Units;

namespace Skyline.Skills.Framework.Search;

/// <summary>Finds nobody.</summary>
public sealed class MockVolumeScanner : IVolumeScanner
{
    public IReadOnlyList<IUnit> GetTargets(IUnit searcher, IReadOnlyList<IUnit> targets) => [];
}
