/*
 * Converts between a target search and its variable; reading follows a link, so the result is the
 * search that the graph holds at that moment.
 */
using Skyline.Skills.Framework.Search;

namespace Skyline.Skills.Graph.Variables.Types;

/// <summary>A graph variable that holds a target search.</summary>
public sealed class SearchUnitConfigSharedVariable(SearchUnitConfig? value = null) : GenericSharedVariable<SearchUnitConfig?>(value)
{
    public static implicit operator SearchUnitConfigSharedVariable(SearchUnitConfig value) => new(value);

    public static implicit operator SearchUnitConfig?(SearchUnitConfigSharedVariable variable) => variable.Value;
}
