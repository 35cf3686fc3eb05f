using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Swat;

/// <summary>What this kind of enemy wears.</summary>
internal static class SwatStyles
{
    public static FighterStyle Default => new()
    {
        Proportions = new HumanProportions { Height = 1.9f, Head = 1.06f, Hands = 1.16f, Feet = 1.18f, Shoulders = 1.16f },
        Build = new HumanBuild { Waist = 1.06f, UpperArms = 1.12f, Thighs = 1.08f },
        Headgear = Headgear.RiotHelmet,
        Cut = TopCut.Padded, HasPads = true, HasShield = true,
        Main = Color.Hex(0x34425A), Second = Color.Hex(0x222A38), Trim = Color.Hex(0xD8C84A), Trousers = Color.Hex(0x28303E),
    };
}
