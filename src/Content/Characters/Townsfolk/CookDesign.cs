using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Townsfolk;

/// <summary>A round cook in whites, with a tall hat, a green neckerchief and a proud moustache.</summary>
internal sealed class CookDesign() : CharacterDesign(
    new HumanProportions { Height = 1.74f, Head = 1.3f, Hands = 1.4f, Feet = 1.2f, Shoulders = 1.08f, Legs = 0.92f },
    new HumanBuild { Chest = 1.15f, Waist = 1.45f, Belly = 0.08f, Hips = 1.2f, Neck = 1.15f, UpperArms = 1.15f, Forearms = 1.2f })
{
    private static readonly Color White = Color.Hex(0xF4F0E6);
    private static readonly Color Black = Color.Hex(0x221C1C);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Dark) { Smile = 0.9f, Frown = -0.2f, Jaw = 1.2f, Nose = 1.15f, BrowWeight = 1.4f, Scalp = Black }),
        Piece("Moustache", 140, [.. Hair.Moustache(0.013f, new(0.078f, 0.056f, 0.072f)).Colored(Black)]),
        Piece("Hat", 380,
        [
            Head.Cone(new(0f, 0.15f, -0.008f), new(0f, 0.29f, -0.014f), 0.088f, 0.094f, 1.12f).Colored(White),
            Head.Ellipsoid(new(0f, 0.31f, -0.016f), new(0.125f, 0.06f, 0.13f)).Colored(White),
        ]),
        Clothes.Top(0.016f, -0.05f, Jacket),
        Clothes.Trousers(0.016f, 0.9f, static p => p.Over(Color.Hex(0x4A4A52), White * 0.8f, Pattern.Stripes(p.Position.X, 0.05f, 0.015f)),
            0.04f),
        Clothes.Hands(SkinTones.Dark),
        Clothes.Boots(0.14f, 0.055f, Black, Black * 2f),
    ];

    private Color Jacket(PaintPoint point)
    {
        var at = Torso.Folded(point).Position;
        var button = MathF.Min(Pattern.Disc(at, 0.06f, -0.18f, 0.013f), Pattern.Disc(at, 0.06f, -0.3f, 0.013f));
        return point.Inked(point.Over(White, Black, MathF.Max(button, -at.Z)), Color.Hex(0x3E9A5C), Neckline(point, 0.14f, 0.12f));
    }
}
