using Skyline.Units;

namespace Skyline.Skills.Framework.Search;

/// <summary>Finds the targets of one unit for one skill.</summary>
public interface IUnitSearcher
{
    bool CanSearch { get; }

    bool AvailableWithoutTargets { get; }

    /// <summary>The list is reused by the next search.</summary>
    IReadOnlyList<IUnit?> GetUnits();
}
