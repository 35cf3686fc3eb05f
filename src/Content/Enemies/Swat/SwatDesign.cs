using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Swat;

/// <summary>A wall in navy riot armour, with a visored helmet and a tall shield that he can lose.</summary>
internal sealed class SwatDesign() : CharacterDesign(
    new HumanProportions
    {
        Height = 1.9f, Head = 1.24f, Hands = 1.45f, Feet = 1.4f, Shoulders = 1.3f, Hips = 1.15f, Legs = 0.94f, Neck = 0.7f,
    },
    new HumanBuild { Waist = 1.3f, UpperArms = 1.2f, Forearms = 1.3f, Thighs = 1.18f, Calves = 1.2f })
{
    private static readonly Color Navy = Color.Hex(0x344878);
    private static readonly Color Black = Color.Hex(0x262A3A);
    private static readonly Color Yellow = Color.Hex(0xF2DC3C);
    private static readonly Color Glass = Color.Hex(0xA8D8F0);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(SkinTones.Light) { Smile = -0.9f, Jaw = 1.25f, Chin = 1.3f }) with { Triangles = 420 },
        Piece("Helmet", 480,
        [
            Head.Ellipsoid(new(0f, 0.112f, -0.006f), new(0.106f, 0.112f, 0.118f)).Colored(Navy),
            Head.Cone(new(0f, 0.11f, -0.02f), new(0f, 0f, -0.04f), 0.100f, 0.135f).Colored(Navy),
            Head.Box(new(0f, -0.02f, 0.11f), new(0.14f, 0.075f, 0.095f)).Carving().Colored(Black),
        ], (p, color) => p.Inked(color, Glass, MathF.Max(Pattern.Band(Head.Local(p.Position).Y, 0.092f, 0.06f),
            0.03f - Head.Local(p.Position).Z))),
        Clothes.Top(0.008f, 0.03f, _ => Black) with { Triangles = 700 },
        Clothes.Vest(0.040f, 0.08f, p => Hazard(p, Navy, Torso.Local(p.Position), -0.19f)),
        Pair("Pads", 150,
        [
            Shoulder.Box(new(0.035f, -0.04f, 0f), new(0.062f, 0.10f, 0.092f), new(0f, 0f, 10f), 0.03f).Colored(Navy),
            Ankle.Box(new(0f, 0.36f, 0.055f), new(0.062f, 0.10f, 0.036f), rounding: 0.025f).Colored(Navy),
        ]),
        Clothes.Trousers(0.010f, 0.6f, _ => Black) with { Triangles = 600 },
        Clothes.Hands(Navy),
        Clothes.Boots(0.28f, 0.082f, Navy, Black),
    ];

    public override IEnumerable<(string Name, BodyPiece Piece)> Gear() => [("Shield", Shield())];

    private static Color Hazard(PaintPoint point, Color under, Vector3 at, float height) => point.Inked(
        under, point.Over(Yellow, Black, Pattern.Stripes(MathF.Abs(at.X) + at.Y, 0.09f, 0.04f)), Pattern.Band(at.Y, height, 0.09f));

    private BodyPiece Shield()
    {
        var space = ShieldSpace(0.70f, 0.10f);
        Vector2[] outline =
        [
            new(-0.24f, -0.46f), new(0.24f, -0.46f), new(0.28f, -0.38f), new(0.28f, 0.40f),
            new(0.20f, 0.48f), new(-0.20f, 0.48f), new(-0.28f, 0.40f), new(-0.28f, -0.38f),
        ];
        return Piece("Shield", 500,
        [
            space.Plate(default, outline, 0.034f, curl: new(0.9f, 0.1f)).Colored(Navy),
            space.Box(new(0f, -0.05f, -0.045f), new(0.03f, 0.12f, 0.03f)).Colored(Navy),
        ], (point, color) =>
        {
            var at = space.Local(point.Position);
            return point.Inked(Hazard(point, color, at, 0.12f), Glass, Pattern.Rectangle(at, 0f, -0.26f, 0.17f, 0.08f));
        }) with
        { VoxelSize = 0.0135f };
    }
}
