using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Bolter;

/// <summary>A walking bomb: a small man in a gas mask under a red canister wider than he is, with a bolt thrower on his arm.</summary>
internal sealed class BolterDesign() : CharacterDesign(
    new HumanProportions { Height = 1.68f, Head = 1.36f, Hands = 1.35f, Feet = 1.4f, Shoulders = 0.98f, Legs = 0.96f, Neck = 0.8f },
    new HumanBuild { Waist = 1.05f, UpperArms = 0.88f, Thighs = 0.84f, Calves = 0.84f })
{
    private static readonly Color Suit = Color.Hex(0xD8D24C);
    private static readonly Color Rubber = Color.Hex(0x38363F);
    private static readonly Color Red = Color.Hex(0xD8302A);
    private static readonly Color Steel = Color.Hex(0x98A0AC);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        Piece("Gas mask", 760,
        [
            Head.Ellipsoid(new(0f, 0.085f, -0.008f), new(0.096f, 0.122f, 0.106f)).Colored(Suit),
            Anatomy.Throat(0.012f).Colored(Suit),
            Head.Ellipsoid(new(0f, 0.066f, 0.040f), new(0.078f, 0.085f, 0.076f)).Colored(Rubber),
            Head.Cone(new(0f, 0.025f, 0.08f), new(0f, -0.025f, 0.165f), 0.028f, 0.044f).Colored(Steel),
        ], (point, color) =>
        {
            var p = Head.Folded(point);
            return p.Inked(color, Color.Hex(0xFF8A70), MathF.Max(Pattern.Disc(p.Position, 0.036f, 0.092f, 0.026f), -p.Position.Z));
        }) with { TexelDensity = 1.5f },
        Clothes.Top(0.014f, 0.03f, p => p.Inked(Suit, Rubber, Pattern.Band(Torso.Folded(p).Position.X, 0.085f, 0.04f)), looseness: 0.008f),
        Clothes.Trousers(0.018f, 0.6f, _ => Suit, 0.05f) with { Triangles = 600 },
        Piece("Canister", 620,
        [
            Torso.Sphere(new(0f, -0.06f, -0.39f), 0.31f).Colored(Red),
            Torso.Cone(new(0f, 0.22f, -0.39f), new(0f, 0.35f, -0.39f), 0.06f, 0.05f).Colored(Steel),
            Torso.Cone(new(0f, 0.34f, -0.39f), new(0f, 0.38f, -0.39f), 0.11f, 0.11f).Colored(Rubber),
        ], Warning) with { VoxelSize = 0.016f },
        Piece("Bolt thrower", 200,
        [
            Wrist.Cone(new(0.055f, 0.22f, 0f), new(0.06f, -0.14f, 0f), 0.045f, 0.03f).Colored(Steel),
            Wrist.Box(new(0.06f, -0.04f, 0f), new(0.014f, 0.018f, 0.13f)).Colored(Red),
        ]),
        Clothes.Hands(Rubber),
        Clothes.Boots(0.30f, 0.078f, Rubber, Steel),
    ];

    private Color Warning(PaintPoint point, Color color)
    {
        var at = Torso.Local(point.Position);
        return point.Inked(color, point.Over(Suit, Rubber, Pattern.Stripes(at.X + at.Y + at.Z, 0.14f, 0.06f)),
            Pattern.Band(at.Y, -0.06f, 0.11f));
    }
}
