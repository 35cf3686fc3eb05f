namespace Skyline.Engine.Navigation;

/// <summary>Kinds of walkable ground; a combination is the area mask of a query.</summary>
[Flags]
public enum NavAreas
{
    None = 0,
    Walkable = 1,
    Road = 2,

    /// <summary>Ground that enemies use only on their way into a fight.</summary>
    SpawnZone = 4,

    /// <summary>The part of a road on which pedestrians cross: a way, but no place to stand.</summary>
    Crosswalk = 8,
    All = Walkable | Road | SpawnZone | Crosswalk,
}
