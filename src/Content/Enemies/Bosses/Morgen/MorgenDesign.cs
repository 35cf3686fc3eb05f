using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Bosses.Morgen;

/// <summary>A chemist in a sweeping lab coat and long rubber gloves, with a rack of bubbling flasks that rises behind her.</summary>
internal sealed class MorgenDesign() : CharacterDesign(
    new HumanProportions { Height = 1.86f, Head = 1.28f, Hands = 1.3f, Shoulders = 0.9f, Legs = 1.12f, Torso = 0.95f, Neck = 1.15f },
    new HumanBuild { Waist = 0.74f, Neck = 0.72f, UpperArms = 0.76f, Forearms = 0.8f, Thighs = 0.86f, Calves = 0.86f, Bust = 0.016f })
{
    private static readonly Color Coat = Color.Hex(0xE4E2F0);
    private static readonly Color Plum = Color.Hex(0x4A2C60);
    private static readonly Color Poison = Color.Hex(0xD04CF0);
    private static readonly Color Steel = Color.Hex(0x8A8CA0);
    private static readonly Color Black = Color.Hex(0x2A2030);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Brown)
        {
            Lipstick = Plum, Eyes = Poison * 0.7f, Scalp = Black, Jaw = 0.84f, Chin = 0.85f, Nose = 0.85f,
            Lashes = 1.6f, Frown = 0.9f, Smile = 1f, Smirk = 0.6f, BrowWeight = 0.7f, EyeSize = 1.08f,
        }),
        Piece("Hair", 460,
        [
            .. Hair.Cap(0.008f, 0.158f).Colored(Black),
            Head.Ellipsoid(new(0f, 0.245f, -0.045f), new(0.052f, 0.062f, 0.052f)).Colored(Black),
            Head.Cone(new(0.034f, 0.158f, 0.06f), new(0.038f, 0.170f, 0.104f), 0.030f, 0.028f).BothSides().Colored(Steel),
            Head.Sphere(new(0.037f, 0.168f, 0.094f), 0.022f).BothSides().Colored(Poison),
        ]),
        Clothes.Top(0.010f, 0.11f, p => p.Inked(p.Inked(Coat, Coat * 0.8f, Neckline(p, 0.36f, 0.13f)), Plum, Neckline(p, 0.33f, 0.07f))),
        Clothes.CoatSkirt(-0.72f, 0.19f, 0.20f, Stains, Plum),
        Piece("Belt", 110, [.. Clothes.Belt(0.026f, 0.10f, 0.16f).Colored(Plum)]),
        Clothes.Trousers(0f, 0.4f, _ => Black) with { Triangles = 440 },
        Pair("Gloves", 70, [Wrist.Cone(new(0f, -0.01f, 0f), new(0f, 0.24f, 0f), 0.036f, 0.074f).Colored(Plum)]),
        Clothes.Hands(Plum),
        Clothes.Boots(0.46f, 0.062f, Plum, Black),
        Piece("Flasks", 720,
        [
            Torso.Box(new(0f, -0.17f, -0.135f), new(0.085f, 0.10f, 0.035f)).Colored(Steel),
            Torso.Capsule(new(0.05f, -0.12f, -0.15f), new(0.28f, 0.02f, -0.17f), 0.016f, 0.016f).BothSides().Colored(Steel),
            Torso.Sphere(new(0.30f, 0.09f, -0.17f), 0.092f).BothSides().Colored(Poison),
            Torso.Cone(new(0.31f, 0.15f, -0.17f), new(0.345f, 0.30f, -0.17f), 0.026f, 0.034f).BothSides().Colored(Coat),
            Torso.Cone(new(0f, -0.28f, -0.24f), new(0f, 0.02f, -0.22f), 0.115f, 0.03f).Colored(Poison),
        ], (p, color) => p.Over(color, Color.White.WithAlpha(0.7f), (0.66f - Pattern.Noise(p.Position * 34f)) * 0.02f)),
    ];

    private Color Stains(PaintPoint point) =>
        point.Inked(Coat, Poison, Pelvis.Local(point.Position).Y + 0.60f + 0.11f * Pattern.Noise(point.Position * new Vector3(16f, 5f,
            16f)));
}
