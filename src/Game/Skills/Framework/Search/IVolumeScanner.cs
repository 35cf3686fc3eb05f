using Skyline.Units;

namespace Skyline.Skills.Framework.Search;

/// <summary>Picks the targets inside a shape.</summary>
public interface IVolumeScanner
{
    /// <summary>The list is reused by the next call.</summary>
    IReadOnlyList<IUnit> GetTargets(IUnit searcher, IReadOnlyList<IUnit> targets);
}
