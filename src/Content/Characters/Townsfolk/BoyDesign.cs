using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Townsfolk;

/// <summary>A small boy in a yellow raincoat and green wellingtons, with a satchel of cat biscuits.</summary>
internal sealed class BoyDesign() : CharacterDesign(
    new HumanProportions { Height = 1.3f, Head = 1.65f, Hands = 1.25f, Feet = 1.3f, Shoulders = 0.92f, Legs = 0.92f },
    new HumanBuild { Chest = 0.95f, Waist = 1.08f, Neck = 0.85f, UpperArms = 0.85f, Thighs = 0.9f })
{
    private static readonly Color Yellow = Color.Hex(0xF4C62E);
    private static readonly Color Green = Color.Hex(0x3E9A5C);
    private static readonly Color Curls = Color.Hex(0x2A1C18);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Brown)
        {
            Frown = -0.6f, EyeSize = 1.3f, Nose = 0.75f, Jaw = 0.88f, Chin = 0.75f, BrowWeight = 0.8f, Blush = 0.5f, Scalp = Curls,
        }),
        Piece("Hair", 420,
        [
            .. Hair.Cap(0.018f).Colored(Curls),
            Head.Sphere(new(0.04f, 0.195f, 0.04f), 0.036f).BothSides().Colored(Curls),
            Head.Sphere(new(0f, 0.21f, -0.02f), 0.04f).Colored(Curls),
        ]),
        Clothes.Top(0.02f, 0.10f, Raincoat),
        Clothes.CoatSkirt(-0.24f, 0.09f, 0f, Raincoat, Yellow * 0.6f),
        Piece("Satchel", 120,
            [Torso.Box(new(0f, -0.24f, -0.19f), new(0.13f, 0.13f, 0.06f), rounding: 0.04f).Colored(Color.Hex(0xC4503E))]),
        Clothes.Trousers(0.008f, 0.8f, static _ => Color.Hex(0x3E5C96), 0f),
        Clothes.Hands(SkinTones.Brown),
        Clothes.Boots(0.3f, 0.065f, Green, Green * 0.5f),
    ];

    private static Color Raincoat(PaintPoint point) =>
        point.Over(Yellow, Yellow * 0.6f, MathF.Max(Pattern.Band(point.Position.X, 0f, 0.008f), -point.Position.Z));
}
