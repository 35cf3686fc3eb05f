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
    All = Walkable | Road | SpawnZone,
}
