using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Bosses.Biggy;

/// <summary>A stout building inspector in a raincoat and hard hat, with a traffic cone for a megaphone.</summary>
internal sealed class BiggyDesign() : CharacterDesign(
    new HumanProportions
    {
        Height = 2.5f, Head = 1.3f, Hands = 1.6f, Feet = 1.35f, Shoulders = 1.4f, Hips = 1.45f, Arms = 1.04f, Legs = 0.68f, Torso = 1.16f,
        Neck = 0.35f,
    },
    new HumanBuild
    {
        Chest = 1.06f, Waist = 2.35f, Belly = 0.10f, Hips = 1.16f, Neck = 1.6f, Shoulders = 1.2f, UpperArms = 1.4f, Forearms = 1.4f,
        Thighs = 1.2f,
    })
{
    private static readonly Color Raincoat = Color.Hex(0xC8B48A);
    private static readonly Color Brown = Color.Hex(0x5E4A3C);
    private static readonly Color White = Color.Hex(0xF8F6EE);
    private static readonly Color Red = Color.Hex(0xE23A2A);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Bronze)
        {
            Jaw = 1.45f, Nose = 1.4f, Frown = 1f, Smile = -0.8f, EyeSize = 0.85f, BrowWeight = 1.6f, Blush = 0.5f,
        }),
        Piece("Hard hat", 460,
        [
            .. Hair.Dome(0.016f, 0.142f).Colored(White),
            Head.Ellipsoid(new(0f, 0.134f, 0.012f), new(0.118f, 0.013f, 0.145f), new(-11f, 0f, 0f)).Colored(White),
            Head.Ellipsoid(new(0f, 0.165f, -0.008f), new(0.018f, 0.074f, 0.105f)).Colored(Red),
            .. Hair.Moustache(0.015f, new(0.052f, 0.008f, 0.078f)).Colored(Color.Hex(0x8A8480)),
        ]),
        Clothes.Top(0.014f, 0.10f, Coat, looseness: 0.008f),
        Clothes.CoatSkirt(-0.30f, 0.06f, 0f, Placket, Brown),
        Piece("Belt", 200,
        [
            .. Clothes.Belt(0.036f, 0.11f, 0.17f).Colored(Brown),
            Pelvis.Box(new(0f, 0.14f, 0.338f), new(0.05f, 0.042f, 0.018f)).Colored(White),
        ]),
        Pair("Collar", 60,
        [
            Torso.Plate(new(0.11f, -0.02f, -0.01f), [new(-0.11f, -0.03f), new(0.13f, -0.05f), new(0.16f, 0.10f), new(-0.10f, 0.13f)],
                0.028f,
                new(24f, 80f, 0f)).Colored(Brown),
        ]),
        Clothes.Trousers(0.006f, 0.7f, _ => Brown, -0.02f) with { Triangles = 360 },
        Clothes.Hands(SkinTones.Bronze),
        Clothes.Boots(0.25f, 0.08f, Color.Hex(0x35503E), Color.Hex(0x26222A)),
        Piece("Traffic cone", 260,
        [
            LeftGrip.Cone(new(0.035f, 0.02f, 0f), new(-0.05f, -0.38f, 0f), 0.022f, 0.125f).Colored(Red),
            LeftGrip.Box(new(-0.05f, -0.38f, 0f), new(0.15f, 0.015f, 0.15f), new(0f, 0f, -12f)).Colored(Red),
            LeftGrip.Cone(new(-0.01f, -0.19f, 0f), new(-0.058f, -0.42f, 0f), 0.03f, 0.10f).Carving().Colored(Brown * 0.5f),
        ], (p, color) => p.Inked(color, White, Pattern.Band(LeftGrip.Local(p.Position).Length(), 0.24f, 0.10f))),
    ];

    private static Color Placket(PaintPoint point) => point.Inked(Raincoat, Raincoat * 0.92f, point.Position.X - 0.08f);

    private Color Coat(PaintPoint point)
    {
        var at = Torso.Local(point.Position);
        var color =
            point.Inked(point.Inked(Raincoat, Raincoat * 0.8f, Neckline(point, 0.36f, 0.21f)), White, Neckline(point, 0.27f, 0.10f));
        color = point.Inked(color, Red, MathF.Max(MathF.Abs(at.X) - 0.022f, Neckline(point, 0.27f, 0.10f)));
        var buttons = Pattern.Disc(new(MathF.Abs(at.X), MathF.Abs(at.Y + 0.345f), 0f), 0.085f, 0.04f, 0.017f);
        return at.Z > 0f ? point.Inked(color, Brown, buttons) : color;
    }
}
