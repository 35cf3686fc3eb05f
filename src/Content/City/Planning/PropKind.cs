namespace Skyline.Content.City.Planning;

/// <summary>The small things that make streets, parks and roofs.</summary>
public enum PropKind
{
    Lamp,
    TrafficLight,
    Tree,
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

    /// <summary>An upright sign that stands out from a wall.</summary>
    WallSign,

    /// <summary>Red lanterns across a street; its size is the street's width.</summary>
    Lanterns,
    Gate,
    Stall,
    FireStairs,

    WaterTank,
    Fan,
    StairHouse,
    Skylight,
    Mast,
    Billboard,
    RoofGarden,

    Crane,
    Railing,

    /// <summary>Carries a bridge; its size is the length of the span.</summary>
    Arch,
    Boat,

    /// <summary>Things that are seen from afar and tell where one is.</summary>
    Wheel,
    ClockTower,
    Lighthouse,
}
