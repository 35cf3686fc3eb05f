using Skyline.Content.City;
using Skyline.Content.City.Planning;
using Skyline.Missions.Phases;

namespace Skyline.Content.Missions.Encounters;

/// <summary>Where encounters appear, by the numbers of the city's blocks. The plan takes too long to make just for this.</summary>
public static class EncounterPlaces
{
    private static readonly int[] BusinessBlocks =
    [
        0, 1, 2, 3, 4, 5, 6, 13, 14, 15, 16, 17, 18, 19, 26, 28, 29, 30, 31, 32, 39, 40, 41, 42, 43, 45, 52, 53, 54, 55, 56, 57, 58, 65, 66,
        67, 69, 70, 71, 78, 79, 80, 82, 90, 91, 92, 93, 94, 101, 103, 104, 105, 106, 107, 114, 115, 116, 117, 118, 119, 120, 127, 128, 129,
        130, 131, 133, 140, 141, 142, 143, 144, 145, 146,
    ];

    private static readonly int[] ChinatownBlocks =
    [
        7, 8, 9, 10, 11, 12, 20, 21, 22, 24, 25, 33, 34, 35, 36, 37, 38, 46, 47, 48, 49, 50, 51, 59, 60, 61, 62, 64, 72, 73, 74, 75, 76, 77,
        84, 85, 87, 88, 89, 95, 96, 97, 98, 99, 100, 108, 109, 110, 111, 112, 113, 121, 123, 124, 125, 126, 134, 135, 136, 137, 138, 139,
        147, 148, 149, 150, 151, 152,
    ];

    /// <summary>The roofs that the city keeps clear for fights.</summary>
    private static readonly int[] LookoutBlocks = [80, 93, 105];

    public static SpawnPointId[] Roofs => [.. LookoutBlocks.Select(static block => Places.Roof(block).Arena())];

    public static SpawnPointId[] Corners(District district) =>
        [.. (district == District.Business ? BusinessBlocks : ChinatownBlocks).Select(block => Places.Corner(district, block))];
}
