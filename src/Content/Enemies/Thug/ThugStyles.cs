using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Enemies.Thug;

/// <summary>What this kind of enemy wears.</summary>
internal static class ThugStyles
{
    public static FighterStyle Chinatown => new()
    {
        Headgear = Headgear.Hair,
        Cut = TopCut.Track,
        Main = Color.Hex(0x466E66), Second = Color.Hex(0xE0B24C), Trim = Color.Hex(0x20302E),
        Trousers = Color.Hex(0x26282E), Shoes = Color.Hex(0xD8D2C6),
        Face = new Face
        {
            Skin = Color.Hex(0xE2B892), Frown = 0.9f, Smile = 0f, Eyes = Color.Hex(0x35261C), Scalp = Color.Hex(0x1E1A1C),
        },
    };
}
