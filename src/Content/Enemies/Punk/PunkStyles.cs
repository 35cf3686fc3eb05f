using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Punk;

/// <summary>What this kind of enemy wears.</summary>
internal static class PunkStyles
{
    public static FighterStyle Default => new()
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
    };
}
