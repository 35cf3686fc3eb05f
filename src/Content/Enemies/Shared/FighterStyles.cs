/*
 * Pairs ten unit names with the clothes, colours, face and body shape of the fighter that goes by
 * each name. It holds data only: the one accessible member yields the pairs, and two private
 * presets give the big fighters a shared frame so that their sizes stay in step. Each entry writes
 * just what differs from the defaults in FighterStyle, so a change to a default there reaches
 * every entry that leaves that property out. The name is a plain string and has to match the
 * unit's id exactly, as "City_ShieldandBaton_Swat" does with SwatDefinition.Id.
 */
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Shared;

/// <summary>The street fighters of both districts by the names of their units.</summary>
internal static class FighterStyles
{
    /// <summary>
    /// Stands in for the whole default Proportions of FighterStyle, not on top of it: height goes
    /// from 1.8 to 2.0 and shoulders from 1.05 to 1.28, while the head shrinks from 1.1 to 1.02.
    /// Both jocks take it as it is; the bazooka bandit takes a copy that differs only in height,
    /// 1.92, so edits to the other values here reach all three.
    /// </summary>
    private static readonly HumanProportions Broad = new()
    {
        Height = 2.0f, Head = 1.02f, Hands = 1.25f, Feet = 1.16f, Shoulders = 1.28f, Hips = 1.06f,
    };

    /// <summary>
    /// Goes together with Broad on the same three fighters: Broad sets the frame, this the
    /// thickness of waist, neck and limbs. The arms gain the most, 1.32 and 1.3, against 1.14 and
    /// 1.12 for the legs. Change the two with each other in mind, since no entry uses one without
    /// the other.
    /// </summary>
    private static readonly HumanBuild Heavy = new()
    {
        Waist = 1.16f, Neck = 1.25f, Shoulders = 1.12f, UpperArms = 1.32f, Forearms = 1.3f, Thighs = 1.14f, Calves = 1.12f,
    };

