using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Heroes.Gromdar;

/// <summary>
/// A three-metre docker: fisherman's jumper, safety vest, knitted cap, a braided red beard and a mooring rope for a belt.
/// </summary>
/// <param name="isInJersey">Whether he wears the shirt of his football club instead of jumper and vest.</param>
internal sealed class GromdarDesign(bool isInJersey = false) : CharacterDesign(
    new HumanProportions
    {
        Height = 3f, Head = 1.16f, Hands = 2f, Feet = 1.4f, Shoulders = 1.62f, Hips = 1.22f, Arms = 1.14f, Legs = 0.74f, Torso = 1.12f,
        Neck = 0.4f,
    },
    new HumanBuild
    {
        Waist = 1.7f, Belly = 0.03f, Neck = 1.4f, Shoulders = 1.36f, UpperArms = 2.05f, Forearms = 2.15f, Thighs = 1.3f, Calves = 1.35f,
    })
{
    private static readonly Color Skin = Color.Hex(0xF4B698);
    private static readonly Color Wool = Color.Hex(0xF4ECD8);
    private static readonly Color Navy = Color.Hex(0x2E4C8A);
    private static readonly Color Orange = Color.Hex(0xFF7418);
    private static readonly Color Rope = Color.Hex(0xE0B872);
    private static readonly Color Ginger = Color.Hex(0xC8441C);
    private static readonly Color Rubber = Color.Hex(0xF2C42E);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        HeadWith(new Face(Skin)
        {
            Eyes = Color.Hex(0x3A7AB8), Brows = Ginger, Scalp = Ginger, Blush = 0.8f, Jaw = 1.25f, Chin = 1.2f, Nose = 1.6f,
            Smile = 0.9f, Teeth = 0.7f, Frown = 0.1f, BrowWeight = 1.7f, EyeSize = 0.9f,
        }),
        Piece("Beard", 620, [.. Hair.Beard(0.020f).Concat(Hair.Moustache(0.015f, new(0.075f, 0.014f, 0.08f))).Colored(Ginger),
            .. Braids()]),
        Piece("Cap", 300,
        [
            .. Hair.Dome(0.008f, 0.14f).Colored(Navy),
            Head.Ring(new(0f, 0.146f, -0.008f), new(0.086f, 0.100f), new(0.013f, 0.020f), new(-11f, 0f, 0f)).Colored(Navy * 1.25f),
            Head.Sphere(new(0f, 0.235f, -0.035f), 0.030f).Colored(Orange),
        ]),
        Clothes.Top(0.008f, 0.03f, isInJersey ? Jersey : Jumper, 0.98f) with { Triangles = 1300 },
        .. isInJersey ? Array.Empty<BodyPiece>() : [Clothes.Vest(0.028f, 0.13f, Vest)],
        Pair("Rolled sleeves", 110, [Wrist.Ring(new(0f, 0.25f, 0f), new(0.100f), new(0.022f, 0.034f)).Colored(Wool * 0.94f)]),
        Clothes.Trousers(0.014f, 0.5f, _ => Navy),
        Piece("Rope", 420,
        [
            Pelvis.Ring(new(0f, 0.05f, 0.004f), new(0.212f, 0.168f), new(0.026f), new(5f, 0f, 0f)).Colored(Rope),
            Pelvis.Sphere(new(0.08f, 0.035f, 0.175f), 0.044f).Colored(Rope),
            Pelvis.Capsule(new(0.08f, 0.03f, 0.185f), new(0.05f, -0.15f, 0.175f), 0.020f, 0.024f).Colored(Rope),
            Pelvis.Capsule(new(0.09f, 0.03f, 0.180f), new(0.14f, -0.10f, 0.165f), 0.020f, 0.024f).Colored(Rope),
        ], (p, color) => p.Over(color, color * 0.6f, Pattern.Stripes(p.Position.X + p.Position.Y + p.Position.Z * 0.7f, 0.07f, 0.014f))),
        Clothes.Hands(Skin, areFingersApart: true),
        Clothes.Boots(0.29f, 0.100f, Rubber, Color.Hex(0x3A3038), Rubber * 0.85f),
    ];

    private IEnumerable<SdfVolume> Braids() => Enumerable.Range(0, 5).Select(i => Head
        .Ellipsoid(new(0.036f + i % 2 * 0.008f, -0.062f - i * 0.030f, 0.100f + i * 0.030f),
            new Vector3(0.031f, 0.024f, 0.028f) * (1f - i * 0.09f))
        .BothSides().Colored(i == 3 ? Rubber : Ginger * (1f + i % 2 * 0.12f)));

    private Color Jumper(PaintPoint point)
    {
        var zigzag = Shoulder.Folded(point).Position.Y + Pattern.Stripes(point.Position.Z, 0.11f, 0f) * 0.6f;
        var color = Sleeve(point) < 0f
            ? point.Over(Wool, Navy, MathF.Abs(MathF.Abs(zigzag + 0.10f) - 0.028f) - 0.011f)
            : point.Over(Wool, Wool * 0.8f, Pattern.Stripes(point.Position.X, 0.06f, 0.012f));
        return BareForearms(point, color);
    }

    private Color Jersey(PaintPoint point)
    {
        var at = Torso.Local(point.Position);
        var color = point.Inked(Orange, Wool, Pattern.Stripes(at.Y, 0.17f, 0.08f));
        var off = new Vector2(at.X, MathF.Abs(at.Y + 0.24f));
        var three = MathF.Max(MathF.Abs(Vector2.Distance(off, new(0f, 0.055f)) - 0.052f) - 0.017f, -0.035f - off.X + off.Y * 0.2f);
        return BareForearms(point, at.Z < 0f ? point.Inked(color, Navy, three) : color);
    }

    private Color BareForearms(PaintPoint point, Color color) =>
        Sleeve(point) < 0f && Wrist.Folded(point).Position.Y < 0.25f ? Skin : color;

    private Color Vest(PaintPoint point)
    {
        var at = Torso.Folded(point).Position;
        var tape = MathF.Min(Pattern.Band(at.Y, -0.335f, 0.045f), MathF.Max(Pattern.Band(at.X, 0.135f, 0.042f), -0.335f - at.Y));
        var knit = point.Over(Wool, Wool * 0.8f, Pattern.Stripes(point.Position.X, 0.06f, 0.012f));
        return point.Inked(point.Inked(Orange, Color.Hex(0xE4ECF0), tape), knit, Neckline(point, 0.9f, 0.10f));
    }
}
