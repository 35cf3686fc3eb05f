using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Enemies.Gunner;

/// <summary>What this kind of enemy wears.</summary>
internal static class GunnerStyles
{
    public static FighterStyle Pistol => new()
    {
        Headgear = Headgear.Cap,
        Cut = TopCut.Padded, HidesMouth = true,
        Main = Color.Hex(0xD2A23A), Second = Color.Hex(0x3C3E3A), Trim = Color.Hex(0x3C3E3A), Trousers = Color.Hex(0x4A4A46),
    };

    public static FighterStyle Rifle => new()
    {
        Headgear = Headgear.Beanie,
        Cut = TopCut.Padded, HidesMouth = true, HasPads = true,
        Main = Color.Hex(0x5A6672), Second = Color.Hex(0x34383E), Trim = Color.Hex(0xC25E3A), Trousers = Color.Hex(0x3E4248),
        Face = new Face { Skin = Color.Hex(0x8E5C3E), Frown = 1.1f, BrowWeight = 1.4f, Eyes = Color.Hex(0x3A281C) },
    };
}
