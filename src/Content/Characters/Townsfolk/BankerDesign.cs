using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Missions.Side;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Townsfolk;

/// <summary>A thin, worried banker in pinstripes, a bowler and a yellow bow tie.</summary>
internal sealed class BankerDesign() : CharacterDesign(
    new HumanProportions { Height = 1.88f, Head = 1.3f, Hands = 1.25f, Feet = 1.3f, Shoulders = 0.92f, Legs = 1.08f },
    new HumanBuild { Chest = 0.9f, Waist = 0.92f, Neck = 0.8f, UpperArms = 0.8f, Forearms = 0.85f, Thighs = 0.8f, Calves = 0.8f })
{
    private static readonly Color Navy = Color.Hex(0x33406A);
    private static readonly Color Stripe = Color.Hex(0x8492BC);
    private static readonly Color Black = Color.Hex(0x24222A);
    private static readonly Color Grey = Color.Hex(0xA8A49E);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Pale) { Frown = -0.9f, Smile = -0.5f, Nose = 1.3f, Jaw = 0.88f, Scalp = Grey, Brows = Grey * 0.7f }),
        Piece("Moustache", 120, [.. Hair.Moustache(0.009f, new(0.055f, 0.014f, 0.078f)).Colored(Grey)]),
        Piece("Bowler", 380,
        [
            Head.Ellipsoid(new(0f, 0.185f, -0.006f), new(0.088f, 0.075f, 0.100f)).Colored(Black),
            Head.Ellipsoid(new(0f, 0.158f, -0.004f), new(0.122f, 0.013f, 0.138f), new(-5f, 0f, 0f)).Colored(Black),
        ]),
        Clothes.Top(0.012f, -0.06f, p => p.Inked(Pinstripes(p), Color.Hex(0xF0EEE6), Neckline(p, 0.3f, 0.08f))),
        Piece("Bow tie", 100,
            [
                Torso.Capsule(new(0.004f, -0.03f, 0.085f), new(0.05f, -0.03f, 0.08f), 0.01f, 0.026f).BothSides()
                    .Colored(Color.Hex(0xF2C230)),
            ]),
        Clothes.Trousers(0.008f, 0.9f, Pinstripes, 0.04f),
        Clothes.Hands(SkinTones.Pale),
        Clothes.Boots(0.14f, 0.046f, Black, Black * 1.6f),
    ];

    private static Color Pinstripes(PaintPoint point) => point.Over(Navy, Stripe, Pattern.Stripes(point.Position.X, 0.045f, 0.005f));
}
