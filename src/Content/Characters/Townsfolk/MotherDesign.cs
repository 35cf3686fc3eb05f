using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Missions.Side;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Townsfolk;

/// <summary>Gromdar's mother: half his height, in a shawl and an apron, with his red hair gone nearly grey.</summary>
internal sealed class MotherDesign() : CharacterDesign(
    new HumanProportions { Height = 1.48f, Head = 1.42f, Hands = 1.4f, Feet = 1.15f, Shoulders = 1.02f, Legs = 0.88f },
    new HumanBuild { Chest = 1.12f, Waist = 1.3f, Belly = 0.03f, Hips = 1.25f, UpperArms = 1.15f, Forearms = 1.25f, Bust = 0.03f })
{
    private static readonly Color Ginger = Color.Hex(0xC89A7C);
    private static readonly Color Dress = Color.Hex(0x3E5A7C);
    private static readonly Color Shawl = Color.Hex(0xD8643C);
    private static readonly Color Linen = Color.Hex(0xEEE6D2);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Light)
        {
            Blush = 0.9f, Frown = 0.4f, Smile = 0.5f, Nose = 1.15f, Jaw = 1.05f, Lashes = 1.4f, Scalp = Ginger, Brows = Ginger * 0.7f,
        }),
        Piece("Hair", 400, [.. Hair.Cap(0.010f).Colored(Ginger), Head.Sphere(new(0f, 0.225f, -0.04f), 0.052f).Colored(Ginger)]),
        Clothes.Top(0.016f, 0.145f, static _ => Dress),
        Piece("Shawl", 420,
        [
            Torso.Cone(new(0f, 0.015f, -0.01f), new(0f, -0.09f, 0f), 0.10f, 0.26f, 0.68f).Colored(Shawl),
            Torso.Cone(new(0f, -0.085f, 0f), new(0f, -0.19f, 0f), 0.26f, 0.31f, 0.66f).Smooth(0.02f).Colored(Shawl),
        ], (p, color) => p.Over(color, Linen, Pattern.Band(Torso.Local(p.Position).Y, -0.15f, 0.02f))),
        Clothes.CoatSkirt(-0.58f, 0.12f, 0f, static p => p.Inked(Dress, Linen, MathF.Max(MathF.Abs(p.Position.X) - 0.13f, -p.Position.Z)),
            Dress * 0.5f),
        Clothes.Trousers(0f, 0.93f, static _ => Color.Hex(0x6A5C54), 0.04f),
        Clothes.Hands(SkinTones.Light),
        Clothes.Boots(0.16f, 0.055f, Color.Hex(0x5A3C2A), Color.Hex(0x2A2526)),
    ];
}
