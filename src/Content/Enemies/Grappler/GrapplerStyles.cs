using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Enemies.Grappler;

/// <summary>What this kind of enemy wears.</summary>
internal static class GrapplerStyles
{
    public static FighterStyle Default => new()
    {
        Headgear = Headgear.Headband,
        Cut = TopCut.Track,
        Main = Color.Hex(0xA45C42), Second = Color.Hex(0xE6DCC6), Trim = Color.Hex(0xE6DCC6),
        Trousers = Color.Hex(0x8E4E3A), Shoes = Color.Hex(0xDDD6C6),
        Face = new Face
        {
            Skin = Color.Hex(0xA86E48), Frown = 1f, Smile = -0.2f, Eyes = Color.Hex(0x4A3020), Scalp = Color.Hex(0x241A18),
        },
    };
}
