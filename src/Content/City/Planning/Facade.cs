namespace Skyline.Content.City.Planning;

/// <summary>The style of a wall.</summary>
public enum Facade
{
    Glass,
    GreenGlass,
    AmberGlass,
    Stone,
    Ribs,
    Bands,
    Brick,
    Balconies,
    Decks,
    Frame,
    Plaster,
    Tenement,
    Lattice,

    /// <summary>Ground floors: halls, shops and the shops of the old quarter.</summary>
    Lobby,
    Shops,
    OldShops,
}
