using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Enemies.Bazooka;

/// <summary>What this kind of enemy wears.</summary>
internal static class BazookaStyles
{
    public static FighterStyle Default => new()
    {
        Proportions = FighterBuilds.Broad with { Height = 1.92f }, Build = FighterBuilds.Heavy,
        Headgear = Headgear.Mohawk,
        Cut = TopCut.Padded, HasPads = true, HasQuiver = true,
        Main = Color.Hex(0x7C4A38), Second = Color.Hex(0x3A302C), Trim = Color.Hex(0xE0A63A),
        Trousers = Color.Hex(0x4C443C), Hair = Color.Hex(0xE07A2E),
        Face = new Face
        {
            Skin = Color.Hex(0xD8A07C), Frown = 1.3f, Smile = -0.6f, Jaw = 1.2f,
            Nose = 1.25f, BrowWeight = 1.6f, Stubble = Color.Hex(0x8A5A40, 0.8f),
        },
    };
}
