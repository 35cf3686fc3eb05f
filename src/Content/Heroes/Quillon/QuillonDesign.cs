using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Heroes.Quillon;

/// <summary>A track runner in lime and graphite: a teardrop helmet, coils on the gloves and sprung blades behind the calves.</summary>
internal sealed class QuillonDesign(Color bright, Color dark) : CharacterDesign(
    new HumanProportions { Height = 1.84f, Head = 1.24f, Hands = 1.34f, Feet = 1.2f, Legs = 1.16f, Torso = 0.92f, Shoulders = 1.1f },
    new HumanBuild { Waist = 0.82f, Hips = 0.94f, Neck = 0.88f, Thighs = 1.12f, Calves = 1.08f, UpperArms = 0.98f })
{
    private static readonly Color Chalk = Color.Hex(0xFAFCF2);
    private static readonly Color Skin = SkinTones.Brown;

    public QuillonDesign() : this(Color.Hex(0xB8F028), Color.Hex(0x444C5C))
    {
    }

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(Skin) { Scalp = Color.Hex(0x1E1716), Jaw = 0.94f, Smile = 1f, Teeth = 0.7f, Frown = 0.45f, EyeSize = 1.06f }),
        Piece("Helmet", 620,
        [
            Head.Ellipsoid(new(0f, 0.122f, -0.006f), new(0.098f, 0.100f, 0.114f)).Colored(bright),
            Head.Capsule(new(0f, 0.150f, -0.030f), new(0f, 0.215f, -0.250f), 0.072f, 0.010f).Smooth(0.03f).Colored(bright),
            Head.Above(0.092f, -22f),
            Head.Plate(new(0f, 0.19f, 0f), [new(0.07f, 0f), new(-0.15f, 0.115f), new(-0.11f, 0f)], 0.020f, new(0f, -90f, 0f)).Colored(dark),
            Head.Capsule(new(0.084f, 0.090f, -0.008f), new(0.068f, 0.020f, 0.012f), 0.026f, 0.010f).BothSides().Colored(dark),
        ], (p, color) => p.Inked(color, Chalk, Pattern.Band(Head.Folded(p).Position.X, 0.048f, 0.014f))),
        Clothes.Top(0.005f, 0.05f, Singlet),
        Clothes.Trousers(0f, 0.92f, Tights),
        Clothes.Hands(bright, Chalk, areFingersApart: true),
        Clothes.Boots(0.20f, 0.052f, bright, Chalk, Chalk),
        Pair("Coils", 260,
        [
            Wrist.Cone(new(0f, 0f, 0f), new(0f, 0.19f, 0f), 0.044f, 0.062f).Colored(dark),
            Wrist.Ring(new(0f, 0.04f, 0f), new(0.054f), new(0.016f)).Colored(bright),
            Wrist.Ring(new(0f, 0.11f, 0f), new(0.064f), new(0.016f)).Colored(bright),
            Wrist.Capsule(new(0.05f, 0.15f, -0.02f), new(0.115f, 0.33f, -0.06f), 0.024f, 0.008f).Colored(Chalk),
        ]),
        Pair("Blades", 110,
        [
            Ankle.Plate(new(0.03f, 0f, -0.03f), [new(0f, 0.02f), new(0.08f, 0.10f), new(0.18f, 0.42f), new(0.02f, 0.26f)], 0.034f,
                new(0f, 52f, 0f))
                .Colored(bright),
        ]),
    ];

    private Color Singlet(PaintPoint point)
    {
        var p = Torso.Local(point);
        var at = p.Position;
        var color = p.Inked(bright, dark, 0.165f + at.Y * 0.26f - MathF.Abs(at.X));
        color = p.Inked(color, Chalk, Pattern.Rectangle(at, 0f, -0.20f, 0.068f, 0.062f));

        // Seen from the front, +x is on the left.
        var digit = new Vector2(at.X * MathF.Sign(at.Z), at.Y + 0.20f);
        var seven = MathF.Min(
            Pattern.Stroke(digit, new(0.030f, 0.034f), new(-0.030f, 0.034f), 0.010f, 0.010f),
            Pattern.Stroke(digit, new(-0.030f, 0.034f), new(0.008f, -0.038f), 0.010f, 0.010f));
        color = p.Over(color, Color.Hex(0x1D2028), seven);
        return p.Inked(color, Skin, MathF.Min(Sleeve(point) - 0.03f, Pattern.Disc(at, 0f, 0.02f, 0.085f)));
    }

    private Color Tights(PaintPoint point)
    {
        var color = point.Inked(dark, bright, SideStripe(point, 0.075f));
        return point.Inked(color, Chalk, Pattern.Band(Knee.Folded(point).Position.Y, 0.10f, 0.034f));
    }
}
