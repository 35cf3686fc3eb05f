/*
 * Declares a lookup for one unit, null without a match, or a list.
 */
using Skyline.Units;

namespace Skyline.Skills.Framework.Search;

/// <summary>Finds one unit.</summary>
public interface IUnitFinder
{
    IUnit? Find();

    IReadOnlyList<IUnit> FindAll();
}
