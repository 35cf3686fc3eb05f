namespace Skyline.Content.City.Planning;

/// <summary>The sorts of buildings; each has its own outline, walls and roof.</summary>
public enum BuildingKind
{
    /// <summary>A slender tower with a skin of glass.</summary>
    GlassTower,

    /// <summary>A stone tower that steps back as it rises.</summary>
    StepTower,

    /// <summary>A tower with upright ribs on a broad base.</summary>
    RibbedTower,

    /// <summary>An office block with long rows of windows.</summary>
    Offices,

    /// <summary>A brick warehouse turned into workshops.</summary>
    Loft,

    /// <summary>Flats with balconies.</summary>
    Apartments,

    /// <summary>A tall house with its name on the roof.</summary>
    Hotel,

    /// <summary>Open decks for cars.</summary>
    CarPark,

    /// <summary>The highest of all.</summary>
    Landmark,

    /// <summary>A bare frame with cranes.</summary>
    BuildingSite,

    /// <summary>A narrow plastered house above a shop.</summary>
    ShopHouse,

    /// <summary>A brick house with fire stairs.</summary>
    Tenement,

    /// <summary>A wooden house with a tiled roof.</summary>
    TeaHouse,

    /// <summary>Roofs above roofs.</summary>
    Pagoda,
}
