namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>An order by price.</summary>
public enum SortOrder
{
    Ascending = 0,
    Descending = 1,
    Random = 2,
}