    /// <summary>
    /// Builds the list and its styles anew on each read, so a caller that needs them repeatedly
    /// should keep the result. An entry that sets Face replaces the default face entirely rather
    /// than adjusting it: the rifle bandit gives no Smile and so gets the one Face itself defaults
    /// to, not the -0.4 from FighterStyle. The pistol bandit and the shield bearer set no Face and
    /// keep the frowning default with its 0.9 and -0.4. Only the two with a Mohawk set Hair; the
    /// rest keep 0x2A201E. Shoes left out come out as 0x2E2A2C.
    /// </summary>
    public static IEnumerable<(string Unit, FighterStyle Style)> All =>
    [
        ("City_Melee_PunkRunning", new FighterStyle
        {
            Headgear = Headgear.Mohawk,
            Cut = TopCut.Vest,
            Build = new HumanBuild { Waist = 0.88f, Thighs = 0.9f, UpperArms = 0.94f },
            Main = Color.Hex(0x4C5C74), Second = Color.Hex(0x2C2A34), Trim = Color.Hex(0xC8C4B8), Trousers = Color.Hex(0x2C2A34),
            Hair = Color.Hex(0xD8458A), Looseness = 0.002f,
            Face = new Face
            {
                Skin = Color.Hex(0xE6BC9C), Frown = 0.8f, Smile = 0.5f, Jaw = 0.94f,
                Eyes = Color.Hex(0x4A7A8C), Scalp = Color.Hex(0x8A6A64),
            },
        }),
        ("City_Melee_Sporty", new FighterStyle
        {
            Headgear = Headgear.Headband,
            Cut = TopCut.Track,
            Main = Color.Hex(0xA45C42), Second = Color.Hex(0xE6DCC6), Trim = Color.Hex(0xE6DCC6),
            Trousers = Color.Hex(0x8E4E3A), Shoes = Color.Hex(0xDDD6C6),
            Face = new Face
            {
                Skin = Color.Hex(0xA86E48), Frown = 1f, Smile = -0.2f, Eyes = Color.Hex(0x4A3020), Scalp = Color.Hex(0x241A18),
            },
        }),
        ("City_Baton_Jock", new FighterStyle
        {
            Proportions = Broad, Build = Heavy,
            Headgear = Headgear.Cap,
            Cut = TopCut.Varsity,
            Main = Color.Hex(0x7A2F3A), Second = Color.Hex(0xD9CDB0), Trim = Color.Hex(0xD9B04A),
            Trousers = Color.Hex(0x4E5566), Shoes = Color.Hex(0xD8D2C6),
            Face = new Face
            {
                Skin = Color.Hex(0xD69A74), Frown = 1.2f, Smile = -0.5f, Jaw = 1.2f,
                Chin = 1.2f, Nose = 1.2f, BrowWeight = 1.5f, Scalp = Color.Hex(0x5A3A26),
            },
        }),
        ("Chinatown_Baton_Jock", new FighterStyle
        {
            Proportions = Broad, Build = Heavy,
            Headgear = Headgear.Hair,
            Cut = TopCut.Varsity,
            Main = Color.Hex(0x42645A), Second = Color.Hex(0x2A2C34), Trim = Color.Hex(0xD9B04A),
            Trousers = Color.Hex(0x2A2C34), Shoes = Color.Hex(0x8A3A2E),
            Face = new Face
            {
                Skin = Color.Hex(0xDDB088), Frown = 1.1f, Smile = -0.4f, Jaw = 1.15f,
                BrowWeight = 1.4f, Eyes = Color.Hex(0x3A2A20), Scalp = Color.Hex(0x1E1A1C),
            },
        }),
        ("City_Pistol_Bandit", new FighterStyle
        {
            Headgear = Headgear.Cap,
            Cut = TopCut.Padded, HidesMouth = true,
            Main = Color.Hex(0xD2A23A), Second = Color.Hex(0x3C3E3A), Trim = Color.Hex(0x3C3E3A), Trousers = Color.Hex(0x4A4A46),
        }),
        ("City_Rifle_Bandit", new FighterStyle
        {
            Headgear = Headgear.Beanie,
            Cut = TopCut.Padded, HidesMouth = true, HasPads = true,
            Main = Color.Hex(0x5A6672), Second = Color.Hex(0x34383E), Trim = Color.Hex(0xC25E3A), Trousers = Color.Hex(0x3E4248),
            Face = new Face { Skin = Color.Hex(0x8E5C3E), Frown = 1.1f, BrowWeight = 1.4f, Eyes = Color.Hex(0x3A281C) },
        }),
        ("City_Bazooka_Bandit", new FighterStyle
        {
            Proportions = Broad with { Height = 1.92f }, Build = Heavy,
            Headgear = Headgear.Mohawk,
            Cut = TopCut.Padded, HasPads = true, HasQuiver = true,
            Main = Color.Hex(0x7C4A38), Second = Color.Hex(0x3A302C), Trim = Color.Hex(0xE0A63A),
            Trousers = Color.Hex(0x4C443C), Hair = Color.Hex(0xE07A2E),
            Face = new Face
            {
                Skin = Color.Hex(0xD8A07C), Frown = 1.3f, Smile = -0.6f, Jaw = 1.2f,
                Nose = 1.25f, BrowWeight = 1.6f, Stubble = Color.Hex(0x8A5A40, 0.8f),
            },
        }),
        ("City_ShieldandBaton_Swat", new FighterStyle
        {
            Proportions = new HumanProportions { Height = 1.9f, Head = 1.06f, Hands = 1.16f, Feet = 1.18f, Shoulders = 1.16f },
            Build = new HumanBuild { Waist = 1.06f, UpperArms = 1.12f, Thighs = 1.08f },
            Headgear = Headgear.RiotHelmet,
            Cut = TopCut.Padded, HasPads = true, HasShield = true,
            Main = Color.Hex(0x34425A), Second = Color.Hex(0x222A38), Trim = Color.Hex(0xD8C84A), Trousers = Color.Hex(0x28303E),
        }),
        ("Chinatown_Melee", new FighterStyle
        {
            Headgear = Headgear.Hair,
            Cut = TopCut.Track,
            Main = Color.Hex(0x466E66), Second = Color.Hex(0xE0B24C), Trim = Color.Hex(0x20302E),
            Trousers = Color.Hex(0x26282E), Shoes = Color.Hex(0xD8D2C6),
            Face = new Face
            {
                Skin = Color.Hex(0xE2B892), Frown = 0.9f, Smile = 0f, Eyes = Color.Hex(0x35261C), Scalp = Color.Hex(0x1E1A1C),
            },
        }),
        ("Chinatown_Ranged", new FighterStyle
        {
            Headgear = Headgear.Beanie,
            Cut = TopCut.Varsity, HidesMouth = true, HasQuiver = true,
            Build = new HumanBuild { Waist = 0.9f, UpperArms = 0.92f },
            Main = Color.Hex(0x24504C), Second = Color.Hex(0xC99C40), Trim = Color.Hex(0xE8DCC0), Trousers = Color.Hex(0x33343C),
            Face = new Face { Skin = Color.Hex(0xDCAE86), Frown = 0.8f, Eyes = Color.Hex(0x35261C) },
        }),
    ];
}
