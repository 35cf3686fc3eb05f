using Skyline.Content.City.Planning;
using Skyline.Missions.Phases;

namespace Skyline.Content.City;

/// <summary>The ids of the city's spawn points, for missions to refer to.</summary>
public static class Places
{
    public static readonly SpawnPointId MeridianPlaza = new(nameof(MeridianPlaza));
    public static readonly SpawnPointId LindenPark = new(nameof(LindenPark));
    public static readonly SpawnPointId FerrySquare = new(nameof(FerrySquare));
    public static readonly SpawnPointId ExchangeCourt = new(nameof(ExchangeCourt));
    public static readonly SpawnPointId TinkersGreen = new(nameof(TinkersGreen));
    public static readonly SpawnPointId NorthgateYard = new(nameof(NorthgateYard));
    public static readonly SpawnPointId GasworksYard = new(nameof(GasworksYard));
    public static readonly SpawnPointId LanternMarket = new(nameof(LanternMarket));
    public static readonly SpawnPointId HeronTemple = new(nameof(HeronTemple));
    public static readonly SpawnPointId WillowGarden = new(nameof(WillowGarden));
    public static readonly SpawnPointId CarpGarden = new(nameof(CarpGarden));

    /// <summary>The south-west corner of the broadest roof of a block in the business district.</summary>
    public static SpawnPointId Roof(int block) => new($"{District.Business}.Roof{block}");

    /// <summary>The middle of a block's alley.</summary>
    public static SpawnPointId Alley(District district, int block) => new($"{district}.Alley{block}");

    /// <summary>The pavement at a block's south-west corner.</summary>
    public static SpawnPointId Corner(District district, int block) => new($"{district}.Corner{block}");

    /// <summary>The middle of a bridge, counted from the south, from 0 to 4.</summary>
    public static SpawnPointId Bridge(int index) => new($"Bridge{index}");

    /// <summary>In the air below the crown of a bridge's southern arch.</summary>
    public static SpawnPointId Arch(int bridge) => new($"Bridge{bridge}.Arch");

    /// <summary>Where a quest giver stands, in the clearing behind a named place's entrance.</summary>
    public static SpawnPointId Speaker(this SpawnPointId place) => new($"{place}.Speaker");

    /// <summary>Facing the <see cref="Speaker"/>.</summary>
    public static SpawnPointId Listener(this SpawnPointId place) => new($"{place}.Listener");

    /// <summary>The centre of the open ground for fights at a named place or on an arena roof; the place itself lies at its edge.</summary>
    public static SpawnPointId Arena(this SpawnPointId place) => new($"{place}.Arena");
}
