namespace Skyline.Content.City.Planning;

/// <summary>The kinds of props on streets, in parks and on roofs.</summary>
public enum PropKind
{
    Lamp,
    TrafficLight,
    Tree,
    Cherry,
    Poplar,
    Flowers,

    /// <summary>Water to wade through; its size is its radius.</summary>
    Pond,

    /// <summary>Pennants on the pole of a lamp.</summary>
    Banners,
    Bench,
    Bin,
    Hydrant,
    Kiosk,
    Car,
    Van,
    Planter,

    /// <summary>A table and chairs under a parasol.</summary>
    Cafe,
    Fountain,
    Statue,

    /// <summary>A striped cloth roof above a shop; its size is its width.</summary>
    Awning,

    /// <summary>The doors of a hall, with a canopy and flags.</summary>
    Entrance,

    /// <summary>An upright sign that stands out from a wall.</summary>
    WallSign,

    /// <summary>Red lanterns across a street; its size is the street's width.</summary>
    Lanterns,

    /// <summary>Holds lanterns where no house does; its size is its height.</summary>
    LanternPost,

    /// <summary>Rises from the edge of a low roof, with lanterns and a pennant: in the old quarter, strands hold on these.</summary>
    LanternMast,
    Gate,
    Stall,

    /// <summary>A keeper or a customer at a stall, who only stands there.</summary>
    Person,
    FireStairs,

    WaterTank,
    Fan,
    StairHouse,
    Skylight,
    Mast,
    Billboard,
    RoofGarden,
    Pool,
    SolarPanels,
    Duct,

    /// <summary>The painted border of a roof that is fought on.</summary>
    RoofMarkings,

    /// <summary>One side of the low wall around such a roof; its size is its length.</summary>
    Parapet,

    /// <summary>Roof centrepieces; their size is their width.</summary>
    Helipad,
    Spire,
    Pavilion,

    Crane,
    Railing,

    /// <summary>Carries a bridge; its size is the length of the span.</summary>
    Arch,
    Boat,

    /// <summary>Landmarks for orientation.</summary>
    Wheel,
    ClockTower,
    Lighthouse,
}
