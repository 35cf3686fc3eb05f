using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Townsfolk;

/// <summary>A colleague of Velkar's on foot: yellow cap, orange jacket, and a parcel on the back.</summary>
internal sealed class CourierDesign() : CharacterDesign(
    new HumanProportions { Height = 1.72f, Head = 1.32f, Hands = 1.25f, Feet = 1.25f, Shoulders = 0.96f },
    new HumanBuild { Waist = 0.95f, Neck = 0.85f, UpperArms = 0.9f, Forearms = 0.9f })
{
    private static readonly Color Orange = Color.Hex(0xF0702C);
    private static readonly Color Yellow = Color.Hex(0xFFD03A);
    private static readonly Color Dark = Color.Hex(0x2A2A36);
    private static readonly Color Cardboard = Color.Hex(0xC99A5B);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Light) { Frown = -0.7f, EyeSize = 1.25f, Smile = -0.3f, Jaw = 0.92f, Scalp = Dark }),
        Piece("Hair", 240, [.. Hair.Cap(0.008f).Colored(Dark)]),
        Piece("Cap", 300,
        [
            Head.Cone(new(0f, 0.14f, -0.006f), new(0f, 0.22f, -0.012f), 0.096f, 0.084f, 1.12f).Colored(Yellow),
            Head.Ellipsoid(new(0f, 0.145f, 0.1f), new(0.07f, 0.011f, 0.066f), new(8f, 0f, 0f)).Colored(Yellow * 0.8f),
        ]),
        Clothes.Top(0.018f, 0.02f, static p => p.Inked(Orange, Yellow, Pattern.Band(p.Position.Y, 1.16f, 0.05f))),
        Piece("Parcel", 160, [Torso.Box(new(0f, -0.2f, -0.22f), new(0.15f, 0.17f, 0.09f), rounding: 0.01f).Colored(Cardboard)]),
        Clothes.Trousers(0.012f, 0.86f, static _ => Dark * 1.4f, 0.04f),
        Clothes.Hands(SkinTones.Light),
        Clothes.Boots(0.1f, 0.055f, Yellow, Dark),
    ];
}
