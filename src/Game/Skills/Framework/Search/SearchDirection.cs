namespace Skyline.Skills.Framework.Search;

/// <summary>The sides of a unit to which a search looks.</summary>
[Flags]
public enum SearchDirection
{
    None = 0,
    Forward = 1,
    Backward = 2,
    Left = 4,
    Right = 8,
}
