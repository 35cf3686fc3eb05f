using System.Numerics;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Heroes.Tolvark;

/// <summary>A diver in white ceramic armour with orange seams and a round window; ring nozzles at hands and feet.</summary>
internal class TolvarkDesign() : CharacterDesign(
    new HumanProportions
    {
        Height = 1.98f, Head = 1.3f, Hands = 1.55f, Feet = 1.5f, Shoulders = 1.42f, Hips = 1.16f, Neck = 0.7f, Legs = 0.92f,
    },
    new HumanBuild { Waist = 1.12f, Shoulders = 1.1f, UpperArms = 1.2f, Forearms = 1.2f, Thighs = 1.16f, Calves = 1.15f })
{
    private static readonly Color Ceramic = Color.Hex(0xF8FAF6);
    private static readonly Color Orange = Color.Hex(0xFF7426);
    private static readonly Color Rubber = Color.Hex(0x39465A);
    private static readonly Color Water = Color.Hex(0x48C8E8);

    public override IEnumerable<BodyPiece> Pieces() =>
    [
        Helmet(Ceramic, Orange, Head.Plate(new(0f, 0.2f, 0f),
            [new(0.08f, -0.02f), new(0.02f, 0.055f), new(-0.13f, 0.035f), new(-0.12f, -0.08f)],
            0.026f, new(0f, -90f, 0f)).Colored(Orange)),
        Clothes.Top(0.006f, 0.04f, Bellows) with { Triangles = 600 },
        Clothes.Trousers(0.004f, 0.5f, p => p.Inked(Rubber, Ceramic,
            Pattern.Band(Knee.Folded(p).Position.Y, 0.20f, 0.22f))) with { Triangles = 560 },
        Clothes.Vest(0.036f, 0.20f, Breastplate),
        Piece("Girdle", 220,
        [
            .. Clothes.Belt(0.024f, 0.01f, 0.085f).Colored(Orange),
            Pelvis.Plate(new(0f, 0.09f, 0.135f), [new(-0.07f, 0f), new(0.07f, 0f), new(0.03f, -0.17f), new(-0.03f, -0.17f)], 0.04f)
                .Colored(Ceramic),
        ]),
        Pair("Pauldrons", 200,
        [
            Shoulder.Ellipsoid(new(0.018f, -0.025f, 0f), new(0.112f, 0.130f, 0.115f)).Colored(Ceramic),
            Shoulder.Above(-0.10f),
            Shoulder.Ring(new(0.018f, -0.10f, 0f), new(0.088f), new(0.016f)).Colored(Orange),
        ]),
        Pair("Gauntlets", 210,
        [
            Wrist.Cone(new(0f, 0.23f, 0f), new(0f, 0.01f, 0f), 0.068f, 0.096f).Colored(Ceramic),
            Wrist.Ring(new(0f, 0.015f, 0f), new(0.094f), new(0.020f, 0.026f)).Colored(Orange),
        ]),
        Pair("Greaves", 260,
        [
            Ankle.Cone(new(0f, 0.33f, -0.005f), new(0f, 0.04f, -0.005f), 0.084f, 0.118f).Colored(Ceramic),
            Ankle.Ring(new(0f, 0.045f, -0.005f), new(0.114f), new(0.020f, 0.028f)).Colored(Orange),
            Ankle.Ellipsoid(new(0f, 0.385f, 0.05f), new(0.062f, 0.070f, 0.048f)).Colored(Orange),
        ]),
        Clothes.Hands(Rubber, Ceramic, areFingersApart: true),
        Clothes.Boots(0.16f, 0.07f, Ceramic, Rubber, toe: Orange),
        Pair("Torpedoes", 240,
        [
            Torso.Capsule(new(0.10f, -0.36f, -0.21f), new(0.19f, 0.10f, -0.23f), 0.060f, 0.072f).Colored(Ceramic),
            Torso.Capsule(new(0.19f, 0.11f, -0.23f), new(0.215f, 0.235f, -0.235f), 0.070f, 0.024f).Colored(Orange),
            Torso.Cone(new(0.10f, -0.36f, -0.21f), new(0.08f, -0.47f, -0.205f), 0.046f, 0.070f).Colored(Rubber),
        ]),
    ];

    /// <summary>A round helmet with the diver's face painted onto its window.</summary>
    protected BodyPiece Helmet(Color shell, Color rim, params SdfVolume[] more)
    {
        var face = new HeadBuilder(Anatomy, Head, new Face(SkinTones.Dark)
        {
            Brows = Color.Hex(0xE4E0DA), Stubble = 0.9f, Frown = 0.3f, BrowWeight = 1.2f, Smile = 0.6f,
        });
        return Piece("Helmet", 950,
        [
            Head.Sphere(new(0f, 0.082f, 0.004f), 0.138f).Colored(shell),
            Head.Ring(new(0f, 0.078f, 0.108f), new(0.092f), new(0.014f, 0.020f), new(90f, 0f, 0f)).Colored(rim),
            Head.Cone(new(0.12f, 0.082f, 0f), new(0.160f, 0.082f, 0f), 0.048f, 0.040f).BothSides().Colored(rim),
            Head.Ring(new(0f, -0.030f, 0f), new(0.104f), new(0.022f), new(8f, 0f, 0f)).Colored(rim),
            .. more,
        ], (point, color) =>
        {
            var p = Head.Local(point);
            var window = MathF.Max(Pattern.Disc(p.Position, 0f, 0.078f, 0.078f), 0.08f - p.Position.Z);
            if (window > 0.01f)
            {
                return color;
            }

            var behind = face.Paint(p with { Position = new Vector3(p.Position.X, p.Position.Y - 0.012f, 0.08f) }) * 1.2f;
            var outline = new Vector2(p.Position.X / 0.068f, (p.Position.Y - 0.092f) / 0.088f).Length() - 1f;
            var glass = p.Over(Water, Color.Lerp(behind, Water, 0.08f), outline * 0.07f);
            return p.Inked(color, p.Over(glass, Color.White,
                MathF.Max(MathF.Abs(window + 0.010f) - 0.004f, 0.13f - p.Position.Y - p.Position.X)), window);
        }) with
        { TexelDensity = 1.6f };
    }

    private static Color Bellows(PaintPoint point) => point.Over(Rubber, Rubber * 0.65f, Pattern.Stripes(point.Position.Y, 0.04f, 0.012f));

    private Color Breastplate(PaintPoint point)
    {
        var p = Torso.Folded(point);
        var color = p.Inked(Ceramic, Orange, Pattern.Band(p.Position.Y - p.Position.X * 0.35f, -0.27f, 0.036f));
        var vents =
            MathF.Max(Pattern.Rectangle(p.Position, 0.085f, -0.145f, 0.040f, 0.040f), Pattern.Stripes(p.Position.Y, 0.028f, 0.013f));
        return p.Over(color, Rubber, vents);
    }
}
