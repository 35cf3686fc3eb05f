namespace Skyline.Content.City.Planning;

/// <summary>The hand-authored layout: street lines and special blocks. A canal separates the two districts.</summary>
internal static class CityLayout
{
    /// <summary>How far the ground reaches beyond the outermost kerbs and beside the canal.</summary>
    public const float PromenadeWidth = 8f;

    /// <summary>The last line before the canal.</summary>
    public const int WestQuay = 7;

    /// <summary>The streets that run along z, from west to east.</summary>
    public static readonly (float X, StreetProfile Profile)[] Columns =
    [
        (-600f, StreetProfile.Street), (-500f, StreetProfile.Street), (-395f, StreetProfile.Avenue), (-285f, StreetProfile.Street),
        (-175f, StreetProfile.Avenue), (-70f, StreetProfile.Street), (35f, StreetProfile.Avenue), (140f, StreetProfile.Street),
        (216f, StreetProfile.Street), (280f, StreetProfile.Narrow), (344f, StreetProfile.Narrow), (412f, StreetProfile.Street),
        (476f, StreetProfile.Narrow), (538f, StreetProfile.Narrow), (600f, StreetProfile.Street),
    ];

    /// <summary>The streets that run along x, from south to north; they change their width at the canal, and some cross it.</summary>
    public static readonly (float Z, StreetProfile West, StreetProfile East, bool HasBridge)[] Rows =
    [
        (-600f, StreetProfile.Street, StreetProfile.Street, true),
        (-505f, StreetProfile.Street, StreetProfile.Narrow, false),
        (-412f, StreetProfile.Street, StreetProfile.Narrow, false),
        (-315f, StreetProfile.Avenue, StreetProfile.Street, true),
        (-215f, StreetProfile.Street, StreetProfile.Narrow, false),
        (-112f, StreetProfile.Street, StreetProfile.Narrow, false),
        (0f, StreetProfile.Avenue, StreetProfile.Street, true),
        (106f, StreetProfile.Street, StreetProfile.Narrow, false),
        (208f, StreetProfile.Street, StreetProfile.Narrow, false),
        (312f, StreetProfile.Avenue, StreetProfile.Street, true),
        (412f, StreetProfile.Street, StreetProfile.Narrow, false),
        (508f, StreetProfile.Street, StreetProfile.Narrow, false),
        (600f, StreetProfile.Street, StreetProfile.Street, true),
    ];

    /// <summary>Blocks whose broadest roof is kept free for fights.</summary>
    public static readonly int[] RoofArenaBlocks = [80, 93, 105];

    /// <summary>The one of them that has water tanks at its corners instead of a helipad.</summary>
    public const int TankRoofBlock = 105;

    /// <summary>Named areas spanning a range of columns and rows; streets inside them are omitted.</summary>
    public static readonly (string Name, BlockUse Use, int Column, int Row, int Columns, int Rows)[] Places =
    [
        ("Linden Park", BlockUse.Park, 3, 6, 2, 2),
        ("Meridian Plaza", BlockUse.Landmark, 3, 5, 1, 1),
        ("Ferry Square", BlockUse.Plaza, 6, 6, 1, 1),
        ("Exchange Court", BlockUse.Plaza, 5, 3, 1, 1),
        ("Tinker's Green", BlockUse.Park, 1, 2, 1, 1),
        ("Northgate Yard", BlockUse.Construction, 1, 8, 1, 1),
        ("Gasworks Yard", BlockUse.Construction, 5, 10, 1, 1),
        ("Lantern Market", BlockUse.Market, 10, 6, 1, 1),
        ("Heron Temple", BlockUse.Temple, 12, 4, 1, 1),
        ("Willow Garden", BlockUse.Park, 9, 9, 1, 1),
        ("Carp Garden", BlockUse.Park, 11, 1, 1, 1),
    ];

    public static District DistrictAt(float x) =>
        x < (Columns[WestQuay].X + Columns[WestQuay + 1].X) / 2f ? District.Business : District.Chinatown;
}
