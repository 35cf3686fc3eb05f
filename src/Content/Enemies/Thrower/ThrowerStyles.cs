using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Thrower;

/// <summary>What this kind of enemy wears.</summary>
internal static class ThrowerStyles
{
    public static FighterStyle Default => new()
    {
        Headgear = Headgear.Beanie,
        Cut = TopCut.Varsity, HidesMouth = true, HasQuiver = true,
        Build = new HumanBuild { Waist = 0.9f, UpperArms = 0.92f },
        Main = Color.Hex(0x24504C), Second = Color.Hex(0xC99C40), Trim = Color.Hex(0xE8DCC0), Trousers = Color.Hex(0x33343C),
        Face = new Face { Skin = Color.Hex(0xDCAE86), Frown = 0.8f, Eyes = Color.Hex(0x35261C) },
    };
}
