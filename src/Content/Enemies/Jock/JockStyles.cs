using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Enemies.Jock;

/// <summary>What this kind of enemy wears.</summary>
internal static class JockStyles
{
    public static FighterStyle City => new()
    {
        Proportions = FighterBuilds.Broad, Build = FighterBuilds.Heavy,
        Headgear = Headgear.Cap,
        Cut = TopCut.Varsity,
        Main = Color.Hex(0x7A2F3A), Second = Color.Hex(0xD9CDB0), Trim = Color.Hex(0xD9B04A),
        Trousers = Color.Hex(0x4E5566), Shoes = Color.Hex(0xD8D2C6),
        Face = new Face
        {
            Skin = Color.Hex(0xD69A74), Frown = 1.2f, Smile = -0.5f, Jaw = 1.2f,
            Chin = 1.2f, Nose = 1.2f, BrowWeight = 1.5f, Scalp = Color.Hex(0x5A3A26),
        },
    };

    public static FighterStyle Chinatown => new()
    {
        Proportions = FighterBuilds.Broad, Build = FighterBuilds.Heavy,
        Headgear = Headgear.Hair,
        Cut = TopCut.Varsity,
        Main = Color.Hex(0x42645A), Second = Color.Hex(0x2A2C34), Trim = Color.Hex(0xD9B04A),
        Trousers = Color.Hex(0x2A2C34), Shoes = Color.Hex(0x8A3A2E),
        Face = new Face
        {
            Skin = Color.Hex(0xDDB088), Frown = 1.1f, Smile = -0.4f, Jaw = 1.15f,
            BrowWeight = 1.4f, Eyes = Color.Hex(0x3A2A20), Scalp = Color.Hex(0x1E1A1C),
        },
    };
}
