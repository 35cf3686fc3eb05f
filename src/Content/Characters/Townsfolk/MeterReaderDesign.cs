using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Missions.Side;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Characters.Townsfolk;

/// <summary>An exact woman in a grey uniform with reflective bands, a peaked cap and a meter on her chest.</summary>
internal sealed class MeterReaderDesign() : CharacterDesign(
    new HumanProportions { Height = 1.7f, Head = 1.3f, Hands = 1.2f, Feet = 1.2f, Shoulders = 0.92f },
    new HumanBuild { Waist = 0.9f, Hips = 1.04f, Neck = 0.8f, Shoulders = 0.9f, UpperArms = 0.86f, Forearms = 0.86f, Bust = 0.018f })
{
    private static readonly Color Uniform = Color.Hex(0x5E7484);
    private static readonly Color Reflector = Color.Hex(0xD8F04A);
    private static readonly Color Dark = Color.Hex(0x262A32);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Tan)
        {
            Frown = 0.4f, Smile = -0.1f, Smirk = 0.4f, Jaw = 0.88f, Chin = 0.88f, Lashes = 1.6f, Scalp = Dark,
        }),
        Piece("Hair", 260, [.. Hair.Cap(0.007f).Colored(Dark), Head.Sphere(new(0f, 0.07f, -0.115f), 0.044f).Colored(Dark)]),
        Piece("Cap", 300,
        [
            Head.Cone(new(0f, 0.15f, -0.006f), new(0f, 0.225f, -0.002f), 0.092f, 0.106f, 1.12f).Colored(Uniform),
            Head.Ellipsoid(new(0f, 0.15f, 0.095f), new(0.07f, 0.011f, 0.062f), new(10f, 0f, 0f)).Colored(Dark),
        ]),
        Clothes.Top(0.014f, -0.04f, p => p.Inked(Uniform, Reflector, Pattern.Band(Torso.Local(p.Position).Y, -0.34f, 0.05f))),
        Piece("Meter", 160, [Torso.Box(new(0f, -0.2f, 0.17f), new(0.085f, 0.07f, 0.04f), rounding: 0.015f).Colored(Dark)],
            (p, color) => p.Inked(color, Color.Hex(0xF4EED8), Pattern.Disc(Torso.Local(p.Position), 0f, -0.2f, 0.05f))),
        Clothes.Trousers(0.014f, 0.85f, static p => p.Over(Uniform * 0.8f, Reflector, Pattern.Band(p.Position.Y, 0.36f, 0.05f)), 0.04f),
        Clothes.Hands(SkinTones.Tan),
        Clothes.Boots(0.2f, 0.055f, Dark, Dark * 1.8f),
    ];
}
